import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { shareMiniProgram } from '@/platform/wechat';
import type { Id } from '@/shell/api/endpoint';
import { picture } from '@/shell/config';
import { showModal } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { BottomSheet } from '../popups/BottomSheet';
import { PosterPanel, type PosterPanelProps } from './PosterPanel';

interface Props extends PosterPanelProps {
  /** Gives the card its title, picture and path where these are absent. */
  spu?: { id: Id; name: string; mainImage: string };
  /** The page of the mini-program that the card opens. */
  sharePath?: string;
}

/** Shares a product or a shop: as a card to a WeChat chat, or as a poster. */
export function SharePanel({ spu, sharePath, ...poster }: Props) {
  const { visible, handleClose, title, image, user } = poster;
  const [posterOpen, setPosterOpen] = useState(false);

  const shareCard = () => {
    const inviteCode = user.detail.inviteCode ? `&inviteCode=${user.detail.inviteCode}` : '';
    void shareMiniProgram({
      title: title || spu?.name || '',
      path: sharePath ?? `pages/home/productDetail?spuId=${spu?.id}${inviteCode}`,
      thumbImageUrl: image || spu?.mainImage,
    });
    handleClose();
  };
  const openPoster = () => {
    if (user.detail.id) {
      setPosterOpen(true);
      return;
    }
    showModal({
      title: '温馨提示',
      content: '请登录',
      confirmText: '确定',
      success: ({ confirm }) => confirm && NavigationService.navigate('Login'),
    });
    handleClose();
  };
  return (
    <>
      <BottomSheet visible={visible} close={handleClose}>
        <Text style={styles.head}>分享</Text>
        <View style={styles.row}>
          <Way icon="resource/wechat.png" label="分享给微信好友" onPress={shareCard} />
          <Way icon="resource/friend-circle.png" label="生成分享海报" onPress={openPoster} />
        </View>
      </BottomSheet>
      <PosterPanel {...poster} visible={posterOpen} handleClose={() => setPosterOpen(false)} />
    </>
  );
}

function Way({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) {
  return (
    <PlainTouchable role="button" style={styles.way} onPress={onPress}>
      <Image source={{ uri: picture(icon) }} style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: 16, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '500' },
  row: { flexDirection: 'row', paddingVertical: 16 },
  way: { width: '50%', alignItems: 'center', gap: 8, paddingVertical: 8 },
  icon: { width: 44, height: 36 },
  label: { fontSize: 14, lineHeight: 20 },
});
