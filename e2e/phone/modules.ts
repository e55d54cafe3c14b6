// Stands in for the native modules. Everything above them is the packages' own JavaScript.
import { app } from '../../sandbox/app';
import { SandboxSocket } from '../../test/socket';
import { SAFE_AREA, SCREEN } from './views';

export type System = 'android' | 'ios';

export interface Device {
  system: System;
  address: string;
  /** What the two stores of the phone hold. */
  plain: Map<string, string>;
  secret: Map<string, string>;
  /** Calls of native functions that only have to be heard, oldest first. */
  calls: [name: string, ...args: any[]][];
  later(work: () => void, ms?: number): void;
  /** Sends one of React Native's device events. */
  emit(name: string, event: object): void;
  /** The phone is not at rest until this has ended. */
  busy<Value>(work: Promise<Value>): Promise<Value>;
}

/** Functions that aren't named here only note their call. */
export const noting = <Known extends object>({ calls }: Pick<Device, 'calls'>, module: string, known: Known) =>
  new Proxy(known, {
    get: (target, name) =>
      name in target || typeof name !== 'string' || name === 'then' || name.startsWith('__')
        ? Reflect.get(target, name)
        : (...args: unknown[]) => {
            calls.push([`${module}.${name}`, ...args]);
            return name.endsWith('Async') ? Promise.resolve() : undefined;
          },
  });

const constants = (values: object) => ({ getConstants: () => values });
type Answer = (...values: unknown[]) => void;

export function reactNativeModules(device: Device) {
  const { plain, later, emit } = device;
  const window = { ...SCREEN, scale: 3, fontScale: 1 };
  const sockets = new Map<number, SandboxSocket>();
  const animations = new Map<number, Answer>();
  const endAnimation = (id: number, result: object) => {
    const end = animations.get(id);
    animations.delete(id);
    end?.(result);
  };
  const animated = {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(id: number, _node: number, { toValue, frames, iterations }: any, end: Answer) {
      animations.set(id, end);
      if (iterations !== -1)
        later(() => endAnimation(id, { finished: true, value: toValue }), frames?.length * 16 || 300);
    },
    stopAnimation: (id: number) => later(() => endAnimation(id, { finished: false })),
  };
  const links = { getInitialURL: async () => device.address, canOpenURL: async () => true };
  const registration = (done: Answer) => later(() => done({ registerID: 'phone' }));
  return {
    PlatformConstants: constants({
      isTesting: true,
      isDisableAnimations: false,
      reactNativeVersion: { major: 0, minor: 85, patch: 3 },
      Version: 35,
      osVersion: '18.0',
      interfaceIdiom: 'phone',
    }),
    SourceCode: constants({ scriptURL: 'http://localhost:8081/index.bundle' }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
    StatusBarManager: constants({ HEIGHT: SAFE_AREA.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    AppState: constants({ initialAppState: 'active' }),
    I18nManager: constants({ isRTL: false }),
    SettingsManager: constants({ settings: {} }),
    BlobModule: constants({}),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    IntentAndroid: links,
    LinkingManager: links,
    ImageLoader: { getSize: async () => (device.system === 'ios' ? [750, 750] : { width: 750, height: 750 }) },
    ShareModule: { share: async () => ({}) },
    RNCAsyncStorage: {
      multiGet: (keys: string[], done: Answer) =>
        later(() =>
          done(
            null,
            keys.map((key) => [key, plain.get(key) ?? null]),
          ),
        ),
      multiSet: (pairs: [string, string][], done: Answer) => (pairs.forEach((pair) => plain.set(...pair)), later(done)),
      multiRemove: (keys: string[], done: Answer) => (keys.forEach((key) => plain.delete(key)), later(done)),
    },
    WebSocketModule: {
      connect(address: string, _protocols: unknown, _options: unknown, id: number) {
        // A development bundle also calls its bundler.
        if (address.includes(':8081')) return;
        const socket = new SandboxSocket(address);
        sockets.set(id, socket);
        socket.onopen = () => later(() => emit('websocketOpen', { id }));
        socket.onmessage = ({ data }) => later(() => emit('websocketMessage', { id, type: 'text', data }));
        socket.onclose = (end) => later(() => emit('websocketClosed', { id, ...end }));
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    },
    PermissionsAndroid: { requestPermission: async (name: string) => void device.calls.push([name]) },
    RNViewShot: { captureRef: async () => `${device.system === 'ios' ? '' : 'file://'}/cache/view.png` },
    JPushModule: { getRegistrationID: registration, getRegisterId: registration },
    AgoraRtcNg: {
      callApi(call: { funcName: string; params: string }) {
        device.calls.push([call.funcName, JSON.parse(call.params)]);
        return '{"result":0}';
      },
    },
    ...Object.fromEntries(
      `AccessibilityInfo AccessibilityManager ActionSheetManager Appearance DeviceEventManager DevSettings
      ExceptionsManager KeyboardObserver LogBox NativeIdleCallbacksCxx NativeReactNativeFeatureFlagsCxx Networking RNCWebViewModule
      RNGestureHandlerModule RNSModule RNSVGRenderableModule SoundManager Vibration`
        .split(/\s+/)
        .map((name) => [name, {}]),
    ),
  };
}

class EventEmitter {
  #listeners = new Set<{ name: string; listener: Answer }>();
  addListener(name: string, listener: Answer) {
    const entry = { name, listener };
    this.#listeners.add(entry);
    return { remove: () => this.#listeners.delete(entry) };
  }
  removeListener() {}
  removeAllListeners() {}
  emit(name: string, event?: object) {
    for (const entry of this.#listeners) if (entry.name === name) entry.listener(event);
  }
}

/** What Expo's runtime puts into the global `expo`. */
export function expoRuntime(device: Device) {
  const { secret, later, busy } = device;
  const cookies = new Map<string, string>();

  class SharedObject extends EventEmitter {
    #released = false;
    release() {
      this.#released = true;
    }
    protected use() {
      if (this.#released) throw new Error('Cannot use shared object that was already released');
    }
  }

  class NativeResponse extends SharedObject {
    reply!: Response;
    get status() {
      return this.reply.status;
    }
    get _rawHeaders() {
      return [...this.reply.headers];
    }
    text() {
      return busy(this.reply.text());
    }
  }
  class NativeRequest {
    constructor(private response: NativeResponse) {}
    async start(url: string, { method, headers, credentials }: any, body: Uint8Array<ArrayBuffer> | null) {
      const request = new Request(url, { method, headers, body: body && Buffer.from(body) });
      if (credentials === 'include') request.headers.set('Cookie', [...cookies.values()].join('; '));
      this.response.reply = await busy(Promise.resolve(app.fetch(request)));
      for (const line of this.response.reply.headers.getSetCookie())
        if (credentials === 'include') cookies.set(line.split('=')[0]!, line.split(';')[0]!);
    }
  }

  const player = (loaded: string, event: object) =>
    class extends SharedObject {
      constructor() {
        super();
        later(() => this.emit(loaded, event));
      }
      play = () => (this.use(), void device.calls.push(['player.play']));
      pause = this.use;
      seekTo = this.use;
      remove = this.use;
    };
  class AudioRecorder extends SharedObject {
    uri = 'file:///documents/voice.aac';
    async prepareToRecordAsync() {}
    record = this.use;
    stop = async () => this.use();
  }
  class FileSystemFile {
    constructor(readonly uri: string) {}
    validatePath() {}
    delete() {}
    bytes = async () => new TextEncoder().encode(this.uri);
  }

  const granted = async () => ({ status: 'granted', granted: true });
  const picked = { uri: 'file:///cache/photo.jpg', fileName: 'photo.jpg', width: 750, height: 750 };
  const pick = async () => ({ canceled: false, assets: [picked] });
  const wechat = new EventEmitter();
  const answering =
    (name: string, then?: () => void) =>
    ({ id, ...request }: { id: string }) => {
      device.calls.push([`ExpoNativeWechat.${name}`, request]);
      later(() => (wechat.emit('ResponseData', { id, success: true }), then?.()));
    };

  const modules = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secret.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secret.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secret.delete(key),
    },
    ExpoNativeWechat: {
      __expo_module_name__: 'ExpoNativeWechat',
      addListener: wechat.addListener.bind(wechat),
      ...constants({}),
      ...Object.fromEntries(
        ['registerApp', 'isWechatInstalled', 'shareImage', 'shareWebpage', 'shareMiniProgram'].map((name) => [
          name,
          answering(name),
        ]),
      ),
      requestPayment: answering('requestPayment', () =>
        wechat.emit('ResponseFromNotification', { type: 'PayResp', errorCode: 0 }),
      ),
    },
    ExpoVideo: {
      VideoPlayer: player('sourceLoad', { duration: 8, availableVideoTracks: [{ size: { width: 360, height: 640 } }] }),
    },
    ExpoAudio: {
      AudioPlayer: player('playbackStatusUpdate', { isLoaded: true }),
      AudioRecorder,
      requestRecordingPermissionsAsync: granted,
    },
    ExpoCamera: {
      getCameraPermissionsAsync: granted,
      requestCameraPermissionsAsync: granted,
      requestMicrophonePermissionsAsync: granted,
      ViewPrototypes: { ExpoCamera: { record: async () => picked, stopRecording() {} } },
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: granted,
      getLastKnownPositionAsync: async () => ({ coords: { latitude: 30.256, longitude: 120.1595 } }),
    },
    ExponentImagePicker: { launchImageLibraryAsync: pick, launchCameraAsync: pick },
    ExpoImageManipulator: {
      Context: class {},
      manipulate: () => ({ resize: () => ({ renderAsync: async () => ({ saveAsync: async () => picked }) }) }),
    },
    FileSystem: {
      FileSystemFile,
      FileSystemDirectory: FileSystemFile,
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
    },
    ExpoMediaLibraryNext: {
      Asset: class {
        static create = async () => ({});
      },
      Album: class {},
      Query: class {},
      requestPermissionsAsync: granted,
    },
    ExpoClipboard: { setStringAsync: async () => true },
    ExponentConstants: { manifest: null },
    ExpoAsset: {},
    ExpoKeepAwake: {},
    ExpoScreenOrientation: {},
  };
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({
      validAttributes: { colors: true },
      directEventTypes: { topBarcodeScanned: { registrationName: 'onBarcodeScanned' } },
    }),
    modules: Object.fromEntries(Object.entries(modules).map(([name, known]) => [name, noting(device, name, known)])),
  };
}
