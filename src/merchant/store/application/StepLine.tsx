import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/shell/text';

interface Step {
  label: string;
  /** Its dot or its number. */
  mark: ReactNode;
  /** Of the label, and of the line that leads to the step. */
  color: string;
  lineColor?: string;
}

/** Steps side by side, each joined to the one before it. */
export const StepLine = ({ steps }: { steps: Step[] }) => (
  <View style={styles.row}>
    {steps.map(({ label, mark, color, lineColor = color }, index) => (
      <View key={label} style={styles.step}>
        {index > 0 && <View style={[styles.line, { backgroundColor: lineColor }]} />}
        <View style={styles.mark}>{mark}</View>
        <Text style={[styles.label, { color }]}>{label}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 4 },
  mark: { height: 28, justifyContent: 'center' },
  line: { position: 'absolute', top: 13, left: '-30%', width: '60%', height: 2, borderRadius: 1 },
  label: { fontSize: 14, lineHeight: 20 },
});
