// Stands in for the native modules of React Native and of packages that aren't built on Expo (those: expoModules.ts).
// Everything above them is the packages' own JavaScript.
import { SandboxSocket } from '../../test/socket';
import { constants, each, moduleTable, POSITION, type Callback, type Device } from './device';
import { SAFE_AREA, SCREEN } from './layout';
import type { Views } from './views';

export function nativeModules(device: Device, views: Views) {
  const { later } = device;
  const animated = animations(device);
  const window = { ...SCREEN, scale: 3, fontScale: 1 };
  const links = {
    getInitialURL: async () => device.link ?? null,
    canOpenURL: async () => true,
    openURL: async (url: string) => void device.calls.push(['openURL', url]),
  };
  const registration = (done: Callback) => later(() => done({ registerID: 'phone' }));
  return moduleTable(device, {
    // React Native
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
    StatusBarManager: constants({ HEIGHT: SAFE_AREA.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    AppState: constants({ initialAppState: 'active' }),
    I18nManager: constants({ isRTL: false }),
    SettingsManager: constants({ settings: {} }),
    BlobModule: constants({}),
    NativeDOMCxx: views.measuring,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeAnimatedModule: animated,
    NativeAnimatedTurboModule: animated,
    IntentAndroid: links,
    LinkingManager: links,
    ImageLoader: { getSize: async () => (device.system === 'ios' ? [750, 750] : { width: 750, height: 750 }) },
    ShareModule: { share: async () => ({}) },
    PermissionsAndroid: { requestPermission: async (name: string) => void device.calls.push([name]) },
    WebSocketModule: webSockets(device),
    ...each(
      `AccessibilityInfo AccessibilityManager ActionSheetManager Appearance DeviceEventManager DevSettings
      DialogManagerAndroid ExceptionsManager KeyboardObserver LogBox NativeIdleCallbacksCxx NativeReactNativeFeatureFlagsCxx Networking
      SoundManager Vibration`,
      {},
    ),

    // Other packages
    RNCAsyncStorage: asyncStorage(device),
    RNCSafeAreaContext: constants({ initialWindowMetrics: SAFE_AREA }),
    RNCGeolocation: {
      // Indoors: only the network knows the position, and the satellites run into the time-out.
      getCurrentPosition: ({ enableHighAccuracy, timeout }: any, found: Callback, failed: Callback) =>
        enableHighAccuracy ? later(() => failed({ code: 3 }), timeout) : later(() => found({ coords: POSITION })),
    },
    RNViewShot: { captureRef: async () => `${device.system === 'ios' ? '' : 'file://'}/cache/view.png` },
    JPushModule: { getRegistrationID: registration, getRegisterId: registration },
    AgoraRtcNg: {
      callApi(call: { funcName: string; params: string }) {
        device.calls.push([call.funcName, JSON.parse(call.params)]);
        return '{"result":0}';
      },
    },
    ...each('RNCWebViewModule RNGestureHandlerModule RNSModule RNSVGRenderableModule', {}),
  });
}

/** Nothing moves: an animation only ends when its time is up. */
function animations({ later }: Device) {
  const running = new Map<number, Callback>();
  function end(id: number, result: object) {
    const done = running.get(id);
    running.delete(id);
    done?.(result);
  }
  return {
    // Without it Android sends its operations one by one, as iOS does.
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode(id: number, _node: number, { toValue, frames, iterations }: any, done: Callback) {
      running.set(id, done);
      const endless = iterations === -1;
      if (!endless) later(() => end(id, { finished: true, value: toValue }), frames?.length * 16 || 300);
    },
    stopAnimation: (id: number) => later(() => end(id, { finished: false })),
  };
}

function webSockets({ later, emit, network }: Device) {
  const sockets = new Map<number, SandboxSocket>();
  return {
    connect(url: string, _protocols: unknown, _options: unknown, id: number) {
      // A development bundle also calls its bundler.
      if (url.includes(':8081')) return;
      later(() => {
        const socket = new SandboxSocket(url);
        socket.onopen = () =>
          later(() => {
            // Before this Android's module knows no socket to close.
            sockets.set(id, socket);
            emit('websocketOpen', { id });
          });
        socket.onmessage = ({ data }) => later(() => emit('websocketMessage', { id, type: 'text', data }));
        socket.onclose = (end) => later(() => emit('websocketClosed', { id, ...end }));
      }, network.opensIn);
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };
}

const asyncStorage = ({ plain, later }: Device) => ({
  getAllKeys: (done: Callback) => later(() => done(null, [...plain.keys()])),
  multiGet(keys: string[], done: Callback) {
    const pairs = keys.map((key) => [key, plain.get(key) ?? null]);
    later(() => done(null, pairs));
  },
  multiSet(pairs: [string, string][], done: Callback) {
    for (const [key, value] of pairs) plain.set(key, value);
    later(done);
  },
  multiRemove(keys: string[], done: Callback) {
    for (const key of keys) plain.delete(key);
    later(done);
  },
});
