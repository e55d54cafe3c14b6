import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UserLevelList } from '@/widgets/enums';
import { ShadowCard } from '@/widgets/layout/ShadowCard';

export function UserStrip() {
  const { nickname, level, cardPoint } = useStore(({ user }) => user.detail);
  return (
    <ShadowCard shadowWidth={10} shadowRadius={10} shadowOpacity={0.05} style={styles.strip}>
      <Text style={styles.name} numberOfLines={1}>
        {nickname || '未登录'}
      </Text>
      {!!level && <Text style={styles.level}>{UserLevelList[level]}</Text>}
      <PlainTouchable style={styles.balance} onPress={() => NavigationService.push('Balance')}>
        <Text style={styles.label}>兑换余额</Text>
        <Text style={styles.yuan}>
          ¥<Text style={styles.amount}>{cardPoint ?? 0}</Text>
        </Text>
        <Text style={styles.link}>详情</Text>
      </PlainTouchable>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 14, marginTop: 16, paddingLeft: 12 },
  name: { flexShrink: 1, maxWidth: 70, fontSize: 14, fontWeight: '500' },
  level: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: colors.inverse,
    backgroundColor: palette['primary-info'],
  },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48, marginLeft: 'auto', paddingRight: 12 },
  label: { color: palette.textLight },
  yuan: { fontWeight: 'bold' },
  amount: { fontSize: 24 },
  link: { color: palette.primaryText },
});
