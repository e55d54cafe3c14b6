// No screen uses this. See docs/decisions/fixed-vocabulary.md.
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** Three plain styles for screens that need no sheet of their own. */
export const DemoPageStyles = flatSheet({
  demoText: { padding: 24, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  listItem: { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center', backgroundColor: colors.surface },
  input: { height: 40, paddingHorizontal: 12, borderRadius: 10, fontSize: 16, backgroundColor: palette.bgContent },
});
