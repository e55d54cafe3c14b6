import { StyleSheet, View } from 'react-native';
import { caretDownFillIcon } from '../icons/caret-down-fill';
import { caretUpFillIcon } from '../icons/caret-up-fill';
import { Icon } from '../icons/Icon';

interface Props {
  /** Absent while the list is sorted by something else. */
  descending?: boolean;
  color: string;
  activeColor: string;
}

/** Two carets beside a sort's label; the one of its direction stands out. */
export const SortArrows = ({ descending, color, activeColor }: Props) => (
  <View>
    <View style={styles.up}>
      <Icon icon={caretUpFillIcon} size={10} color={descending === false ? activeColor : color} />
    </View>
    <Icon icon={caretDownFillIcon} size={10} color={descending ? activeColor : color} />
  </View>
);

// The icons have some room of their own around the arrow.
const styles = StyleSheet.create({ up: { marginBottom: -4 } });
