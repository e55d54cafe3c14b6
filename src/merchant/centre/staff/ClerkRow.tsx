import { StyleSheet, View } from 'react-native';
import type { ClerkItem } from '@/shell/api/app/staff';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { SwipeRow } from '@/widgets/lists/SwipeRow';
import { Avatar } from '@/widgets/media/Avatar';

interface Props {
  clerk: ClerkItem;
  /** For the boss. */
  actions?: Record<'remove' | 'toggleService', (clerk: ClerkItem) => void>;
}

export function ClerkRow({ clerk, actions }: Props) {
  const { avatar, nickname, createdAt, isCustomService } = clerk;
  const row = (
    <View style={styles.row}>
      <Avatar uri={avatar} size={50} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {nickname}
        </Text>
        <Text style={styles.time}>{createdAt}</Text>
      </View>
      {actions && (
        <PillButton
          text={isCustomService ? '取消客服' : '设为客服'}
          color={isCustomService ? undefined : palette.primaryText}
          size="small"
          onPress={() => actions.toggleService(clerk)}
        />
      )}
    </View>
  );
  return (
    <View role="group" aria-label={nickname} style={styles.card}>
      {actions ? <SwipeRow actions={[{ text: '移除', onPress: () => actions.remove(clerk) }]}>{row}</SwipeRow> : row}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 8,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22 },
  time: { lineHeight: 16, color: palette.textLight },
});
