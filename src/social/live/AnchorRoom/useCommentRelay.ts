import { useEffect } from 'react';
import type { LiveComment } from '@/shell/api/app/room';
import { dispatch, WsActions } from '@/shell/store';
import { parseJson } from '@/widgets/data/records';
import { useSteady } from '@/widgets/hooks';
import { bindSocket, giveUp, openSocket, sendOn } from '../../chat/socket';

const PING_AFTER = 30_000;
const CLOSE_AFTER_PING = 600_000;

/** Viewers' comments reach the anchor on a chat socket; `relay` gets their texts as they came. */
export function useCommentRelay(relay: (text: string) => void) {
  const steady = useSteady({ relay });

  useEffect(() => {
    const socket = openSocket();
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Not the heartbeat of the store: a chat that opens above takes that one for its own socket.
    function rearm() {
      clearTimeout(timer);
      timer = setTimeout(() => {
        sendOn(socket, 'ping');
        timer = setTimeout(() => socket.close(), CLOSE_AFTER_PING);
      }, PING_AFTER);
    }
    dispatch(WsActions.updateWebsocket(socket));
    bindSocket(socket, {
      onOpen: rearm,
      onFrame(frame) {
        rearm();
        if (frame?.type === 'LIVE' && parseJson<Partial<LiveComment>>(frame.data, {}).type === 'COMMENT')
          steady.relay(frame.data);
      },
    });
    return () => {
      clearTimeout(timer);
      giveUp(socket);
    };
  }, [steady]);
}
