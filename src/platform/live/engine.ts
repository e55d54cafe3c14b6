import type { IRtcEngineEventHandler } from 'react-native-agora';
import { config } from '@/shell/config';

/** The vendor's client is large: it starts with the first live room, not with the chat or a home page. */
export const loadAgora = (): typeof import('react-native-agora') => require('react-native-agora');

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
  /** With `uid` 0 the engine chooses an id. Returns whether the request went out; `joined` reports success. */
  join(token: string, channel: string, uid: number): Promise<boolean>;
  leave(): void;
  /** After the user has allowed camera or microphone: opens the devices that were refused before. */
  retryDevices(): void;
  /** Returns whether the other camera is on now. */
  switchCamera(): Promise<boolean>;
  /** To everybody else in the channel, in order. Outside the channel the text is dropped. */
  send(text: string): void;
  /** Frees camera and microphone; no event follows. */
  destroy(): void;
}

/** A broadcaster's camera is on from here. The engine's calls return a negative number when they fail. */
export function createLiveEngine(role: LiveRole, on: LiveEvents): LiveEngine {
  const { AudienceLatencyLevelType, ChannelProfileType, ClientRoleType, createAgoraRtcEngine, ErrorCodeType } =
    loadAgora();
  const engine = createAgoraRtcEngine();
  let streamId = -1;
  let refused = false;
  const handler: IRtcEngineEventHandler = {
    onJoinChannelSuccess: () => on.joined(),
    onLeaveChannel() {
      streamId = -1;
      on.left();
    },
    onUserJoined: (_, uid) => on.userJoined(uid),
    onUserOffline: (_, uid) => on.userOffline(uid),
    onStreamMessage: (_, uid, stream, bytes) => on.message(new TextDecoder().decode(bytes), uid, stream),
    onPermissionError: () => void (refused = true),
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
    leave: () => void engine.leaveChannel(),
    retryDevices() {
      if (!refused) return;
      refused = false;
      for (const enabled of [false, true]) {
        engine.enableLocalVideo(enabled);
        engine.enableLocalAudio(enabled);
      }
      engine.startPreview();
      engine.updateChannelMediaOptions({ publishCameraTrack: true, publishMicrophoneTrack: true });
    },
    switchCamera: async () => engine.switchCamera() >= 0,
    send(text) {
      // A user may open only a few streams in a channel, and they end on leaving it.
      if (streamId < 0) streamId = engine.createDataStream({ syncWithAudio: true, ordered: true });
      const bytes = new TextEncoder().encode(text);
      if (streamId < 0 || engine.sendStreamMessage(streamId, bytes, bytes.length) < 0)
        console.warn('live engine: a message was not sent');
    },
    destroy() {
      refused = false;
      engine.unregisterEventHandler(handler);
      engine.leaveChannel();
      // There is only one engine: the next room may start it at once, so this waits until it has ended.
      engine.release(true);
    },
  };
}
