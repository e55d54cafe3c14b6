import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The lists of booking settings and of registered activities. */
export const ServiceListStyles = flatSheet({
  /** Holds a card; what a swipe uncovers keeps within its corners. */
  place: { marginHorizontal: 12, marginTop: 12, borderRadius: 10, overflow: 'hidden' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, backgroundColor: colors.surface },
  picture: { width: 80, height: 86, borderRadius: 10, backgroundColor: palette.bgContent },
  words: { flex: 1, gap: 8 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  line: { fontSize: 14, lineHeight: 20, color: palette.info },
  button: { position: 'absolute', left: 16, right: 16, height: 44, borderRadius: 22 },
});
