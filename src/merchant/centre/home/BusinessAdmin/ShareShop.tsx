import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { shareMiniProgram } from '@/platform/wechat';
import { api } from '@/shell/api';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { NewShopTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { Popup } from '@/widgets/popups/Popup';
import { PosterMaker, type Poster } from '@/widgets/sharing/PosterMaker';
import { ShareStrip } from '@/widgets/sharing/ShareStrip';
import { InviteShareSheetStyles } from '@/widgets/styles/InviteShareSheetStyles';

/** Opens the shop's poster, with the ways to pass it on. */
export function ShareShop({ home: { shop, shopType } }: { home: MerchantHomeStatistics }) {
  const user = useStore((state) => state.user);
  const poster = useRef<Poster>(null);
  const [qrCode, setQrCode] = useState('');
  const [open] = useSubmit(async () => {
    const code = await api.getInviteQrcode();
    if (code) setQrCode(`data:image/jpeg;base64,${code}`);
  });

  const page = shopType === NewShopTypeEnum.PRODUCER ? 'pages/packageThree/store' : 'pages/home/shopDetail';
  const shareCard = () =>
    shareMiniProgram({
      title: shop?.shopName ?? '',
      path: `${page}?id=${shop?.id ?? ''}`,
      thumbImageUrl: shop?.avatar,
    });
  return (
    <>
      <PlainTouchable style={styles.button} onPress={() => open()}>
        <Image source={art('merchant-share')} style={styles.code} />
        <Text style={styles.caption}>分享店铺</Text>
      </PlainTouchable>
      <Popup visible={!!qrCode} close={() => setQrCode('')} place="bottom" style={InviteShareSheetStyles.page}>
        <View style={styles.middle}>
          <ScrollView style={styles.box}>
            <Text style={styles.title}>商家海报</Text>
            <PosterMaker
              image={shop?.mainImage ?? undefined}
              title={shop?.shopName}
              textTwo="分享店铺"
              qrCode={qrCode}
              user={user}
              onRef={(made) => void (poster.current = made)}
            />
          </ScrollView>
        </View>
        <ShareStrip shareCard={shareCard} savePoster={async (toMoments) => poster.current?.saveImage(toMoments)} />
      </Popup>
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 4 },
  code: { width: 28, height: 28 },
  caption: { fontSize: 10, lineHeight: 14, color: palette.textLight },
  middle: { flex: 1, justifyContent: 'center', paddingVertical: 12, pointerEvents: 'box-none' },
  box: { flexGrow: 0, borderRadius: 20, backgroundColor: palette.bgContent },
  title: { marginTop: 16, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '500' },
});
