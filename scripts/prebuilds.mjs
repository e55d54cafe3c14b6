// Has Expo make both phone projects in a scratch folder, without any setting and with all, and checks what the plugins
// of app.config.js must have written. Nothing is compiled.
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { bin, installPackages } from './setup.mjs';

const settings = {
  EXPO_PUBLIC_SERVER: 'https://shop.example',
  EXPO_PUBLIC_PICTURES: 'https://pictures.example/',
  EXPO_PUBLIC_ENV: 'test',
  EXPO_PUBLIC_WECHAT_APP_ID: 'wx1234567890abcdef',
  EXPO_PUBLIC_WECHAT_MERCHANT: '1234567890',
  EXPO_PUBLIC_MINI_PROGRAM: 'gh_1234567890ab',
  EXPO_PUBLIC_JPUSH_KEY: '1234567890abcdef12345678',
  EXPO_PUBLIC_AGORA_APP_ID: '1234567890abcdef1234567890abcdef',
  EXPO_PUBLIC_RECRUITMENT_MAIL: 'jobs@shop.example',
  EXPO_PUBLIC_SAMPLE_ADDRESS: '丰收路1号 13700000000 小禾',
};

const gradle = 'android/app/build.gradle';
const manifest = 'android/app/src/main/AndroidManifest.xml';
const strings = 'android/app/src/main/res/values/strings.xml';
const delegate = 'ios/dozodur/AppDelegate.swift';
const entitlements = 'ios/dozodur/dozodur.entitlements';
const plist = 'ios/dozodur/Info.plist';
const wechatClient = 'node_modules/expo-native-wechat/ios/ExpoWechatUtils.swift';
const webView =
  'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';

const always = [
  { file: manifest, has: ['.wxapi.WXPayEntryActivity', 'scheme="androidamap"', 'screenOrientation="portrait"'] },
  { file: manifest, lacks: ['FOREGROUND_SERVICE'] },
  { file: strings, has: ['user_interface_style" translatable="false">light'] },
  { file: delegate, has: ['import UserNotifications', 'registerDeviceToken:'] },
  // The plugins' own English texts all begin so.
  { file: plist, has: ['weixinULAPI'], lacks: ['Allow $(PRODUCT_NAME)', 'UIBackgroundModes'] },
  // An install with --ignore-scripts leaves the patches out.
  { file: wechatClient, has: ['UIGraphicsImageRenderer'] },
  { file: webView, has: ['request.deny()'] },
];
const withoutSettings = [
  { file: gradle, has: ['JPUSH_APPKEY: "000'] },
  { file: entitlements, lacks: ['<key>'] },
];
const withSettings = [
  { file: gradle, has: [`JPUSH_APPKEY: "${settings.EXPO_PUBLIC_JPUSH_KEY}"`] },
  { file: entitlements, has: ['aps-environment', 'applinks:shop.example'] },
  { file: plist, has: [settings.EXPO_PUBLIC_WECHAT_APP_ID] },
];

/** Returns what is wrong with the projects in this folder. */
function prebuild(folder, given, expectations) {
  // Copies, since a prebuild may write to them.
  for (const file of ['package.json', 'app.json', 'app.config.js']) copyFileSync(file, join(folder, file));
  for (const shared of ['node_modules', 'src']) symlinkSync(resolve(shared), join(folder, shared));
  const inherited = Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'));
  const env = { ...Object.fromEntries(inherited), ...given, EXPO_OFFLINE: '1', CI: '1' };
  const { status } = spawnSync(bin('expo'), ['prebuild', folder, '--no-install'], { stdio: 'inherit', env });
  if (status !== 0) return ['expo prebuild has failed'];

  return expectations.flatMap(({ file, has = [], lacks = [] }) => {
    const content = readFileSync(join(folder, file), 'utf8');
    return [
      ...has.filter((text) => !content.includes(text)).map((text) => `${file} lacks ${text}`),
      ...lacks.filter((text) => content.includes(text)).map((text) => `${file} must not have ${text}`),
    ];
  });
}

installPackages();
for (const [name, given, expectations] of [
  ['without settings', {}, withoutSettings],
  ['with all settings', settings, withSettings],
]) {
  const folder = mkdtempSync(join(tmpdir(), 'prebuild-'));
  const faults = prebuild(folder, given, [...always, ...expectations]);
  if (faults.length) {
    console.error([`The phone projects ${name}, in ${folder}:`, ...faults].join('\n  '));
    process.exit(1);
  }
  rmSync(folder, { recursive: true });
  console.log(`The phone projects ${name} are as they should be.`);
}
