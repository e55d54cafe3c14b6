import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { LevelStepBar, type LadderStop } from './LevelStepBar';

export const BRICK_RED = '#DA5343';

interface Props {
  stops: LadderStop[];
  active: number;
  /** What the question mark explains; written before it unless `markOnly`. */
  help: string;
  markOnly?: boolean;
  onHelp: () => void;
}

/** The user's progress on a line, with a question mark in its corner. */
export function LadderCard({ stops, active, help, markOnly = false, onHelp }: Props) {
  return (
    <Card style={styles.card}>
      <LevelStepBar list={stops} active={active} activeColor={BRICK_RED} disColor="#eeeeee" stepItem={styles.fill} />
      <PlainTouchable aria-label={help} style={styles.help} onPress={onHelp}>
        {!markOnly && <Text style={styles.helpText}>{help}</Text>}
        <Text style={styles.mark}>?</Text>
      </PlainTouchable>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: 8, paddingBottom: 24 },
  fill: { backgroundColor: BRICK_RED },
  help: { position: 'absolute', top: 0, right: 0, flexDirection: 'row', alignItems: 'center', padding: 12, gap: 4 },
  helpText: { color: palette.textLight },
  mark: {
    width: 16,
    borderRadius: 8,
    overflow: 'hidden',
    lineHeight: 16,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: '#C4C4C4',
  },
});
