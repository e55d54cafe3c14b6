import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { BouncingDots } from '@/widgets/loading/BouncingDots';
import { Retry } from '@/widgets/loading/Retry';

export interface LoadState {
  loading: boolean;
  failed: boolean;
  reload: () => unknown;
}

/** Shown on a card in place of its rows: they are loading, couldn't be loaded, or there are none. */
export function NoRows({ state, text = '暂无数据' }: { state: LoadState; text?: string }) {
  if (state.failed) return <Retry style={styles.box} onPress={state.reload} />;
  return <View style={styles.box}>{state.loading ? <BouncingDots /> : <Text style={styles.text}>{text}</Text>}</View>;
}

const styles = StyleSheet.create({
  box: { height: 96, paddingTop: 0, paddingBottom: 0, alignItems: 'center', justifyContent: 'center' },
  text: { color: palette.textLighter },
});
