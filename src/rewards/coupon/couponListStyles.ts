import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';

export const couponListStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  tabs: { backgroundColor: colors.surface },
  card: { marginHorizontal: 12, marginTop: 12 },
});
