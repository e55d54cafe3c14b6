import { colors } from '@/shell/colors';
import { flatSheet } from './flatSheet';

export const MonthPickerStyles = flatSheet({
  datePick: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', height: 44, paddingHorizontal: 16 },
  dateText: { marginRight: 4, fontSize: 16, fontWeight: '500' },
  tabBox: { backgroundColor: colors.surface },
});
