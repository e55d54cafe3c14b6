import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { AuthFormStyles } from '../styles/AuthFormStyles';

/** Keeps its place while there is no picture, so that a tap can ask for one. */
export function CaptchaPicture({ image, onPress }: { image: string | undefined; onPress?: () => void }) {
  return (
    <PlainTouchable
      style={styles.touch}
      aria-label={onPress ? '图形验证码，点击刷新' : '图形验证码'}
      disabled={!onPress}
      onPress={onPress}
    >
      <View style={[AuthFormStyles.code, styles.place]}>
        {image ? (
          <Image source={{ uri: image }} resizeMode="stretch" style={AuthFormStyles.code} />
        ) : (
          <Text style={AuthFormStyles.getCode}>点击加载</Text>
        )}
      </View>
    </PlainTouchable>
  );
}

interface CodeLinkProps {
  sms: { left: number | null; request: () => void };
  unit: string;
  color?: string;
}

export function CodeLink({ sms, unit, color }: CodeLinkProps) {
  return (
    <PlainTouchable style={styles.touch} disabled={sms.left !== null} onPress={sms.request}>
      <Text style={[AuthFormStyles.getCode, color !== undefined && { color }]}>
        {sms.left === null ? '获取验证码' : sms.left + unit}
      </Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { minHeight: 40, marginLeft: 12, justifyContent: 'center' },
  place: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: palette.bgColor,
  },
});
