import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoRecorder, type Recorder } from '@/platform/VideoRecorder';
import { colors } from '@/shell/colors';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useSubmit } from '@/widgets/hooks';
import { LightStatusBar } from '../live/LightStatusBar';

const MAX_FILE_SIZE = 100 * 1024 * 1024;

/** Records one video and hands its file to the previous screen. Leaving meanwhile drops the recording. */
export function VideoUpload({ route, navigation }: ScreenProps<'VideoUpload'>) {
  const recorder = useRef<Recorder>(null);
  const [isFlashOn, setFlashOn] = useState(false);
  const [isRecording, setRecording] = useState(false);
  const focused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  // A double tap would start and stop, and hand back a film of one picture.
  useTapShield(isRecording);

  const [record] = useSubmit(async () => {
    setRecording(true);
    const videoUrl = await recorder.current?.record(MAX_FILE_SIZE);
    if (!navigation.isFocused()) return setRecording(false);
    if (!videoUrl) return showToast({ title: '无法录制，请检查相机权限', icon: 'fail' });
    navigation.goBack();
    route.params.returnData?.({ videoUrl });
  });
  function stop() {
    setRecording(false);
    recorder.current?.stop();
  }

  return (
    <View style={styles.page}>
      {focused && <VideoRecorder ref={recorder} flash={isFlashOn} />}
      <LightStatusBar />
      <RoundBackButton />
      <View style={[styles.controls, { marginBottom: bottom + 40 }]}>
        <PlainTouchable style={[styles.control, styles.flash]} onPress={() => setFlashOn(!isFlashOn)}>
          <Text style={{ fontSize: 30, color: isFlashOn ? colors.inverse : '#000' }}>
            {isFlashOn ? '关闭闪光灯' : '打开闪光灯'}
          </Text>
        </PlainTouchable>
        <PlainTouchable style={styles.control} onPress={isRecording ? stop : record}>
          <View style={[styles.light, isRecording && styles.square]} />
          <Text style={styles.caption}>{isRecording ? ' 停止 ' : ' 摄像 '}</Text>
        </PlainTouchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: colors.mediaGround },
  controls: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 56,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: colors.surface,
  },
  // Both colours of its text can be read on it, whatever the camera sees.
  flash: { backgroundColor: 'rgba(160, 160, 160, 0.8)' },
  light: { width: 14, height: 14, borderRadius: 7, backgroundColor: '#FF2A41' },
  square: { borderRadius: 2 },
  caption: { fontSize: 14 },
});
