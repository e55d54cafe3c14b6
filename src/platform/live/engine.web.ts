import { openCamera } from './camera.web';
import { enterChannel } from './channel.web';
import type { LiveEngine, LiveEvents, LiveRole } from './engine';

export interface BrowserEngine extends LiveEngine {
  /** Of a broadcaster in the channel; without `uid`, the local stream. */
  streamOf(uid?: number): MediaStream | undefined;
}

/** WebRTC from page to page, in place of the vendor's network. */
export function createLiveEngine(role: LiveRole, events: LiveEvents): BrowserEngine {
  const camera = role === 'broadcaster' ? openCamera() : undefined;
  const streams = new Map<number, MediaStream>();
  let stay: ReturnType<typeof enterChannel> | undefined;
  let destroyed = false;

  function streamOf(uid: number) {
    if (!streams.has(uid)) streams.set(uid, new MediaStream());
    return streams.get(uid)!;
  }
  const on: LiveEvents = {
    ...events,
    userOffline(uid) {
      // The same stream serves when they come back: its view may never have left the page.
      for (const track of streams.get(uid)?.getTracks() ?? []) streamOf(uid).removeTrack(track);
      events.userOffline(uid);
    },
    left() {
      stay = undefined;
      streams.clear();
      if (!destroyed) events.left();
    },
  };

  return {
    streamOf: (uid) => (uid ? streamOf(uid) : camera?.stream),
    async join(token, channel, uid) {
      await camera?.fill();
      if (destroyed || stay) return false;
      stay = enterChannel({ query: { token, channel, uid: String(uid) }, own: camera?.stream, streamOf, on });
      return true;
    },
    leave: () => stay?.leave(),
    // A browser's request for a device waits for the user's answer by itself.
    retryDevices() {},
    async switchCamera() {
      const picture = await camera?.turn();
      if (picture) stay?.showInstead(picture);
      return !!picture;
    },
    send: (text) => stay?.send(text),
    destroy() {
      destroyed = true;
      stay?.leave();
      camera?.close();
    },
  };
}
