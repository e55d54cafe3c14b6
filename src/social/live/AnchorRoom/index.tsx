import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { LiveEngine } from '@/platform/live/engine';
import { LiveView } from '@/platform/live/LiveView';
import { askPermission } from '@/platform/permission';
import { request } from '@/platform/permissionRequest';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { showAlert } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useSubmit } from '@/widgets/hooks';
import { WithUser } from '../../parts/WithUser';
import { LightStatusBar } from '../LightStatusBar';
import { RemoteViews } from '../RemoteViews';
import { useLiveRoom, type Session } from '../useLiveRoom';
import { useCommentRelay } from './useCommentRelay';

/** The anchor's side of a live room: sends picture and sound, and hands the viewers' comments on to all of them. */
export const AnchorRoom = ({ route: { params } }: ScreenProps<'AnchorRoom'>) => (
  <>
    <WithUser>
      <Broadcast key={params.id} id={params.id} />
    </WithUser>
    <RoundBackButton />
  </>
);

async function askPermissions(engine: LiveEngine) {
  await Promise.all([
    askPermission('camera', { title: '请允许打开您的摄像头进行直播', message: '直播需要打开摄像头功能' }),
    askPermission('microphone', { title: '请允许打开您的麦克风进行直播', message: '直播需要打开麦克风功能' }),
  ]);
  engine.retryDevices();
  await request.location().catch(() => undefined);
}

function Broadcast({ id }: { id: Id }) {
  const { top, bottom } = useSafeAreaInsets();
  const [enter] = useSubmit(async ({ engine, join }: Session, record = false) => {
    void askPermissions(engine);
    if ((await join()) && record) api.startRecord({ cname: String(id), roomId: String(id) }).catch(() => undefined);
  });
  const { engine, join, joined, remoteUids, reverseRemotes } = useLiveRoom(id, 'broadcaster', {
    onReady: (first) => void enter(first, true),
    onMessage: (text, uid, streamId) =>
      showAlert(`Receive from uid:${uid}`, `StreamId ${streamId}:${text}`, [{ text: 'Ok' }]),
  });
  useCommentRelay((text) => engine?.send(text));

  const [front, setFront] = useState(true);
  const [switchCamera] = useSubmit(async () => {
    if (await engine?.switchCamera()) setFront(!front);
  });

  return (
    <View style={styles.page}>
      <LightStatusBar />
      {engine && <LiveView engine={engine} style={StyleSheet.absoluteFill} />}
      <RemoteViews engine={engine} uids={remoteUids} onPress={reverseRemotes} />
      <Button
        text={joined ? '离开直播间' : '加入直播间'}
        style={[styles.channel, { top: top + 56 }, !joined && styles.join]}
        onPress={() => (joined ? engine?.leave() : engine && join && enter({ engine, join }))}
      />
      <Button
        text={front ? '前置摄像头' : '后置摄像头'}
        style={[styles.camera, { bottom: bottom + 24 }]}
        onPress={() => switchCamera()}
      />
    </View>
  );
}

const Button = ({ text, style, onPress }: { text: string; style: StyleProp<ViewStyle>; onPress: () => void }) => (
  <PlainTouchable style={[styles.button, style]} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#141823' },
  button: {
    position: 'absolute',
    height: 44,
    paddingHorizontal: 24,
    borderRadius: 22,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  buttonText: { fontSize: 16, fontWeight: '500', color: colors.inverse },
  channel: { alignSelf: 'center' },
  join: { backgroundColor: palette.primaryText },
  camera: { right: 16 },
});
