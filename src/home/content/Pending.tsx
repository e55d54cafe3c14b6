import { ActivityIndicator, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Retry } from '@/widgets/Retry';

interface Props {
  loading: boolean;
  failed: boolean;
  reload: () => Promise<void>;
}

/** Stands in for a page's content until that has come. */
export function Pending({ loading, failed, reload }: Props) {
  if (failed) return <Retry onPress={() => void reload()} />;
  return loading && <ActivityIndicator color={palette.primary} style={styles.wait} />;
}

const styles = StyleSheet.create({ wait: { marginTop: 200 } });
