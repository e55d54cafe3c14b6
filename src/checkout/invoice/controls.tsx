import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { PillButton } from '@/widgets/buttons/PillButton';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ListRow } from '@/widgets/lists/ListRow';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';

interface Props {
  title: string;
  labels: readonly (string | undefined)[];
  /** A position in `labels`. */
  value: number;
  onChange: (value: number) => void;
}

export const PickerRow = ({ title, labels, value, onChange }: Props) => (
  <ChoicePicker
    title={title}
    options={labels.map((label = '', position) => ({ label, value: position }))}
    value={value}
    onChange={onChange}
  >
    <ListRow title={title} extra={labels[value]} />
  </ChoicePicker>
);

/** The one button of an invoice page. */
export const DarkBar = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <FooterBar line>
    <PillButton filled size="large" color={palette.textDark} text={text} style={styles.button} onPress={onPress} />
  </FooterBar>
);

const styles = StyleSheet.create({ button: { flex: 1 } });
