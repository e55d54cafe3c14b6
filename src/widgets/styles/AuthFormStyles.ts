import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The forms of phone numbers, passwords and codes. */
export const AuthFormStyles = flatSheet({
  /** The link that sends an SMS code. */
  getCode: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  /** The submit bar and its label. */
  btn3: { height: 50, marginVertical: 30, marginHorizontal: 10, borderRadius: 5 },
  btn2Content: { fontSize: 18, fontWeight: '800', textAlign: 'center', color: colors.inverse },
  /** The captcha picture. */
  code: { width: 100, height: 30 },
});
