import { lazy, Suspense, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { jpegUrl, splitList } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Pending } from '@/widgets/loading/Pending';
import { RowErrorBoundary } from '@/widgets/loading/RowErrorBoundary';
import { Carousel } from '@/widgets/media/Carousel';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Shortcuts } from '../Shortcuts';
import { BargainBlock } from './BargainBlock';
import { FlashSaleBlock } from './FlashSaleBlock';
import { InfoCard } from './InfoCard';
import { Reviews } from './Reviews';
import { ShopBar } from './ShopBar';
import { TrialBlock } from './TrialBlock';

const SharePanel = lazy(async () => ({ default: (await import('@/widgets/sharing/SharePanel')).SharePanel }));

/** The page of a local shop. */
export function ShopDetail({ route }: ScreenProps<'ShopDetail'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(() => api.getShopDetail({ id }), [id]);
  return value?.shop ? <ShopPage detail={value} /> : <Pending {...state} emptyText="暂无店铺信息" />;
}

function ShopPage({ detail }: { detail: ShopDetailReply }) {
  const { shop } = detail;
  const user = useStore((state) => state.user);
  // Not for a visitor: the 401 would send them to the sign-in.
  const invitation = useLoad(async () => (user.detail.id ? api.getInviteQrcode() : null), [user.detail.id]);
  const { open: preview, previewer } = usePreviewer();
  const [sharing, setSharing] = useState(false);
  const share = () => setSharing(true);

  const pictures = splitList(shop.imageList || shop.avatar);
  const pages = pictures.map((uri, index) => (
    <PlainTouchable key={index} aria-label={`查看图片${index + 1}`} onPress={() => preview(pictures, index)}>
      <Image source={{ uri }} style={styles.picture} />
    </PlainTouchable>
  ));
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Carousel pages={pages} height={250} start={2} autoplay loop dots={['#ffffff80', '#fff']} dotsAbove={40} />
        <InfoCard detail={detail} onShare={share} />
        <Shortcuts shopId={shop.id} />
        <RowErrorBoundary record={detail}>
          <FlashSaleBlock detail={detail} />
          <BargainBlock detail={detail} />
          {!!detail.experienceSpu?.name && <TrialBlock spu={detail.experienceSpu} />}
          <Reviews comments={detail.commentList ?? []} preview={preview} />
        </RowErrorBoundary>
      </ScrollView>
      <ShopBar detail={detail} onShare={share} />
      <Suspense>
        <SharePanel
          visible={sharing}
          handleClose={() => setSharing(false)}
          user={user}
          title={shop.shopName}
          image={pictures[0]}
          sharePath={`pages/home/shopDetail?id=${shop.id}`}
          qrCode={jpegUrl(invitation.value)}
          textTwo="扫一扫，参加活动，享折扣"
          bottomText="保存图片到手机相册后，将图片分享到您的圈子"
        />
      </Suspense>
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  picture: { width: '100%', height: 250, backgroundColor: palette.bgContent },
});
