import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ControlStyles } from '../styles/ControlStyles';
import { MerchantOrderDetailStyles } from '../styles/MerchantOrderDetailStyles';

interface Step {
  title: string;
  text?: string;
  /** Shown at the right of the title. */
  status?: string;
}

interface Props {
  steps: Step[];
  /** Position of the step that stands out. */
  active?: number;
  /** Every step is done, as in a courier's trace; else only the active one is marked. */
  done?: boolean;
  /** Of the active step's texts, which are larger then. */
  color?: string;
}

const finished = ControlStyles.stepStyle;

/** Steps from top to bottom along a line of dots. */
export function StepTimeline({ steps, active = 0, done = false, color }: Props) {
  return (
    <View>
      {steps.map(({ title, text, status }, index) => {
        const on = index === active;
        const last = index === steps.length - 1;
        const tone = on
          ? [MerchantOrderDetailStyles.stepActive, !!color && { color, fontSize: 16, lineHeight: 22 }]
          : MerchantOrderDetailStyles.stepLight;
        return (
          <View key={index} style={styles.step}>
            <View style={styles.rail}>
              <View style={[styles.ring, on && finished.head_blue_s]}>
                <View style={[styles.dot, (on || done) && finished.icon_s]} />
              </View>
              {!last && <View style={[styles.line, done && finished.tail_blue]} />}
            </View>
            <View style={[styles.body, !last && styles.apart]}>
              <View style={styles.head}>
                <Text style={[styles.title, tone]}>{title}</Text>
                {!!status && <Text style={[styles.status, tone]}>{status}</Text>}
              </View>
              {!!text && <Text style={[styles.text, on && !!color && { color }]}>{text}</Text>}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  rail: { width: 16, marginRight: 12, paddingTop: 3, alignItems: 'center' },
  ring: {
    width: 14,
    height: 14,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#dddddd' },
  line: { flex: 1, width: 1, marginTop: 2, marginBottom: -1, backgroundColor: '#e5e5e5' },
  body: { flex: 1 },
  apart: { paddingBottom: 24 },
  head: { flexDirection: 'row', gap: 12 },
  title: { flex: 1, fontSize: 14, lineHeight: 20 },
  status: { fontSize: 14, lineHeight: 20 },
  text: { marginTop: 4, fontSize: 12, lineHeight: 18, color: palette.textLight },
});
