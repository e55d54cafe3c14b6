import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { checkIcon } from '@/widgets/icons/check';
import { Icon } from '@/widgets/icons/Icon';

export interface StepTrackLook {
  /** Of the stops reached and of those ahead. */
  activeColor?: string;
  disColor?: string;
  /** Over the track's own style, and over that of its filled part. */
  stepBox?: StyleProp<ViewStyle>;
  stepItem?: StyleProp<ViewStyle>;
}

interface Props extends StepTrackLook {
  /** Shown under each stop. */
  captions: ReactNode[];
  /** The current stop, counted from 1; 0 when none is reached. */
  active: number;
  style?: StyleProp<ViewStyle>;
}

const REACHED = '#FF4563';
const UNREACHED = '#E6E6E6';
const BADGE = 13;

/** A thin track with its stops in the middle of equal cells, filled up to the current one. */
export function StepTrack({
  captions,
  active,
  activeColor = REACHED,
  disColor = UNREACHED,
  stepBox,
  stepItem,
  style,
}: Props) {
  const stops = captions.length;
  const reached = Math.min(active, stops);
  return (
    <View style={[styles.row, style]}>
      <View role="progressbar" aria-valuemax={stops} aria-valuenow={reached} style={[styles.track, stepBox]}>
        {reached > 0 && (
          <View style={[styles.fill, { width: `${(100 * (2 * reached - 1)) / (2 * stops)}%` }, stepItem]} />
        )}
      </View>
      {captions.map((caption, at) => {
        const current = at === active - 1;
        return (
          <View key={at} style={styles.cell}>
            <View
              style={[current ? styles.badge : styles.dot, { backgroundColor: at < active ? activeColor : disColor }]}
            >
              {current && <Icon icon={checkIcon} size={10} color={colors.inverse} />}
            </View>
            {caption}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: BADGE },
  track: { position: 'absolute', top: 4.5, left: 0, right: 0, height: 4, borderRadius: 2, backgroundColor: UNREACHED },
  fill: { height: 4, borderRadius: 2, backgroundColor: REACHED },
  cell: { flex: 1, alignItems: 'center' },
  dot: { width: 12, height: 12, marginVertical: 0.5, borderRadius: 6, borderWidth: 1, borderColor: colors.inverse },
  badge: { width: BADGE, height: BADGE, borderRadius: BADGE / 2, alignItems: 'center', justifyContent: 'center' },
});
