import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showToast } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { InputRow } from '@/widgets/forms/InputRow';
import { BottomSheet } from '@/widgets/popups/BottomSheet';

interface Props {
  visible: boolean;
  close: () => void;
  /** Without prices: no limit any more. */
  onLimit: (minPrice?: string, maxPrice?: string) => void;
}

export function PriceSheet({ visible, close, onLimit }: Props) {
  const [lowest, setLowest] = useState('');
  const [highest, setHighest] = useState('');

  function confirm() {
    if (Number(lowest) > Number(highest)) showToast({ title: '最低价格不可以高于最高价格', icon: 'fail' });
    else onLimit(lowest, highest);
  }
  function reset() {
    setLowest('');
    setHighest('');
    onLimit();
  }
  return (
    <BottomSheet visible={visible} close={close} style={styles.sheet}>
      <View>
        <InputRow
          label="最低价"
          placeholder="请输入最低价"
          type="digit"
          clearable
          value={lowest}
          onChange={(text) => setLowest(amount(text))}
        />
        <InputRow
          label="最高价"
          placeholder="请输入最高价"
          type="digit"
          clearable
          last
          value={highest}
          onChange={(text) => setHighest(amount(text))}
        />
      </View>
      <View style={styles.buttons}>
        <GradientButton
          text="重置"
          gradientStart="#FFF0F0"
          gradientEnd="#FFF0F0"
          textStyle={styles.quiet}
          style={styles.button}
          onPress={reset}
        />
        <GradientButton text="确认" style={styles.button} onPress={confirm} />
      </View>
    </BottomSheet>
  );
}

// Not every keyboard keeps to digits, and two dots make no number.
const amount = (text: string) => /^(\d+\.?\d{0,2})?/.exec(text.replace(/[^\d.]/g, ''))![0];

const styles = StyleSheet.create({
  sheet: { height: '50%', paddingTop: 16, justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
  quiet: { color: palette.primaryText },
});
