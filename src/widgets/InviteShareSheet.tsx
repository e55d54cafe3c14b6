import { useRef } from 'react';
import { View } from 'react-native';
import { Image } from '@/platform/Image';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shareMiniProgram } from '@/platform/wechat';
import { picture } from '@/shell/config';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { useSubmit } from './hooks';
import { InvitePoster, useInvitation } from './InvitePoster';
import { PlainTouchable } from './PlainTouchable';
import { Popup } from './Popup';
import { savePoster } from './savePoster';
import { InviteShareSheetStyles } from './styles/InviteShareSheetStyles';

interface Props {
  visible: boolean;
  close: () => void;
  /** Address of a picture that takes the place of the user's own code. */
  qrCode?: string;
  title?: string;
}

/** The user's invitation poster, and the ways to pass it on. It loads with its screen, before it is shown. */
export function InviteShareSheet({ visible, close, qrCode, title }: Props) {
  const inviteCode = useStore((state) => state.user.detail.inviteCode);
  const { bottom } = useSafeAreaInsets();
  const invitation = useInvitation();
  const poster = useRef<View>(null);
  const [save] = useSubmit((toMoments: boolean) => savePoster(poster, 'jpg', toMoments));

  const shareCard = () =>
    shareMiniProgram({
      title: '分享直推码',
      path: inviteCode ? `/pages/home/index?inviteCode=${inviteCode}` : 'pages/home/index',
      thumbImageUrl: invitation.image,
    });
  const ways = [
    { label: '微信', icon: 'share-weixin', onPress: shareCard },
    { label: '朋友圈', icon: 'share-friend', onPress: () => save(true) },
    { label: '保存图片', icon: 'share-download', onPress: () => save(false) },
  ];
  return (
    <Popup visible={visible} close={close} place="bottom" style={InviteShareSheetStyles.page}>
      <View style={InviteShareSheetStyles.top} />
      <InvitePoster ref={poster} image={invitation.image} qrCode={qrCode || invitation.qrCode} title={title} />
      <View style={[InviteShareSheetStyles.strip, { paddingBottom: 16 + bottom }]}>
        <Text style={InviteShareSheetStyles.head}>分享至</Text>
        <View style={InviteShareSheetStyles.ways}>
          {ways.map(({ label, icon, onPress }) => (
            <PlainTouchable key={label} role="button" style={InviteShareSheetStyles.way} onPress={onPress}>
              <Image source={{ uri: picture(`resource/kivo/${icon}.png`) }} style={InviteShareSheetStyles.icon} />
              <Text>{label}</Text>
            </PlainTouchable>
          ))}
        </View>
      </View>
    </Popup>
  );
}
