import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import frame from '@/asset/img/app/icon-scan-rect.png';
import { CodeScanner } from '@/platform/CodeScanner';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { showAlert } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { RoundBackButton } from '../buttons/RoundBackButton';
import { readCode } from '../data';

const FRAME = 200;

/** Reads one QR code: for the screen that asked for it, or else to open what the code is made for. */
export function Camera({ route }: ScreenProps<'Camera'>) {
  const { type, returnData } = route.params;
  const { height } = useWindowDimensions();
  const [line] = useState(() => new Animated.Value(0));
  // Not state: the camera reports the same code several times before the next render.
  const accepting = useRef(true);

  const sweep = () => {
    line.setValue(0);
    const motion = { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(line, motion).start(({ finished }) => finished && accepting.current && sweep());
  };
  const start = useEffectEvent(sweep);
  useEffect(() => {
    start();
    return () => line.stopAnimation();
  }, [line]);

  const acceptAgain = () => {
    accepting.current = true;
    sweep();
  };
  const take = (text: string) => {
    if (!accepting.current) return;
    accepting.current = false;
    if (type === 'memberList') {
      NavigationService.goBack();
      returnData?.(text);
      return;
    }
    const code = readCode(text);
    if (!code)
      return showAlert('提示', '扫描失败，请将手机对准二维码重新尝试', [{ text: '确定', onPress: acceptAgain }]);
    if (code.kind === 'boss') {
      NavigationService.replace('SelectProductApply', { type: code.type, inviteCode: code.inviteCode });
    } else NavigationService.replace('EmptyPage', { result: text });
  };

  const top = (height - (Platform.OS === 'ios' ? 264 : 244)) / 3;
  return (
    <View style={styles.page}>
      <CodeScanner onRead={take} />
      <View style={[styles.shade, { height: top }]} />
      <View style={styles.middle}>
        <View style={[styles.shade, styles.fill]} />
        <View style={styles.frame}>
          <Image source={frame} style={styles.frame} />
          <Animated.View style={[styles.line, { transform: [{ translateY: Animated.multiply(line, FRAME) }] }]} />
        </View>
        <View style={[styles.shade, styles.fill]} />
      </View>
      <View style={[styles.shade, styles.fill]}>
        <Text style={styles.hint}>将二维码放入框内，即可自动扫描</Text>
      </View>
      <RoundBackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.mediaGround },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  fill: { flex: 1 },
  middle: { flexDirection: 'row', height: FRAME },
  frame: { width: FRAME, height: FRAME },
  line: { position: 'absolute', top: 0, width: FRAME, height: 2, backgroundColor: '#00c050' },
  hint: { marginTop: 20, textAlign: 'center', fontSize: 18, fontWeight: 'bold', color: colors.inverse },
});
