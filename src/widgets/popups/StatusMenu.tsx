import { ScrollView, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { checkIcon } from '../icons/check';
import { Icon } from '../icons/Icon';
import { DropPanel } from './DropPanel';

interface Props<Value> {
  options: readonly { label: string; value: Value }[];
  value: Value;
  /** Called at every choice, also of the chosen one; `close` follows. */
  onChange: (value: Value) => void;
  open: boolean;
  close: () => void;
  color?: string;
}

const ROW = 52;

/** A choice that drops down over the list below a tab strip. Its parent holds the list too, but not the strip. */
export function StatusMenu<Value>({ options, value, onChange, open, close, color = palette.primary }: Props<Value>) {
  return (
    <DropPanel open={open} close={close} maxHeight={options.length * ROW}>
      <ScrollView>
        {options.map((option) => {
          const on = option.value === value;
          return (
            <PlainTouchable
              key={option.label}
              role="option"
              aria-selected={on}
              style={styles.row}
              onPress={() => {
                onChange(option.value);
                close();
              }}
            >
              <Text style={[styles.label, on && { color }]}>{option.label}</Text>
              {on && <Icon icon={checkIcon} size={18} color={color} />}
            </PlainTouchable>
          );
        })}
      </ScrollView>
    </DropPanel>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  label: { flex: 1, fontSize: 14 },
});
