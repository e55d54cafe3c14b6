import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** Forms made of white cards, with week days and hours to choose from. Its keys are fixed; some are unused. */
export const ActivityFormStyles = flatSheet({
  storeSettings: { flex: 1, backgroundColor: palette.bgColor },
  attention: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 18,
    color: '#D48806',
    backgroundColor: '#FFFBE6',
  },
  item: { marginHorizontal: 12, marginTop: 12, padding: 16, borderRadius: 10, backgroundColor: colors.surface },
  itemInfo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '500' },

  timeWrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  timeItem: {
    width: '23%',
    minHeight: 48,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.bgColor,
  },
  count: { marginTop: 2, fontSize: 10, lineHeight: 14, color: palette.textLight },

  weekPopup: { padding: 16 },
  weekWrap: { marginVertical: 12 },
  weekItem: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48 },
  weekBtn: { flexDirection: 'row', gap: 12 },
  btn: {
    flex: 1,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  icon: { color: palette.primaryText },
});
