import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { createSound, type Sound } from '@/platform/sound';
import type { ChatMessage } from '@/shell/api/chat';
import { useStableCallbacks } from '@/widgets/hooks';

/** Plays one voice message at a time. */
export function useVoicePlayer() {
  const [playingId, setPlayingId] = useState<number>();
  const player = useRef<Sound>(undefined);

  const stop = useCallback(() => {
    player.current?.release();
    player.current = undefined;
    setPlayingId(undefined);
  }, []);
  useFocusEffect(useCallback(() => stop, [stop]));

  async function play(url: string, again: boolean) {
    const sound = (player.current = createSound(url));
    sound.onEnd = stop;
    // Before it has loaded: some browsers allow sound only within the tap.
    sound.play();
    if ((await sound.ready) || player.current !== sound) return;
    stop();
    if (again) await play(url, false);
  }

  const { toggle } = useStableCallbacks({
    toggle({ id, content }: ChatMessage) {
      stop();
      if (id === playingId) return;
      setPlayingId(id);
      void play(content, true);
    },
  });
  return { playingId, toggle };
}
