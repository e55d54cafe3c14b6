import { useEffect, useState } from 'react';
import { useKeepAwake } from '@/platform/keepAwake';
import { createLiveEngine, type LiveEngine, type LiveEvents, type LiveRole } from '@/platform/live/engine';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { restoreUser } from '@/shell/session';
import { store } from '@/shell/store';
import { RtcRole } from '@/widgets/enums';
import { useStableCallbacks } from '@/widgets/hooks';

interface Listener {
  /** The engine is there: the time to join. */
  onReady(session: Session): void;
  onMessage: LiveEvents['message'];
}

const tokenRoles = { broadcaster: RtcRole.Role_Publisher, audience: RtcRole.Role_Subscriber };

export interface Session {
  engine: LiveEngine;
  /** Returns whether the request went out. It doesn't when the room has closed while the token was fetched. */
  join(): Promise<boolean>;
}

/** The live engine in a room's channel, for as long as the component lives. The screen stays awake meanwhile. */
export function useLiveRoom(roomId: Id, role: LiveRole, listener: Listener) {
  useKeepAwake();
  const { onReady, onMessage } = useStableCallbacks({ ...listener });
  const [session, setSession] = useState<Session>();
  const [joined, setJoined] = useState(false);
  const [remoteUids, setRemoteUids] = useState<number[]>([]);

  useEffect(() => {
    let open = true;
    const without = (uid: number) => (uids: number[]) => uids.filter((one) => one !== uid);
    const engine = createLiveEngine(role, {
      joined: () => setJoined(true),
      left() {
        setJoined(false);
        setRemoteUids([]);
      },
      userJoined: (uid) => setRemoteUids((uids) => [...without(uid)(uids), uid]),
      userOffline: (uid) => setRemoteUids(without(uid)),
      message: onMessage,
    });
    async function join() {
      const [token] = await Promise.all([api.getLiveToken({ roomId, role: tokenRoles[role] }), restoreUser()]);
      return open && !!token && engine.join(token, String(roomId), Number(store.getState().user.detail.id) || 0);
    }
    // oxlint-disable-next-line react/set-state-in-effect -- an engine takes the camera: it can't be made in a render
    setSession({ engine, join });
    onReady({ engine, join });
    return () => {
      open = false;
      engine.destroy();
    };
  }, [roomId, role, onReady, onMessage]);

  return { ...session, joined, remoteUids, reverseRemotes: () => setRemoteUids((uids) => [...uids].reverse()) };
}
