import { flatSheet } from './flatSheet';

/** The card that a user saves or sends to invite friends. */
export const InvitePosterStyles = flatSheet({
  card: { marginHorizontal: 14, borderRadius: 10, backgroundColor: '#fff' },
  picture: { width: '100%', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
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
