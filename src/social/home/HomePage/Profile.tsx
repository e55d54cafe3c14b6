import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { AnchorHome } from '@/shell/api/app/anchor';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UNKNOWN } from '@/widgets/data/known';
import { GenderEnum } from '@/widgets/enums';
import { genderFemaleIcon } from '@/widgets/icons/gender-female';
import { genderMaleIcon } from '@/widgets/icons/gender-male';
import { Icon } from '@/widgets/icons/Icon';
import { Avatar } from '@/widgets/media/Avatar';

const LIVE = '#fe163d';
const genderIcons = { man: genderMaleIcon, woman: genderFemaleIcon };

interface Props {
  userId: Id;
  profile: AnchorHome;
  unknown: boolean;
}

export function Profile({ userId, profile, unknown }: Props) {
  const { id, userAvatar, userNickname, gender, description, isLive } = profile;
  const counts = { 粉丝: profile.fansCount, 关注: profile.attentionCount, 获赞: profile.goodsCount };
  const countText = (count: AnchorHome['fansCount']) => (unknown ? UNKNOWN : humanizedNum(count));
  return (
    <View style={styles.profile}>
      <View style={styles.row}>
        <View style={[styles.ring, !!isLive && styles.liveRing]}>
          <Avatar uri={userAvatar} size={80} />
          {!!isLive && (
            <View style={[styles.badge, styles.live]}>
              <Image source={art('anchor-live')} style={styles.liveIcon} />
              <Text style={styles.liveText}>直播中</Text>
            </View>
          )}
        </View>
        {Object.entries(counts).map(([label, count]) => (
          <View key={label} role="group" aria-label={label} style={styles.counter}>
            <Text style={styles.quiet}>{label}</Text>
            <Text style={styles.count}>{countText(count)}</Text>
          </View>
        ))}
      </View>
      {!!id && (
        <View style={styles.row}>
          <Text style={styles.name} numberOfLines={1}>
            {userNickname}
          </Text>
          <Gender code={gender} />
        </View>
      )}
      {!!description && (
        <Text style={styles.description} numberOfLines={4}>
          {description}
        </Text>
      )}
      <PlainTouchable
        style={[styles.row, styles.window]}
        onPress={() => NavigationService.navigate('WindowPage', { userId })}
      >
        <Image source={art('anchor-window')} style={styles.cart} />
        <View>
          <Text style={styles.windowTitle}>商品橱窗</Text>
          <Text style={styles.quiet}>{countText(profile.windowsCount)}件好物</Text>
        </View>
      </PlainTouchable>
    </View>
  );
}

function Gender({ code }: { code: AnchorHome['gender'] }) {
  const { label, icon, color = '#222', backgroundColor } = GenderEnum[code ?? 0] ?? {};
  if (!icon) return null;
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Icon icon={genderIcons[icon]} size={12} color={color} />
      <Text style={{ color }}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: { paddingHorizontal: 16, paddingVertical: 12, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: { alignItems: 'center', padding: 2, borderWidth: 2, borderRadius: 44, borderColor: colors.inverse },
  liveRing: { borderColor: LIVE },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 20, paddingHorizontal: 8, borderRadius: 10 },
  live: { position: 'absolute', bottom: -8, backgroundColor: LIVE },
  liveIcon: { width: 12, height: 12 },
  liveText: { fontSize: 10, color: colors.inverse },
  counter: { flex: 1, alignItems: 'center', gap: 4 },
  count: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  quiet: { color: palette.info },
  name: { flexShrink: 1, fontSize: 20, fontWeight: '600' },
  description: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
  window: { alignSelf: 'flex-start' },
  cart: { width: 40, height: 40 },
  windowTitle: { fontSize: 14, fontWeight: '500' },
});
