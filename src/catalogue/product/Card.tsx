import { StyleSheet, View, type ViewProps } from 'react-native';

/** One subject of the page. */
export const Card = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginTop: 8, paddingHorizontal: 12, borderRadius: 10, backgroundColor: '#fff' },
});
