import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import { miniNavigate } from '@/shell/links';
import { NavigationService } from '@/shell/navigation/service';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { CouponButton } from '../coupons/CouponButton';
import { CouponCard } from '../coupons/CouponCard';
import { CustomPageDataTypeEnum as Type } from '../enums';
import { useSubmit } from '../hooks';
import { Carousel } from '../media/Carousel';
import { FittedImage } from '../media/FittedImage';
import { TallProduct, WideProduct } from './ProductBlocks';
import type { Block } from './readBlocks';

interface Props {
  block: Block;
  width: number;
}

export function CustomBlock({ block, width }: Props) {
  const { type, spu, coupon, spuType } = block;
  if (type === Type.PRODUCT)
    return spu ? Number(spuType) ? <TallProduct spu={spu} /> : <WideProduct spu={spu} /> : null;
  if (type === Type.COUPON) return coupon ? <CouponBlock coupon={coupon} /> : null;
  if (type === Type.SWIPE) return <Pictures block={block} />;
  return <PictureBlock block={block} width={width} />;
}

function CouponBlock({ coupon }: { coupon: NonNullable<Block['coupon']> }) {
  const { id, startTime, endTime } = coupon;
  return (
    <CouponCard plain coupon={{ ...coupon, useStartTime: startTime, useEndTime: endTime }} style={styles.coupon}>
      <CouponButton text="领取" onPress={() => NavigationService.navigate('CouponList', { couponId: id })} />
    </CouponCard>
  );
}

function PictureBlock({ block: { type, image, url, relateId }, width }: Props) {
  const [claim] = useSubmit(async () => {
    await api.selectCoupon({ id: relateId! });
    showToast({ title: '已领取成功' });
  });
  const actions: Record<number, [name: string, act?: () => void]> = {
    [Type.SHOW]: ['图片'],
    [Type.REDIRECT]: ['查看详情', () => miniNavigate(url)],
    [Type.TO_CART]: ['查看商品', () => NavigationService.push('ProductDetail', { spuId: relateId! })],
    [Type.GET_COUPON]: ['领取优惠券', () => void claim()],
  };
  const [name, act] = actions[type] ?? [];
  if (!image || !name) return null;
  return (
    <PlainTouchable aria-label={name} onPress={act}>
      <FittedImage uri={image} width={width} />
    </PlainTouchable>
  );
}

function Pictures({ block: { imageList = [], swipeType, imgWidth = 0, imgHeight = 160 } }: { block: Block }) {
  const { width } = useWindowDimensions();
  const pictures = (each: number) =>
    imageList.map(({ image, url }, index) => (
      <PlainTouchable key={index} aria-label={`图片${index + 1}`} onPress={() => miniNavigate(url)}>
        <FittedImage uri={image} width={each} />
      </PlainTouchable>
    ));
  if (Number(swipeType) === 0)
    return <Carousel pages={pictures(width)} height={(width / 375) * imgHeight} start={2} autoplay loop dots />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <View style={styles.row}>{pictures((width * imgWidth) / 100)}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  coupon: { margin: 14 },
  strip: { margin: 10 },
  row: { flexDirection: 'row' },
});
