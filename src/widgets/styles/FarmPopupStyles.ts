import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The rankings of the farm games and of the live room. */
export const FarmPopupStyles = flatSheet({
  modalBox: {
    width: '100%',
    maxHeight: '60%',
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  rankItem: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.border,
  },
  rankInfo: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 50, height: 50, marginRight: 10, borderWidth: 2, borderRadius: 25 },
  userName: { fontSize: 11, lineHeight: 16, fontWeight: '500', color: '#000' },
  tag: {
    alignSelf: 'flex-start',
    marginTop: 10,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.inverse,
  },
  /** The viewer's own row. */
  bottomItem: {
    position: 'absolute',
    bottom: 10,
    width: '100%',
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.border,
  },
  bottomUserName: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: '#000' },
  support: {
    paddingHorizontal: 24,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 30,
    fontWeight: '500',
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
});
