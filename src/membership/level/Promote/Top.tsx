import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { UserDetail } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Regional } from '@/widgets/enums';
import { ShadowCard } from '@/widgets/layout/ShadowCard';
import { Avatar } from '@/widgets/media/Avatar';
import { levelName, type LevelLine } from '../../levels';

export function UserLine({ user }: { user: UserDetail }) {
  return (
    <View style={styles.user}>
      <Avatar uri={user.avatar || picture('resource/kivo/settint-avatar-default.png')} size={56} />
      <View style={styles.names}>
        <Text style={styles.nickname} numberOfLines={1}>
          {user.nickname || '请登录'}
        </Text>
        <Text style={styles.level}>当前等级:{levelName(user.level ?? 0)}</Text>
      </View>
    </View>
  );
}

const tabs = [
  { line: Regional.VIP, title: '升级会员', slogan: '会员边玩边赚', ground: 'mall-zone1', color: palette.primaryText },
  { line: Regional.PARTNER, title: '升级合伙人', slogan: '让梦想不再是可能', ground: 'mall-zone2', color: '#C4740A' },
] as const;

export function LineCards({ line, onChange }: { line: LevelLine; onChange: (line: LevelLine) => void }) {
  return (
    <View role="tablist" style={styles.tabs}>
      {tabs.map(({ title, slogan, ground, color, ...tab }) => {
        const on = tab.line === line;
        return (
          <ShadowCard key={title} shadowRadius={5} shadowOpacity={on ? 0.12 : 0} style={styles.card}>
            <Image source={art(ground)} style={styles.ground} />
            <PlainTouchable
              role="tab"
              aria-selected={on}
              style={[styles.tab, on && { borderColor: color }]}
              onPress={() => onChange(tab.line)}
            >
              <Text style={[styles.title, { color }]}>{title}</Text>
              <Text style={styles.slogan}>{slogan}</Text>
            </PlainTouchable>
          </ShadowCard>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
  },
  names: { flex: 1, gap: 4 },
  nickname: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  level: { color: palette.info },
  tabs: { flexDirection: 'row', gap: 12, marginHorizontal: 14 },
  card: { flex: 1, height: 70, borderRadius: 10 },
  ground: { position: 'absolute', width: '100%', height: '100%', borderRadius: 10 },
  tab: {
    flex: 1,
    paddingLeft: 12,
    gap: 4,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
  },
  title: { fontSize: 16, fontWeight: '600' },
  slogan: { color: colors.textSecondary },
});
