import { colors } from '@/shell/colors';
import { flatSheet } from './flatSheet';

/** The card that a user saves or sends to invite friends. */
export const InvitePosterStyles = flatSheet({
  // Rounds the card on screen only: the corners of a saved JPEG would be black.
  frame: { marginHorizontal: 14, borderRadius: 10, overflow: 'hidden' },
  card: { backgroundColor: colors.surface },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 20,
    paddingLeft: 10,
    paddingRight: 20,
  },
  texts: { flex: 1 },
  title: { fontSize: 16, lineHeight: 40, fontWeight: '500' },
  code: { width: 80, height: 80 },
});
