import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  /** Filled share in percent. */
  progress?: number;
  boxStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

export function ProgressBar({ progress = 0, boxStyle, itemStyle }: Props) {
  return (
    <View role="progressbar" aria-valuenow={progress} style={[styles.track, boxStyle]}>
      <View style={[styles.bar, { width: `${progress}%` }, itemStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 10, borderRadius: 10, overflow: 'hidden', backgroundColor: '#fff' },
  bar: { height: 10, borderRadius: 10, backgroundColor: 'red' },
});
