import { useRef } from 'react';
import { View } from 'react-native';
import { shareMiniProgram } from '@/platform/wechat';
import { useStore } from '@/shell/store';
import { Popup } from '../popups/Popup';
import { InviteShareSheetStyles } from '../styles/InviteShareSheetStyles';
import { InvitePoster, useInvitation } from './InvitePoster';
import { savePoster } from './savePoster';
import { ShareStrip } from './ShareStrip';

interface Props {
  visible: boolean;
  close: () => void;
  /** URL of a picture that takes the place of the user's own code. */
  qrCode?: string;
  title?: string;
}

/** The user's invitation poster, and the ways to pass it on. It loads with its screen, before it is shown. */
export function InviteShareSheet({ visible, close, qrCode, title }: Props) {
  const inviteCode = useStore((state) => state.user.detail.inviteCode);
  const invitation = useInvitation();
  const poster = useRef<View>(null);

  const shareCard = () =>
    shareMiniProgram({
      title: '分享直推码',
      path: inviteCode ? `/pages/home/index?inviteCode=${inviteCode}` : 'pages/home/index',
      thumbImageUrl: invitation.image,
    });
  return (
    <Popup visible={visible} close={close} place="bottom" style={InviteShareSheetStyles.page}>
      <View style={InviteShareSheetStyles.top} />
      <InvitePoster ref={poster} image={invitation.image} qrCode={qrCode || invitation.qrCode} title={title} />
      <ShareStrip shareCard={shareCard} savePoster={(toMoments) => savePoster(poster, 'jpg', toMoments)} />
    </Popup>
  );
}
