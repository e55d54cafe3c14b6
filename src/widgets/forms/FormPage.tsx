import type { ComponentPropsWithRef } from 'react';
import { ScrollView } from 'react-native';
import { SafeEnd } from '../layout/SafeEnd';
import { CommonStyles } from '../styles/CommonStyles';

/** A page of inputs: its buttons take the first tap while the keyboard is open, and the keyboard covers no input. */
export const FormPage = ({ style, children, ...rest }: ComponentPropsWithRef<typeof ScrollView>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    automaticallyAdjustKeyboardInsets
    {...rest}
    style={[CommonStyles.page, style]}
  >
    {children}
    <SafeEnd />
  </ScrollView>
);
