import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { palette } from '../palette';
import { useTapShieldAfter } from '../TapShield';

/** Stands in for a screen while its code loads. */
export function Waiting() {
  useTapShieldAfter();
  return (
    <View style={styles.center}>
      <ActivityIndicator color={palette.primary} />
    </View>
  );
}

const styles = StyleSheet.create({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
