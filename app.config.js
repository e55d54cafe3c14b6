// What phone builds add to app.json.
const { readFileSync } = require('node:fs');
const { AndroidConfig, withAndroidManifest, withAppBuildGradle, withAppDelegate } = require('expo/config-plugins');

const server = process.env.EXPO_PUBLIC_SERVER || 'http://localhost:3100';
const wechat = process.env.EXPO_PUBLIC_WECHAT_APP_ID || 'wx0000000000000000';
const pushKey = process.env.EXPO_PUBLIC_JPUSH_KEY;

// Two plugins write each of these texts, and only one of them wins.
const microphonePermission = '用于发送语音消息、直播和拍摄视频';
const photosPermission = '用于选择要上传的图片和视频';

/** The push client reads its key from the Android project; it has no plugin of its own. */
const withPush = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const placeholders = `manifestPlaceholders = [JPUSH_APPKEY: "${pushKey || '0'.repeat(24)}", JPUSH_CHANNEL: "dev"]`;
    // The line of an earlier prebuild would win.
    const contents = gradle.modResults.contents.replace(/\s+manifestPlaceholders = \[JPUSH.*/g, '');
    gradle.modResults.contents = contents.replace('defaultConfig {', (line) => `${line}\n        ${placeholders}`);
    return gradle;
  });

/** On iPhones the push client calls methods of the app's delegate, also in a build without a key. */
const withApplePush = (config) =>
  withAppDelegate(config, (delegate) => {
    const [file, anchor] = [delegate.modResults, '  // Linking API'];
    if (file.contents.includes('JPUSHService')) return delegate;
    if (!file.contents.includes(anchor))
      throw new Error('AppDelegate.swift has changed: where do the push methods go?');
    const methods = readFileSync(require.resolve('./src/platform/push.swift'), 'utf8').replace(/^(?=.)/gm, '  ');
    file.contents = `import UserNotifications\n${file.contents.replace(anchor, () => `${methods}\n${anchor}`)}`;
    return delegate;
  });

/** Android tells an app only about the others that it names here: dialler and map apps. */
const withQueries = (config) =>
  withAndroidManifest(config, (project) => {
    const schemes = ['tel', 'androidamap', 'baidumap'].map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const { manifest } = project.modResults;
    manifest.queries = [...(manifest.queries ?? []), { intent: schemes }];
    return project;
  });

/** The app stands upright. iPhones turn for a video only when app.json allows all ways; Android is told here. */
const withUpright = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults).$['android:screenOrientation'] = 'portrait';
    return project;
  });

module.exports = ({ config }) =>
  withPush(
    withQueries({
      ...config,
      scheme: ['dozodur', wechat],
      ios: {
        ...config.ios,
        // Entitlements only where they are needed: with one, even a build for the simulator may want a certificate.
        ...(pushKey && { entitlements: { 'aps-environment': 'development' } }),
        ...(server.startsWith('https:') && { associatedDomains: [`applinks:${new URL(server).host}`] }),
        infoPlist: {
          // Else iPhones show their own parts, such as the album and the copy menu, in English.
          CFBundleDevelopmentRegion: 'zh-Hans',
          // The app asks whether these can be opened: dialler, map apps and WeChat.
          LSApplicationQueriesSchemes: [
            'tel',
            'iosamap',
            'baidumap',
            'weixin',
            'weixinULAPI',
            'weixinURLParamsAPI',
            'wechat',
          ],
        },
      },
      plugins: [
        withUpright,
        withApplePush,
        ['expo-splash-screen', { image: './src/asset/img/app/splash.png', imageWidth: 200 }],
        'expo-native-wechat',
        ['expo-secure-store', { faceIDPermission: false }],
        'expo-video',
        ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
        ['expo-audio', { microphonePermission, enableBackgroundPlayback: false }],
        ['expo-camera', { cameraPermission: '用于扫描二维码、拍照、直播和拍摄视频', microphonePermission }],
        ['expo-image-picker', { photosPermission }],
        [
          'expo-media-library',
          { photosPermission, savePhotosPermission: '用于保存图片和视频', granularPermissions: [] },
        ],
        [
          'expo-location',
          {
            locationWhenInUsePermission: '用于查找您附近的店铺',
            locationAlwaysPermission: false,
            locationAlwaysAndWhenInUsePermission: false,
            // Never shown. The package links the motion API, and the App Store may refuse that without a text.
            motionUsagePermission: '本应用不会读取您的运动与健身数据',
          },
        ],
      ],
    }),
  );
