import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { groups, noChoices, type Choices } from './filters';

interface Props {
  visible: boolean;
  close: () => void;
  choices: Choices;
  onChange: (choices: Choices) => void;
  onDone: () => void;
}

export const FilterSheet = ({ visible, close, choices, onChange, onDone }: Props) => (
  <BottomSheet swipeAnywhere visible={visible} close={close} style={styles.sheet}>
    <Text style={CommonStyles.modalTitle}>筛选</Text>
    <SheetList style={styles.fill}>
      {groups.map(({ name, title, chips }) => (
        <View key={name} role="radiogroup" aria-label={title} style={styles.group}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.chips}>
            {chips.map((chip, index) => {
              const on = choices[name] === index;
              return (
                <PlainTouchable
                  key={index}
                  role="radio"
                  aria-checked={on}
                  style={styles.cell}
                  onPress={() => onChange({ ...choices, [name]: index })}
                >
                  <Text style={[styles.chip, on && styles.chosen]} numberOfLines={1}>
                    {chip}
                  </Text>
                </PlainTouchable>
              );
            })}
          </View>
        </View>
      ))}
    </SheetList>
    <View style={styles.buttons}>
      <PillButton size="large" text="重置" style={styles.fill} onPress={() => onChange(noChoices)} />
      <PillButton filled size="large" color={colors.merchant} text="确定" style={styles.fill} onPress={onDone} />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { height: '80%' },
  fill: { flex: 1 },
  group: { paddingHorizontal: 12, paddingBottom: 16 },
  title: { marginLeft: 4, marginBottom: 4, fontSize: 14, lineHeight: 24, fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', padding: 4 },
  chip: { overflow: 'hidden', borderRadius: 6, lineHeight: 36, textAlign: 'center', backgroundColor: '#F8F6F7' },
  chosen: { fontWeight: '600', color: colors.merchant, backgroundColor: colors.merchantLight },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
});
