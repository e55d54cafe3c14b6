import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { palette } from '../palette';

/** Stands in for a screen while its code loads. */
export const Waiting = () => (
  <View style={styles.center}>
    <ActivityIndicator color={palette.primary} />
  </View>
);

const styles = StyleSheet.create({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
