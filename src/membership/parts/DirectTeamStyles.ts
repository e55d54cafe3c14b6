import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The direct team's page. Its titles and figures serve the other pages of incomes too. */
export const DirectTeamStyles = flatSheet({
  content: { paddingBottom: 40 },
  link: { flexDirection: 'row', alignItems: 'center', height: 40, marginVertical: -10, gap: 4 },
  linkText: { color: '#fff' },

  // Titles
  section: { marginHorizontal: 12, marginTop: 8 },

  // Figures
  figures: { flexDirection: 'row', paddingHorizontal: 0 },
  box: { flex: 1, alignItems: 'center', gap: 6 },
  line: { borderLeftWidth: 1, borderColor: palette.border },
  head: { alignItems: 'center', gap: 4 },
  inLine: { flexDirection: 'row' },
  icon: { width: 16, height: 16 },
  largeIcon: { width: 30, height: 30, marginBottom: 4 },
  caption: { lineHeight: 16, color: '#666666' },
  value: { lineHeight: 24, fontWeight: '600', textAlign: 'center' },
});
