import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { StepTrack, type StepTrackLook } from './StepTrack';

export interface LadderStop {
  /** Above the stop. */
  label?: string;
  /** Under it. */
  title?: string;
}

interface Props extends StepTrackLook {
  list?: LadderStop[];
  /** The current stop, counted from 1; 0 when none is reached. */
  active?: number;
}

/** The ladder of a line. It leaves its top free for a control of the caller's. */
export function LevelStepBar({ list = [], active = 0, ...look }: Props) {
  return (
    <View style={styles.bar}>
      <View style={styles.labels}>
        {list.map(({ label }, at) => (
          <Text key={at} style={[styles.label, at < active && styles.reached]}>
            {label || ''}
          </Text>
        ))}
      </View>
      <StepTrack
        {...look}
        active={active}
        captions={list.map(({ title }, at) => (
          <Text key={at} style={styles.title}>
            {title}
          </Text>
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: 10, paddingTop: 36 },
  labels: { flexDirection: 'row', height: 40 },
  label: { flex: 1, fontSize: 16, lineHeight: 22, textAlign: 'center', color: palette.text },
  reached: { color: '#999999' },
  title: { marginTop: 8, fontSize: 11, lineHeight: 16, textAlign: 'center' },
});
