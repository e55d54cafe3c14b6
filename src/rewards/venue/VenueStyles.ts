import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

export const VenueStyles = flatSheet({
  // The venue's card
  card: { flexDirection: 'row', padding: 0, overflow: 'hidden' },
  cover: { width: 100, minHeight: 160, backgroundColor: palette.bgContent },
  coverPicture: { position: 'absolute', width: '100%', height: '100%' },
  column: { flex: 1, gap: 4, padding: 12 },
  titleRow: { flexDirection: 'row', gap: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  disItem: { fontSize: 12, lineHeight: 22, textAlign: 'right', color: palette.text },
  description: { lineHeight: 18, color: colors.textSecondary },
  fact: { lineHeight: 18, color: palette.info },
  times: { flexDirection: 'row', gap: 4 },
  usedImage: { position: 'absolute', top: 4, right: 4, width: 50, height: 50 },
  besideStamp: { marginRight: 44 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 'auto', marginBottom: -6 },

  // Its buttons
  touch: { paddingVertical: 6 },
  button: { paddingHorizontal: 10, borderRadius: 4, overflow: 'hidden', fontSize: 14, lineHeight: 28 },
  default: { color: colors.inverse, backgroundColor: '#FF4A4A' },
  signWrap: { color: colors.inverse, backgroundColor: 'rgba(255, 74, 74, 0.45)' },
  scanWrap: { lineHeight: 26, borderWidth: 1, borderColor: palette.border },

  // The state of a sign-up
  status: { paddingHorizontal: 6, borderRadius: 4, overflow: 'hidden', fontSize: 10, lineHeight: 18 },
  cancel: { color: '#FF4040', backgroundColor: 'rgba(255, 64, 64, 0.12)' },
  signText: { color: '#05B567', backgroundColor: 'rgba(5, 181, 103, 0.12)' },

  // The editor
  group: { padding: 0, borderRadius: 15 },
});
