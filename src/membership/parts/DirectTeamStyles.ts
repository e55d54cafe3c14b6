import { colors } from '@/shell/colors';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The direct team's page. Its titles serve the other pages of incomes too. */
export const DirectTeamStyles = flatSheet({
  content: { paddingBottom: 40 },
  link: { flexDirection: 'row', alignItems: 'center', height: 40, marginVertical: -10, gap: 4 },
  linkText: { color: colors.inverse },

  // Titles
  section: { marginHorizontal: 12, marginTop: 8 },
});
