import { StyleSheet, View } from 'react-native';
import type { SpuDetail } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { needsBooking } from '@/widgets/data/localServices';
import { ActivityEnum, SpuTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { headsetIcon } from '@/widgets/icons/headset';
import { heartIcon } from '@/widgets/icons/heart';
import { heartFillIcon } from '@/widgets/icons/heart-fill';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { contactStore } from '@/widgets/navigation/contact';
import { openStore } from '@/widgets/navigation/openStore';
import { BarButton } from './BarButton';
import { BuyButtonBar } from './BuyButtonBar';
import { useCollection } from './useCollection';
import type { Purchase } from './usePurchase';

interface Props {
  spu: SpuDetail;
  /** Of the activity that the page was opened with. */
  activityType?: Id | null;
  buy: Purchase['open'];
}

export function BottomBar({ spu, activityType, buy }: Props) {
  const { collected, toggle } = useCollection(spu.id);
  const [contact] = useSubmit(() => contactStore(spu.tenantId));
  return (
    <FooterBar line padding={0} style={styles.bar}>
      <BarButton icon={storefrontIcon} text="店铺" onPress={() => openStore(spu)} />
      <BarButton icon={headsetIcon} text="客服" onPress={contact} />
      <BarButton
        icon={collected ? heartFillIcon : heartIcon}
        color={collected ? palette.primary : undefined}
        text={collected ? '已收藏' : '收藏'}
        onPress={toggle}
      />
      <View style={styles.buy}>
        <BuyButtons spu={spu} activityType={activityType} buy={buy} />
      </View>
    </FooterBar>
  );
}

function BuyButtons({ spu, activityType, buy }: Props) {
  if (!activityType && needsBooking(spu.type))
    return <GradientButton text="立即预约" style={styles.book} onPress={() => buy({ toCart: false })} />;
  if (!activityType)
    return (
      <BuyButtonBar
        left={{ text: '加入购物车', onPress: () => buy({ toCart: true }) }}
        right={{
          text: spu.type === SpuTypeEnum.EXCHANGE ? '立即兑换' : '立即购买',
          onPress: () => buy({ toCart: false }),
        }}
      />
    );
  const labels = {
    [ActivityEnum.FLASH_SALE]: ['不秒杀直接买', '秒杀购买'],
    [ActivityEnum.BARGAIN]: ['不砍价直接买', '发起砍价'],
  }[String(activityType)];
  if (!labels) return null;
  const [without = '', withActivity = ''] = labels;
  return (
    <BuyButtonBar
      left={{ text: without, onPress: () => buy({ toCart: false, useActivity: false }) }}
      right={{ text: withActivity, onPress: () => buy({ toCart: false, useActivity: true }) }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { gap: 0, paddingHorizontal: 8 },
  buy: { minHeight: 56, justifyContent: 'center' },
  book: { width: 220, height: 44 },
});
