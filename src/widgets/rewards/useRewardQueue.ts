import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { api } from '@/shell/api';
import type { RewardQueueEntry } from '@/shell/api/app/user';
import { useStore } from '@/shell/store';
import { useLoad, useStableCallbacks, useSubmit } from '../hooks';
import { createClipPlayer } from './clipPlayer';

const none: RewardQueueEntry[] = [];

async function loadQueue() {
  const reply = await api.getRewardQueue();
  const entries = Array.isArray(reply) ? reply.filter((entry) => entry?.userType === 0) : none;
  const setting = entries.findLast(({ isVoiceOn }) => isVoiceOn === 0 || isVoiceOn === 1);
  return { entries, voiceOn: setting?.isVoiceOn === 1 };
}

/**
 * The latest subsidies and their voice, which is silent while the screen isn't in front. In the mall they are only
 * decoration: it loads them once, stays silent after it was left, and its switch serves guests and needs no success.
 */
export function useRewardQueue(inMall: boolean) {
  // The voice setting is the user's own, and the mall's tab outlives a sign-in.
  const userId = useStore(({ user }) => user.detail.id);
  const queue = useLoad(loadQueue, [userId], { onFocus: !inMall });
  /** The switch while there is no queue. */
  const [earlyVoice, setEarlyVoice] = useState(false);
  const { entries = none, voiceOn = earlyVoice } = queue.value ?? {};
  const [player] = useState(createClipPlayer);
  const [interrupted, setInterrupted] = useState(false);
  const sounding = useIsFocused() && voiceOn && !interrupted;

  useEffect(() => player.setClips(entries.map(({ audioUrl }) => audioUrl)), [player, entries]);
  useEffect(() => (sounding ? player.play() : player.pause()), [player, sounding]);
  useEffect(() => player.release, [player]);
  useFocusEffect(useCallback(() => () => (inMall ? setInterrupted(true) : player.rewind()), [inMall, player]));

  const { turn } = useStableCallbacks({
    turn(on: boolean) {
      if (queue.value) queue.set({ entries, voiceOn: on });
      else setEarlyVoice(on);
      setInterrupted(false);
      player.wake();
    },
  });
  const [toggleVoice] = useSubmit(async () => {
    if (!inMall) await api.editVoiceSet();
    // The client has already shown the failure.
    else if (userId) await api.editVoiceSet().catch(() => undefined);
    turn(!voiceOn);
  });

  return { ...queue, entries, voiceOn, toggleVoice };
}
