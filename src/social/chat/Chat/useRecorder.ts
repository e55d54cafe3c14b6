import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { askPermission } from '@/platform/permission';
import { request } from '@/platform/permissionRequest';
import { startRecording, type Recording } from '@/platform/voice';
import { showAlert } from '@/shell/dialogs';
import { useStableCallbacks } from '@/widgets/hooks';

export interface VoiceRecording {
  audioPath: string;
  /** Its length in whole seconds. */
  currentTime: number;
}

export const RecordStatus = { DEFAULT: 0, START: 1, CANCEL: 2, SHORT: 3 } as const;
const { DEFAULT, START, CANCEL, SHORT } = RecordStatus;

const LONGEST = 60;
const HAND_OVER_AFTER = 500;
const why = { title: '我们可以访问您的麦克风和语音识别吗？', message: '我们需要访问权限，以便您可以发送语音消息' };

/** One press of the button. The microphone opens a moment after it, if at all. */
interface Take {
  recording?: Promise<Recording | undefined>;
  startedAt?: number;
  limit?: ReturnType<typeof setTimeout>;
}

/** What the hold button does, whatever finger or mouse drives it. */
export function useRecorder(send: (recording: VoiceRecording) => unknown) {
  const [status, setStatus] = useState<number>(DEFAULT);
  const allowed = useRef(Promise.resolve(false));
  const current = useRef<Take>(undefined);

  useEffect(() => void (allowed.current = askPermission('microphone', why)), []);
  useEffect(() => {
    if (status !== SHORT) return;
    const timer = setTimeout(setStatus, 1000, DEFAULT);
    return () => clearTimeout(timer);
  }, [status]);

  function finish(cancelled: boolean, seconds?: number) {
    const take = current.current;
    if (!take) return;
    current.current = undefined;
    clearTimeout(take.limit);
    const file = take.recording?.then((recording) => recording?.stop()).catch(() => undefined);
    if (cancelled) return;
    const currentTime = seconds ?? (take.startedAt ? Math.floor((Date.now() - take.startedAt) / 1000) : 0);
    if (currentTime < 1) return setStatus(SHORT);
    // Without a file the upload fails, and says so.
    setTimeout(async () => send({ audioPath: (await file) ?? '', currentTime }), HAND_OVER_AFTER);
  }

  async function record(take: Take) {
    // It may have been allowed in the settings since.
    if (!(await allowed.current)) allowed.current = request.microphone().catch(() => false);
    if (!(await allowed.current)) return void showAlert('请允许使用麦克风');
    if (current.current !== take) return undefined;
    const recording = await startRecording().catch(() => undefined);
    if (!recording || current.current !== take) return recording;
    take.startedAt = Date.now();
    take.limit = setTimeout(() => {
      finish(false, LONGEST);
      showAlert('语音消息过长');
    }, LONGEST * 1000);
    return recording;
  }

  const actions = useStableCallbacks({
    press() {
      setStatus(START);
      if (current.current) return;
      const take: Take = (current.current = {});
      take.recording = record(take);
    },
    /** Whether the finger is so far up that the overlay warns. */
    slide: (away: boolean) => setStatus((now) => (now === START || now === CANCEL ? (away ? CANCEL : START) : now)),
    release(cancelled: boolean) {
      setStatus(DEFAULT);
      finish(cancelled);
    },
  });
  useFocusEffect(useCallback(() => () => actions.release(true), [actions]));
  return { status, ...actions };
}
