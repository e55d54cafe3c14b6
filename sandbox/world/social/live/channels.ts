import { randomUUID } from 'node:crypto';
import type { Signal } from '@/platform/live/signals';
import { parseJson } from '@/widgets/data/records';
import type { Peer, SocketService } from '../../../socketService';
import { newId, lazyState } from '../../../state';
import { roomOf } from './rooms';

// The live engine of browsers. Pictures and sound go from page to page; this only brings the pages together.

interface Pass {
  channel: string;
  broadcaster: boolean;
}
interface Member extends Pass {
  uid: number;
  peer: Peer;
}

const live = lazyState(() => ({ passes: new Map<string, Pass>(), members: new Set<Member>() }));

export function liveToken(roomId: number, broadcaster: boolean): string {
  const token = randomUUID();
  live().passes.set(token, { channel: String(roomId), broadcaster });
  return token;
}

const tell = (members: Member[], signal: Signal) => members.forEach(({ peer }) => peer.send(JSON.stringify(signal)));

export const channelService: SocketService = ({ token = '', channel, uid }) => {
  const { passes, members } = live();
  const pass = passes.get(token);
  if (!pass || pass.channel !== channel) return undefined;

  return (peer) => {
    const room = roomOf(channel);
    const me: Member = { ...pass, uid: Number(uid) || newId(), peer };
    const others = () => [...members].filter((one) => one !== me && one.channel === channel);
    function leave(member: Member) {
      if (!members.delete(member)) return;
      tell(others(), { uid: member.uid, gone: true });
      if (member.broadcaster) room.offAir = !others().some((one) => one.broadcaster);
    }

    // A second page of the same user takes the first one's place.
    for (const twin of others().filter((one) => one.uid === me.uid)) {
      leave(twin);
      twin.peer.close();
    }
    members.add(me);
    if (me.broadcaster) room.offAir = false;
    const broadcasters = others().filter((one) => one.broadcaster);
    tell([me], { connect: (me.broadcaster ? others() : broadcasters).map((one) => one.uid) });
    for (const one of broadcasters) tell([me], { uid: one.uid, broadcasts: true });
    if (me.broadcaster) tell(others(), { uid: me.uid, broadcasts: true });

    return {
      message(sent) {
        if (!members.has(me)) return;
        const { to, description, candidate, streamId, text } = parseJson<Signal>(sent, {});
        const meant = others().filter((one) => one.uid === to);
        tell(meant, { uid: me.uid, description, candidate });
        if (text !== undefined && me.broadcaster) tell(others(), { uid: me.uid, streamId, text });
      },
      closed: () => leave(me),
    };
  };
};

export const channelHandles = {
  /** The ids of those in a room's channel. */
  inChannel: (roomId: number) =>
    [...live().members].filter(({ channel }) => channel === String(roomId)).map(({ uid }) => uid),
};
