import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';

export const couponListStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  tabs: { backgroundColor: '#fff' },
  card: { marginHorizontal: 12, marginTop: 12 },
});
