import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { Text } from '@/shell/text';
import { farmColors, farmPicture } from '../pictures';

interface Props {
  picture: string;
  size?: number;
  text: string;
  /** Its name, where the text is only an amount. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Without it, it only shows its text. */
  onPress?: () => void;
}

export const PLANK = 'btn-bg.png';

/** A picture over a wooden sign, which gives way under the finger. */
export function GameButton({ picture, size = 60, text, label, style, onPress }: Props) {
  const content = (
    <>
      <Image source={farmPicture(picture)} style={{ width: size, height: size }} resizeMode="contain" />
      <View style={[styles.sign, { marginTop: -size / 5 }]}>
        <Image source={farmPicture(PLANK)} style={styles.plank} resizeMode="stretch" />
        <Text style={styles.text} numberOfLines={1}>
          {text}
        </Text>
      </View>
    </>
  );
  if (!onPress) return <View style={[styles.button, style]}>{content}</View>;
  return (
    <Pressable
      role="button"
      aria-label={label && `${label} ${text}`}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
      onPress={() => onPress()}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  pressed: { transform: [{ scale: 0.92 }] },
  sign: { width: 80, height: 30, justifyContent: 'center' },
  plank: { position: 'absolute', width: '100%', height: '100%' },
  text: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: farmColors.ink },
});
