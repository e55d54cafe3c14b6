import { config } from '@/shell/config';
import type { LiveEvents } from './engine';
import type { Signal } from './signals';

interface Stay {
  query: { token: string; channel: string; uid: string };
  /** What a broadcaster sends. */
  own?: MediaStream;
  /** Where another member's picture and sound go. */
  streamOf(uid: number): MediaStream;
  on: LiveEvents;
}

const STREAM_ID = 1;

/** One session in a channel: a socket to the sandbox, and a peer connection to each member who sends or receives. */
export function enterChannel({ query, own, streamOf, on }: Stay) {
  const socket = new WebSocket(`${config.url.replace(/^http/, 'ws')}/live?${new URLSearchParams(query)}`);
  const peers = new Map<number, RTCPeerConnection>();
  let over = false;
  const send = (signal: Signal) => void (socket.readyState === 1 && socket.send(JSON.stringify(signal)));

  function peer(to: number) {
    const known = peers.get(to);
    if (known) return known;
    const made = new RTCPeerConnection();
    made.onicecandidate = ({ candidate }) => candidate && send({ to, candidate });
    made.ontrack = ({ track }) => streamOf(to).addTrack(track);
    for (const track of own?.getTracks() ?? []) made.addTrack(track);
    peers.set(to, made);
    return made;
  }
  async function describe(to: number) {
    const line = peer(to);
    await line.setLocalDescription();
    send({ to, description: line.localDescription! });
  }
  function call(to: number) {
    for (const kind of ['video', 'audio'])
      if (!own?.getTracks().some((track) => track.kind === kind))
        peer(to).addTransceiver(kind, { direction: 'recvonly' });
    return describe(to);
  }

  async function receive({ uid = 0, connect, broadcasts, gone, description, candidate, streamId = 0, text }: Signal) {
    if (over) return;
    if (connect) {
      on.joined();
      await Promise.all(connect.map(call));
    }
    if (broadcasts) on.userJoined(uid);
    if (gone) {
      peers.get(uid)?.close();
      peers.delete(uid);
      on.userOffline(uid);
    }
    if (text !== undefined) on.message(text, uid, streamId);
    if (description) await peer(uid).setRemoteDescription(description);
    if (description?.type === 'offer') await describe(uid);
    if (candidate) await peers.get(uid)?.addIceCandidate(candidate);
  }
  // One after another: a candidate must not overtake its description.
  let last = Promise.resolve();
  socket.onmessage = ({ data }) => {
    last = last.then(() => receive(JSON.parse(data))).catch((error) => console.warn('live engine:', error));
  };

  function leave() {
    if (over) return;
    over = true;
    socket.close();
    for (const line of peers.values()) line.close();
    on.left();
  }
  socket.onclose = leave;

  return {
    leave,
    send: (text: string) => send({ streamId: STREAM_ID, text }),
    showInstead(picture: MediaStreamTrack) {
      for (const sender of [...peers.values()].flatMap((line) => line.getSenders()))
        if (sender.track?.kind === 'video') sender.replaceTrack(picture).catch(() => undefined);
    },
  };
}
