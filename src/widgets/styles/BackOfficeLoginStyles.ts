import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The sign-in forms of merchants and operators, whose rows are divided `PillRow`s. */
export const BackOfficeLoginStyles = flatSheet({
  pageBox: { gap: 16, padding: 24 },
  loginBtn: {
    height: 48,
    marginTop: 16,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.primaryText,
    borderRadius: 24,
  },
  loginText: { fontSize: 16, fontWeight: '500', textAlign: 'center', color: palette.primaryText },
});
