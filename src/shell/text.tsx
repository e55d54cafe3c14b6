import {
  Platform,
  StyleSheet,
  Text as PlainText,
  TextInput as PlainInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { palette } from './palette';

/** Every text of the app: it keeps its size whatever the phone's font size is. */
export function Text({ style, ...rest }: TextProps) {
  return <PlainText allowFontScaling={false} {...rest} style={[styles.text, style]} />;
}

export function TextInput({ style, ...rest }: TextInputProps) {
  // Browsers draw Chinese placeholders higher than what is typed, unless the line fills the field.
  const { height } = StyleSheet.flatten(style) ?? {};
  const line = Platform.OS === 'web' && !rest.multiline && typeof height === 'number' && { lineHeight: height };
  return (
    <PlainInput allowFontScaling={false} placeholderTextColor="#cccccc" {...rest} style={[styles.input, line, style]} />
  );
}

const styles = StyleSheet.create({
  text: { color: palette.text, fontSize: 12 },
  input: {
    color: palette.text,
    // Browsers draw a frame around the focused input; Android pads it, which cuts the text of a low one.
    ...Platform.select<object>({ web: { outlineStyle: 'none' }, android: { padding: 0 } }),
  },
});
