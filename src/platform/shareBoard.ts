import { Share } from 'react-native';
import { chooseAction } from '@/shell/dialogs';
import { copyText } from './clipboard';
import { shareWebPage, type SharedPage } from './wechat';

/** Lets the user send a web page on: through WeChat, or to any other app that the phone offers. */
export async function openShareBoard(page: SharedPage): Promise<void> {
  const choice = await chooseAction(['微信好友', '朋友圈', '其他应用'], '分享到');
  if (choice === 0 || choice === 1) await shareWebPage(page, choice === 1);
  if (choice !== 2) return;
  const message = `${page.text} ${page.link}`;
  // Most browsers of computers have no share sheet.
  await Share.share({ title: page.title, message }).catch(
    ({ name }: Error) => name === 'AbortError' || copyText(message),
  );
}
