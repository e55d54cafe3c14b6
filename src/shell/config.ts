// The settings of a build come from the environment (see the README). Without any, the app talks to the sandbox:
// in a browser to the server that the page came from, on a phone to this machine.
const page = typeof location === 'undefined' || !location.origin?.startsWith('http') ? undefined : location.origin;
const url = (process.env.EXPO_PUBLIC_SERVER || page || 'http://localhost:3100').replace(/\/+$/, '');
const pictureUrl = process.env.EXPO_PUBLIC_PICTURES || `${url}/pictures/`;

/** Server URLs, ids of articles and pages, and the set-up values of outside services. */
export const config = {
  url,
  apiUrl: `${url}/api`,
  adminUrl: `${url}/admin-api`,
  captchaAdmin: '/auth/captchaBase64',
  updateImage: `${url}/api/common/uploadFile`,
  updateImages: `${url}/api/common/uploadMultiFile`,
  websocketUrl: `${url.replace(/^http/, 'ws')}/im`,
  /** Base URL of the platform's pictures and icons. */
  pictureUrl,

  env: process.env.EXPO_PUBLIC_ENV || 'prod',
  version: '1.0.2',

  serviceAgreement: 6,
  privacyAgreement: 35,
  realNameRule: 34,
  bargainId: 30,
  cowRule: 31,
  treeRule: 32,
  exchangeId: 36,
  freeMallId: 40,
  commissionMallId: 41,
  agreementId: 28,
  producerId: 33,

  aboutKivo: 3,
  goodsCustom: 10,

  appId: process.env.EXPO_PUBLIC_AGORA_APP_ID || '0'.repeat(32),
  JPushConfig: { appKey: process.env.EXPO_PUBLIC_JPUSH_KEY || '0'.repeat(24), channel: 'dev', production: 1 },

  wechat: {
    appId: process.env.EXPO_PUBLIC_WECHAT_APP_ID || 'wx0000000000000000',
    merchantId: process.env.EXPO_PUBLIC_WECHAT_MERCHANT || '1000000000',
    /** Account id of the mini-program whose cards the app shares. */
    miniProgram: process.env.EXPO_PUBLIC_MINI_PROGRAM || 'gh_000000000000',
  },
  /** Web pages of the map makers, and the names under which Baidu knows this app. */
  maps: {
    gaode: 'https://uri.amap.com',
    baidu: 'https://api.map.baidu.com',
    baiduWebSource: 'webapp.kivo.dozodur',
    baiduAppSource: 'andr.kivo.dozodur',
  },
  /** What goes out with every package that is shared. */
  shareBoard: { link: url, picture: `${pictureUrl}resource/kivo/new-logo.png` },
  /** Where suppliers send samples for the selection: address, phone and name. */
  sampleAddress: process.env.EXPO_PUBLIC_SAMPLE_ADDRESS || '浙江省杭州市滨江区丰收路88号 13700000000 禾小选',
  recruitmentMail: process.env.EXPO_PUBLIC_RECRUITMENT_MAIL || 'jobs@kivo.example',
} as const;

export const picture = (path: string) => config.pictureUrl + path;

/** One of the platform's small pictures, as an `Image` takes it. */
export const art = (name: string) => ({ uri: picture(`resource/kivo/${name}.png`) });

export const ResponseCode = {
  SUCCESS: '000000',
  FAIL: '000001',
  UNAUTHORIZED: '000010',
  USER_FOLLOW_EXISTS: '000014',
  NO_PERMISSION_SEE_STORE_DATA: '000039',
} as const;
