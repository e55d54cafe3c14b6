// Stands in for Expo's native runtime, the global `expo`, and for the native modules of the packages built on it.
import { app } from '../../sandbox/app';
import { constants, each, moduleTable, POSITION, type Callback, type Device } from './device';

const granted = async () => ({ status: 'granted', granted: true });
/** What camera and picker return. */
const picked = { uri: 'file:///cache/photo.jpg', fileName: 'photo.jpg', width: 750, height: 750 };
const pick = async () => ({ canceled: false, assets: [picked] });

function expoModules(device: Device) {
  const { secret } = device;
  return moduleTable(device, {
    ExpoFetchModule: network(device),
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secret.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void secret.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secret.delete(key),
    },
    ExpoNativeWechat: wechat(device),
    ExpoVideo: {
      VideoPlayer: player(device, 'sourceLoad', {
        duration: 8,
        availableVideoTracks: [{ size: { width: 360, height: 640 } }],
      }),
    },
    ExpoAudio: {
      AudioPlayer: player(device, 'playbackStatusUpdate', { isLoaded: true }),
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
      // On Android it asks Google's services, which this phone lacks.
      getLastKnownPositionAsync: async () => (device.system === 'ios' ? { coords: POSITION } : null),
    },
    ExponentImagePicker: { launchImageLibraryAsync: pick, launchCameraAsync: pick },
    ExpoImageManipulator: {
      Context: class {},
      manipulate: () => ({ resize: () => ({ renderAsync: async () => ({ saveAsync: async () => picked }) }) }),
    },
    ...filesAndAlbum(device),
    ExpoClipboard: { setStringAsync: async () => true },
    ExponentConstants: { manifest: null },
    ...each('ExpoAsset ExpoKeepAwake ExpoLinearGradient ExpoScreenOrientation', {}),
  });
}

export const expoRuntime = (device: Device) => ({
  EventEmitter,
  NativeModule: EventEmitter,
  SharedObject,
  SharedRef: SharedObject,
  getViewConfig: () => ({
    validAttributes: { colors: true },
    directEventTypes: { topBarcodeScanned: { registrationName: 'onBarcodeScanned' } },
  }),
  modules: expoModules(device),
});

class EventEmitter {
  #listeners = new Set<{ name: string; listener: Callback }>();
  addListener(name: string, listener: Callback) {
    const entry = { name, listener };
    this.#listeners.add(entry);
    return { remove: () => this.#listeners.delete(entry) };
  }
  removeListener(name: string, listener: Callback) {
    for (const entry of this.#listeners)
      if (entry.name === name && entry.listener === listener) this.#listeners.delete(entry);
  }
  removeAllListeners(name: string) {
    for (const entry of this.#listeners) if (entry.name === name) this.#listeners.delete(entry);
  }
  emit(name: string, event?: object) {
    for (const entry of this.#listeners) if (entry.name === name) entry.listener(event);
  }
}

class SharedObject extends EventEmitter {
  #released = false;
  release() {
    this.#released = true;
  }
  protected use() {
    if (this.#released) throw new Error('Cannot use shared object that was already released');
  }
}

class AudioRecorder extends SharedObject {
  uri = 'file:///documents/voice.aac';
  async prepareToRecordAsync() {}
  record = this.use;
  stop = async () => this.use();
}

/** A player of sound or video, which sends the event `loaded` as soon as it is made. */
const player = (device: Device, loaded: string, event: object) =>
  class extends SharedObject {
    constructor() {
      super();
      device.later(() => this.emit(loaded, event));
    }
    play() {
      this.use();
      device.calls.push(['player.play']);
    }
    pause = this.use;
    seekTo = this.use;
    remove = this.use;
  };

/** What is behind `fetch`: the sandbox in the same process, and the phone's cookies. */
function network({ busy }: Device) {
  const cookies = new Map<string, string>();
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
  return { NativeRequest, NativeResponse };
}

/** WeChat is installed, takes every share and pays at once. Telling the server is left to the test: `payWechat`. */
function wechat({ calls, later }: Device) {
  const events = new EventEmitter();
  const answering =
    (name: string, response?: object) =>
    ({ id, ...request }: { id: string }) => {
      calls.push([`ExpoNativeWechat.${name}`, request]);
      later(() => {
        events.emit('ResponseData', { id, success: true });
        if (response) events.emit('ResponseFromNotification', response);
      });
    };
  return {
    __expo_module_name__: 'ExpoNativeWechat',
    addListener: events.addListener.bind(events),
    ...constants({}),
    registerApp: answering('registerApp'),
    isWechatInstalled: answering('isWechatInstalled'),
    shareImage: answering('shareImage'),
    shareWebpage: answering('shareWebpage'),
    shareMiniProgram: answering('shareMiniProgram'),
    requestPayment: answering('requestPayment', { type: 'PayResp', errorCode: 0 }),
  };
}

/** So that a test can tell files apart, each holds a URL: a download the one it came from, any other its own. */
function filesAndAlbum({ album }: Device) {
  const downloads = new Map<string, string>();
  const contentOf = (uri: string) => downloads.get(uri) ?? uri;
  class FileSystemFile {
    constructor(readonly uri: string) {}
    validatePath() {}
    delete() {
      downloads.delete(this.uri);
    }
    bytes = async () => new TextEncoder().encode(contentOf(this.uri));
  }
  return {
    FileSystem: {
      FileSystemFile,
      FileSystemDirectory: FileSystemFile,
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
      async downloadFileAsync(url: string, { uri }: FileSystemFile) {
        downloads.set(uri, url);
        return uri;
      },
    },
    ExpoMediaLibraryNext: {
      Asset: class {
        static async create(uri: string) {
          album.push(contentOf(uri));
          return {};
        }
      },
      Album: class {},
      Query: class {},
      requestPermissionsAsync: granted,
    },
  };
}
