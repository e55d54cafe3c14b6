import { useEffect } from 'react';
import type { LiveComment } from '@/shell/api/app/room';
import { dispatch, store, WsActions } from '@/shell/store';
import { parseJson } from '@/widgets/data/records';
import { useStableCallbacks } from '@/widgets/hooks';
import { bindSocket, drop, giveUp, openSocket, sendOn } from '../../chat/socket';

const PING_AFTER = 30_000;
const CLOSE_AFTER_PING = 600_000;
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 15_000;

/** Viewers' comments reach the anchor on a chat socket; `relay` gets their texts as they came. */
export function useCommentRelay(relay: (text: string) => void) {
  const stable = useStableCallbacks({ relay });

  useEffect(() => {
    let socket: WebSocket | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let pause = FIRST_PAUSE;
    let ended = false;
    function after(ms: number, act: () => void) {
      clearTimeout(timer);
      if (!ended) timer = setTimeout(act, ms);
    }

    function open() {
      const opened = openSocket();
      // A chat that has opened above keeps the slice and its heartbeat, so the room has timers of its own.
      if (!socket || store.getState().ws.websocket === socket) dispatch(WsActions.updateWebsocket(opened));
      socket = opened;
      const rearm = () =>
        after(PING_AFTER, () => {
          sendOn(opened, 'ping');
          after(CLOSE_AFTER_PING, () => drop(opened));
        });
      bindSocket(opened, {
        onOpen: rearm,
        onFrame(frame) {
          pause = FIRST_PAUSE;
          rearm();
          if (frame?.type === 'LIVE' && parseJson<Partial<LiveComment>>(frame.data, {}).type === 'COMMENT')
            stable.relay(frame.data);
        },
        // No touch of the anchor's would open it again, and without it no viewer sees a comment.
        onClose() {
          after(pause, open);
          pause = Math.min(2 * pause, LONGEST_PAUSE);
        },
      });
    }

    open();
    return () => {
      ended = true;
      clearTimeout(timer);
      giveUp(socket!);
    };
  }, [stable]);
}
