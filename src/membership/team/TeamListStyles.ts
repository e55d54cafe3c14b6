import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

export const TeamListStyles = flatSheet({
  head: { paddingRight: 16 },
  count: { color: colors.textSecondary },
  person: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingLeft: 4, gap: 8 },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: palette.bgContent },
  name: { flex: 1, fontSize: 14 },

  // A member's sheet
  choice: { height: 56, alignItems: 'center', justifyContent: 'center' },
  choiceText: { fontSize: 16 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  gap: { borderTopWidth: 10, borderColor: palette.bgContent },
});
