import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { WeekList } from '@/widgets/enums';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { ActivityFormStyles } from '@/widgets/styles/ActivityFormStyles';
import { EVERY_DAY } from './schedule';

interface Props {
  visible: boolean;
  close: () => void;
  /** Ticked at first. From then on the ticks stay as they were left, confirmed or not. */
  days: number[];
  onDone: (days: number[]) => void;
}

export function WeekdaySheet({ visible, close, days, onDone }: Props) {
  const [ticked, setTicked] = useState(days);
  const toggle = (day: number) => () =>
    setTicked(ticked.includes(day) ? ticked.filter((other) => other !== day) : [...ticked, day]);
  function done() {
    close();
    onDone(EVERY_DAY.filter((day) => ticked.includes(day)));
  }
  return (
    <BottomSheet visible={visible} close={close}>
      <View style={ActivityFormStyles.weekPopup}>
        <Text style={styles.note}>
          <Text style={[styles.note, ActivityFormStyles.icon]}>*</Text>勾选可预约的日子，会一直循环
        </Text>
        <View style={ActivityFormStyles.weekWrap}>
          {EVERY_DAY.map((day) => (
            // Screen readers meet the check box alone.
            <PlainTouchable
              key={day}
              role="none"
              accessible={false}
              focusable={false}
              style={ActivityFormStyles.weekItem}
              onPress={toggle(day)}
            >
              <Text style={styles.day}>{WeekList[day]}</Text>
              <RoundCheckBox aria-label={WeekList[day]} check={ticked.includes(day)} size={24} onPress={toggle(day)} />
            </PlainTouchable>
          ))}
        </View>
        <View style={ActivityFormStyles.weekBtn}>
          <PillButton text="取消" size="large" style={styles.button} onPress={close} />
          <PillButton text="确定" size="large" filled color={palette.primary} style={styles.button} onPress={done} />
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  note: { fontSize: 14, lineHeight: 24, color: palette.info },
  day: { fontSize: 16 },
  button: { flex: 1 },
});
