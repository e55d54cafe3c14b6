import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { colors } from '@/shell/colors';
import { FormButton } from '../buttons/FormButton';
import { InputRow } from './InputRow';

interface Props extends ComponentProps<typeof InputRow> {
  onSubmit: () => void;
  button?: string;
}

/** A page that changes one field. Takes the properties of its input row too. */
export function OneFieldForm({ onSubmit, button = '确定', ...input }: Props) {
  return (
    <View>
      <View style={{ backgroundColor: colors.surface }}>
        <InputRow clearable last {...input} onSubmitEditing={input.multiline ? undefined : onSubmit} />
      </View>
      <FormButton text={button} onPress={onSubmit} />
    </View>
  );
}
