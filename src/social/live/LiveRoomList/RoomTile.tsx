import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { LiveRoomRow } from '@/shell/api/app/room';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { fireFillIcon } from '@/widgets/icons/fire-fill';
import { Icon } from '@/widgets/icons/Icon';
import { Avatar } from '@/widgets/media/Avatar';

export function RoomTile({ room }: { room: LiveRoomRow }) {
  const half = useWindowDimensions().width / 2;
  const cover = { width: half - 16, height: (half - 16) * 1.2 };
  return (
    <View style={[styles.tile, { width: half - 5 }]}>
      <PlainTouchable
        style={{ width: cover.width }}
        onPress={() => NavigationService.navigate('Room', { id: room.id })}
      >
        <Image source={{ uri: room.coverImg }} style={[styles.cover, cover]} />
        {!!room.official && <Text style={[styles.badge, styles.official]}>官方主播</Text>}
        <Text style={[styles.badge, styles.live]}>直播中</Text>
        <View style={styles.line}>
          <Text style={styles.nickname} numberOfLines={1}>
            {room.userNickname}
          </Text>
          {!!room.goods && (
            <View style={styles.heat}>
              <Icon icon={fireFillIcon} size={10} color={palette.primaryText} />
              <Text style={styles.likes}>{room.goods}</Text>
            </View>
          )}
        </View>
        <Text style={styles.name} numberOfLines={2}>
          {room.name}
        </Text>
      </PlainTouchable>
      <PlainTouchable
        aria-label={`${room.userNickname ?? '主播'}的主页`}
        style={[styles.anchor, { top: cover.height - 34 }]}
        onPress={() => NavigationService.navigate('HomePage', { userId: room.anchorUserId })}
      >
        <Avatar uri={room.userAvatar} size={48} orDefault bare style={styles.ring} />
      </PlainTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', marginBottom: 16 },
  cover: { borderRadius: 10, backgroundColor: palette.bgContent },
  badge: {
    position: 'absolute',
    top: 8,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: colors.inverse,
  },
  official: { left: 8, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  live: { right: 8, backgroundColor: palette.primaryText },
  anchor: { position: 'absolute', left: 12 },
  ring: { borderWidth: 2, borderColor: colors.inverse },
  line: { marginTop: 18, flexDirection: 'row', alignItems: 'center', gap: 8 },
  nickname: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  heat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.primaryText,
  },
  likes: { fontSize: 10, lineHeight: 14, color: palette.primaryText },
  name: { marginTop: 2, lineHeight: 18, color: palette.textLight },
});
