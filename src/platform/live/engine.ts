import {
  AudienceLatencyLevelType,
  ChannelProfileType,
  ClientRoleType,
  createAgoraRtcEngine,
  ErrorCodeType,
  type IRtcEngineEventHandler,
} from 'react-native-agora';
import { config } from '@/shell/config';

export type LiveRole = 'broadcaster' | 'audience';

export interface LiveEvents {
  joined(): void;
  left(): void;
  /** Only broadcasters are reported. */
  userJoined(uid: number): void;
  userOffline(uid: number): void;
  message(text: string, uid: number, streamId: number): void;
}

export interface LiveEngine {
  /** With `uid` 0 the engine chooses an id. Answers whether the request went out; `joined` tells of its success. */
  join(token: string, channel: string, uid: number): Promise<boolean>;
  leave(): void;
  /** Answers whether the other camera is on now. */
  switchCamera(): Promise<boolean>;
  /** To everybody else in the channel, in order. Outside the channel the text is dropped. */
  send(text: string): void;
  /** Frees camera and microphone; no event follows. */
  destroy(): void;
}

// Phones have no `TextDecoder` of their own.
const textOf = (bytes: Uint8Array) =>
  decodeURIComponent(Array.from(bytes, (byte) => `%${byte.toString(16).padStart(2, '0')}`).join(''));

/** A broadcaster's camera is on from here. The engine's calls answer a negative number when they fail. */
export function createLiveEngine(role: LiveRole, on: LiveEvents): LiveEngine {
  const engine = createAgoraRtcEngine();
  let streamId = -1;
  const handler: IRtcEngineEventHandler = {
    onJoinChannelSuccess: () => on.joined(),
    onLeaveChannel() {
      streamId = -1;
      on.left();
    },
    onUserJoined: (_, uid) => on.userJoined(uid),
    onUserOffline: (_, uid) => on.userOffline(uid),
    onStreamMessage(_, uid, stream, bytes) {
      try {
        on.message(textOf(bytes), uid, stream);
      } catch {
        console.warn('live engine: a message is no text');
      }
    },
    onStreamMessageError: (_, uid, _stream, code) => console.warn('live engine: lost a message of', uid, code),
    onError: (code) => console.warn('live engine:', code === ErrorCodeType.ErrTokenExpired ? 'token expired' : code),
  };

  engine.initialize({ appId: config.appId });
  engine.registerEventHandler(handler);
  engine.enableVideo();
  if (role === 'broadcaster') engine.startPreview();
  engine.setChannelProfile(ChannelProfileType.ChannelProfileLiveBroadcasting);
  if (role === 'broadcaster') engine.setClientRole(ClientRoleType.ClientRoleBroadcaster);
  else
    engine.setClientRole(ClientRoleType.ClientRoleAudience, {
      audienceLatencyLevel: AudienceLatencyLevelType.AudienceLatencyLevelLowLatency,
    });

  return {
    join: async (token, channel, uid) => engine.joinChannel(token, channel, uid, {}) >= 0,
    leave() {
      engine.leaveChannel();
      // Leaving ends the preview too.
      if (role === 'broadcaster') engine.startPreview();
    },
    switchCamera: async () => engine.switchCamera() >= 0,
    send(text) {
      // A user may open only a few streams in a channel, and they end with the stay.
      if (streamId < 0) streamId = engine.createDataStream({ syncWithAudio: true, ordered: true });
      const bytes = new TextEncoder().encode(text);
      if (streamId < 0 || engine.sendStreamMessage(streamId, bytes, bytes.length) < 0)
        console.warn('live engine: a message was not sent');
    },
    destroy() {
      engine.unregisterEventHandler(handler);
      engine.leaveChannel();
      engine.release();
    },
  };
}
