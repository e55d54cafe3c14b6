import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { palette } from '@/shell/palette';
import { GradientButton } from '../buttons/GradientButton';
import { AuthFormStyles } from '../styles/AuthFormStyles';
import { InputRow } from './InputRow';

interface Props extends ComponentProps<typeof InputRow> {
  onSubmit: () => void;
  busy: boolean;
  button?: string;
}

/** A page that changes one field. Takes the properties of its input row too. */
export function OneFieldForm({ onSubmit, busy, button = '确定', ...input }: Props) {
  return (
    <View>
      <View style={{ backgroundColor: '#fff' }}>
        <InputRow clearable last {...input} onSubmitEditing={input.multiline ? undefined : onSubmit} />
      </View>
      <GradientButton
        text={button}
        onPress={onSubmit}
        disabled={busy}
        gradientStart={palette.gradientStart3}
        gradientEnd={palette.gradientEnd3}
        disabledGradientStart={palette.gradientStart3}
        disabledGradientEnd={palette.gradientEnd3}
        style={AuthFormStyles.btn3}
        textStyle={AuthFormStyles.btn2Content}
      />
    </View>
  );
}
