import { AppState, Platform } from 'react-native';
import * as client from 'expo-native-wechat';
import { config } from '@/shell/config';
import { showAlert } from '@/shell/dialogs';
import { uploadFile } from '@/shell/upload';

export interface Prepayment {
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  sign?: string;
}
export type PayResult = 'paid' | 'cancelled' | 'failed' | 'missing';
export interface MiniProgramCard {
  title: string;
  /** A page of the mini-program with its query. */
  path: string;
  thumbImageUrl?: string;
}
export interface SharedPage {
  title: string;
  text: string;
  picture: string;
  link: string;
}

const CHAT = 0;
const MOMENTS = 1;
const CANCELLED = '(-2)';

let registered: Promise<unknown> | undefined;

/** Registers with WeChat before its first use. Without the WeChat app the user is told so. */
async function isInstalled(): Promise<boolean> {
  registered ??= Promise.resolve(
    client.registerApp({ appid: config.wechat.appId, universalLink: `${config.url}/app/` }),
  );
  await registered.catch((error) => {
    registered = undefined;
    throw error;
  });
  // The client is typed as returning a boolean, but returns its whole reply.
  const { success } = (await client.isWechatInstalled()) as unknown as { success: boolean };
  if (!success) showAlert('请安装微信');
  return success;
}

/**
 * WeChat sends no reply when the user comes back by switching apps, and no caller may wait for ever: some seconds in
 * the foreground without one count as cancelled.
 */
function silence() {
  let timer: ReturnType<typeof setTimeout>;
  let end = () => {};
  const result = new Promise<PayResult>((resolve) => {
    const watch = (state: string) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(() => resolve('cancelled'), 8000);
    };
    const listener = AppState.addEventListener('change', watch);
    watch('active');
    end = () => {
      clearTimeout(timer);
      listener.remove();
    };
  });
  return { result, end };
}

export async function payWithWechat({ sign = 'MD5', timeStamp, ...rest }: Prepayment): Promise<PayResult> {
  const { result, end } = silence();
  try {
    if (!(await isInstalled())) return 'missing';
    const request = { ...rest, timeStamp: String(timeStamp), partnerId: config.wechat.merchantId, sign };
    return await Promise.race([client.requestPayment(request).then((): PayResult => 'paid'), result]);
  } catch (error) {
    return String(error).includes(CANCELLED) ? 'cancelled' : 'failed';
  } finally {
    end();
  }
}

/** Sends a card of the mini-program to a chat that the user picks in WeChat. What becomes of it there stays unknown. */
export async function shareMiniProgram({ title, path, thumbImageUrl }: MiniProgramCard): Promise<void> {
  const type = config.env === 'test' ? 2 : 0;
  const card = {
    title,
    path,
    coverUrl: thumbImageUrl,
    userName: config.wechat.miniProgram,
    webpageUrl: config.url,
    scene: CHAT,
    withShareTicket: false,
    // The client's types and its native side spell this field differently.
    miniprogramType: type,
    miniProgramType: type,
  };
  await whenInstalled(() => send(client.shareMiniProgram(card)));
}

export function shareWebPage({ title, text, picture, link }: SharedPage, toMoments: boolean): Promise<void> {
  const card = { title, description: text, coverUrl: picture, webpageUrl: link, scene: toMoments ? MOMENTS : CHAT };
  return whenInstalled(() => send(client.shareWebpage(card)));
}

/** Shares a picture file to the user's WeChat moments. */
export const shareToMoments = (file: string): Promise<void> =>
  whenInstalled(async () => {
    // On Android the client loads pictures from the web only.
    const src = Platform.OS === 'android' ? await uploadFile({ uri: file, name: 'image.png' }) : file;
    if (src) send(client.shareImage({ src, scene: MOMENTS }));
  });

const refused = () => console.warn('wechat: the share was refused');

/** Nobody waits for the end of a share: the client doesn't always report it. */
const send = (share: Promise<unknown>) => void share.catch(refused);

async function whenInstalled(share: () => unknown) {
  try {
    if (await isInstalled()) await share();
  } catch {
    refused();
  }
}
