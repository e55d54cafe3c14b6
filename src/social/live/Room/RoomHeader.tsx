import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import fans from '@/asset/img/live/room/fans.png';
import luckyBag from '@/asset/img/live/room/fu-dai.png';
import { Image } from '@/platform/Image';
import type { RoomDetail } from '@/shell/api/app/room';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { xIcon } from '@/widgets/icons/x';
import { Avatar } from '@/widgets/media/Avatar';
import { look, SOMEBODY } from './look';

const gifts = [luckyBag, ...['red-packet', 'coupon'].map((name) => art(`live-${name}`))];

/** Only the anchor's capsule has data, and only the close button does anything. */
export function RoomHeader({ detail }: { detail?: RoomDetail | null }) {
  const { top } = useSafeAreaInsets();
  const { avatar, isAttention, room } = detail ?? {};
  return (
    <View style={[styles.header, { top: Math.max(top + 6, 16) }]}>
      <View style={look.row}>
        <View style={[look.capsule, styles.anchor]}>
          <Avatar uri={avatar} size={32} orDefault bare />
          <View style={styles.names}>
            <Text style={styles.name} numberOfLines={1}>
              {room?.name ?? '直播间'}
            </Text>
            <Text style={look.small} numberOfLines={1}>{`${room?.goods ?? ''}本场点赞`}</Text>
          </View>
          {isAttention ? (
            <Text style={[look.text, styles.following]}>已关注</Text>
          ) : (
            <Image source={fans} style={styles.fans} />
          )}
        </View>
        <View style={[look.row, styles.right]}>
          {[0, 1, 2].map((viewer) => (
            <Avatar key={viewer} uri={SOMEBODY} size={26} bare />
          ))}
          <IconButton
            aria-label="关闭直播间"
            icon={xIcon}
            size={22}
            color={colors.inverse}
            onPress={NavigationService.goBack}
          />
        </View>
      </View>
      <View style={look.row}>
        {['购物/电商', '小时榜'].map((label) => (
          <View key={label} style={look.capsule}>
            <Text style={look.text}>{label}</Text>
          </View>
        ))}
        <View style={[look.capsule, styles.right, styles.edge]}>
          <View style={[look.dot, styles.live]} />
          <Text style={look.text}>更多直播</Text>
          <Icon icon={caretRightIcon} size={10} color={colors.inverse} />
        </View>
      </View>
      <View style={look.row}>
        {gifts.map((source, at) => (
          <Image key={at} source={source} style={styles.gift} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', left: 12, right: 0, gap: 8, pointerEvents: 'box-none' },
  anchor: { flexShrink: 1, height: 38, paddingLeft: 3 },
  names: { flexShrink: 1 },
  name: { lineHeight: 16, fontWeight: '500', color: colors.inverse },
  fans: { width: 48, height: 24 },
  following: { flexShrink: 0, paddingHorizontal: 4 },
  right: { marginLeft: 'auto', paddingLeft: 8 },
  edge: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  live: { backgroundColor: palette.primaryText },
  gift: { width: 34, height: 34 },
});
