import type { RefObject } from 'react';
import { Image, useWindowDimensions, View } from 'react-native';
import { api } from '@/shell/api';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { jpegUrl } from '../data';
import { BannerSceneEnum } from '../enums';
import { useLoad } from '../hooks';
import { InvitePosterStyles } from '../styles/InvitePosterStyles';
import { PosterUser } from './PosterUser';

/** The picture and the user's own QR code for an invitation poster; each comes when its reply does. */
export function useInvitation() {
  const { value: banners } = useLoad(() => api.getBanner({ scene: BannerSceneEnum.SHARE }), []);
  const { value: code } = useLoad(() => api.getInviteQrcode(), []);
  return { image: banners?.[0]?.image, qrCode: jpegUrl(code) };
}

interface Props {
  /** The view that is saved as a picture. */
  ref: RefObject<View | null>;
  image?: string;
  qrCode: string;
  title?: string;
}

/** The poster with which a user invites friends to the platform. */
export function InvitePoster({ ref, image, qrCode, title = '阿禾全球好物' }: Props) {
  const user = useStore((state) => state.user.detail);
  const { width } = useWindowDimensions();
  return (
    <View style={InvitePosterStyles.frame}>
      <View ref={ref} collapsable={false} style={InvitePosterStyles.card}>
        <Image source={{ uri: image }} resizeMode="stretch" style={{ height: width - 8 }} />
        <View style={InvitePosterStyles.bottom}>
          <View style={InvitePosterStyles.texts}>
            <Text style={InvitePosterStyles.title} numberOfLines={1}>
              {title}
            </Text>
            <PosterUser user={user} slogan="邀您共享电商直播副业时代" />
          </View>
          <Image source={{ uri: qrCode || undefined }} style={InvitePosterStyles.code} />
        </View>
      </View>
    </View>
  );
}
