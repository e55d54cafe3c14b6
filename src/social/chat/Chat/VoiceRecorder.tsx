import { useRef } from 'react';
import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import attention from '@/asset/img/chat/voice/attention.png';
import recall from '@/asset/img/chat/voice/recall.png';
import speak from '@/asset/img/chat/voice/speak.png';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { Overlay } from '@/shell/overlay';
import { Text } from '@/shell/text';
import { useAppearance } from '@/widgets/hooks/useAppearance';
import { BouncingDots } from '@/widgets/loading/BouncingDots';
import { RecordStatus, useRecorder, type VoiceRecording } from './useRecorder';

const WARNS_ABOVE = 100;

const hints = [
  undefined,
  { text: '手指上滑，取消发送', picture: speak },
  { text: '松开手指，取消发送', picture: recall },
  { text: '说话时间太短', picture: attention },
];

/** Hold to talk, slide up to cancel, let go to send. */
export function VoiceRecorder({ SendVoice }: { SendVoice: (recording: VoiceRecording) => unknown }) {
  const { status, press, slide, release } = useRecorder(SendVoice);
  const top = useRef(0);
  const held = status === RecordStatus.START || status === RecordStatus.CANCEL;
  return (
    <View
      role="button"
      style={[styles.button, held && styles.held]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        top.current = nativeEvent.pageY - nativeEvent.locationY;
        press();
      }}
      onResponderMove={({ nativeEvent }) => slide(nativeEvent.pageY < top.current - WARNS_ABOVE)}
      onResponderRelease={({ nativeEvent }) => release(nativeEvent.pageY < top.current)}
      onResponderTerminate={() => release(true)}
    >
      <Text style={styles.label}>{status === RecordStatus.DEFAULT ? '按住 说话' : '松开 结束'}</Text>
      {status !== RecordStatus.DEFAULT && (
        <Overlay>
          <Hint status={status} />
        </Overlay>
      )}
    </View>
  );
}

function Hint({ status }: { status: number }) {
  const { phase } = useAppearance(true, { duration: 150, useNativeDriver: Platform.OS !== 'web' });
  const { text, picture } = hints[status]!;
  return (
    <Animated.View style={[styles.hint, { opacity: phase }]}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.dots}>{status === RecordStatus.START && <BouncingDots color={colors.inverse} />}</View>
      <Text style={[styles.words, status === RecordStatus.CANCEL && styles.warning]}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    // Else a browser takes the sliding finger for scrolling, and the resting one for selecting.
    ...Platform.select({ web: { touchAction: 'none', userSelect: 'none' } as ViewStyle }),
  },
  held: { backgroundColor: 'gainsboro' },
  label: { fontSize: 16, fontWeight: '500', pointerEvents: 'none' },
  hint: {
    position: 'absolute',
    top: '50%',
    marginTop: -175,
    alignSelf: 'center',
    width: 150,
    height: 150,
    paddingTop: 20,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    pointerEvents: 'none',
  },
  picture: { width: 60, height: 60 },
  dots: { height: 34 },
  words: { paddingHorizontal: 8, borderRadius: 6, overflow: 'hidden', lineHeight: 24, color: colors.inverse },
  warning: { backgroundColor: '#C9353F' },
});
