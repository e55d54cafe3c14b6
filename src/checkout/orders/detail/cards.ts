import { StyleSheet } from 'react-native';

export const cards = StyleSheet.create({
  card: { marginHorizontal: 12, paddingHorizontal: 12, borderRadius: 10, backgroundColor: '#fff' },
});
