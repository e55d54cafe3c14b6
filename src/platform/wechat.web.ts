import { config } from '@/shell/config';
import { chooseAction, showAlert, showToast } from '@/shell/dialogs';
import type { MiniProgramCard, PayResult, Prepayment, SharedPage } from './wechat';

/**
 * The browser's WeChat is simulated: the user says how it ends. Tests put the next answer here instead, and find what
 * the app has shared.
 */
export const simulation: { answer?: PayResult | 'shared'; shared: (MiniProgramCard | string)[] } = { shared: [] };

async function ask<Result extends PayResult | 'shared'>(title: string, choices: Record<string, Result>) {
  const answer = simulation.answer as Result | undefined;
  simulation.answer = undefined;
  const labels = Object.keys(choices);
  const result = answer ?? choices[labels[await chooseAction(labels, `模拟微信：${title}`)] ?? ''] ?? 'cancelled';
  if (result === 'missing') showAlert('请安装微信');
  return result;
}

export async function payWithWechat({ prepayId }: Prepayment): Promise<PayResult> {
  const result = await ask<PayResult>('支付', { 支付成功: 'paid', 支付失败: 'failed', 没有安装微信: 'missing' });
  if (result !== 'paid') return result;
  const body = JSON.stringify({ prepayId });
  const known = await fetch(`${config.url}/sandbox/payWechat`, { method: 'POST', body })
    .then((reply) => reply.json())
    .catch(() => false);
  return known === true ? 'paid' : 'failed';
}

async function share(what: MiniProgramCard | string, title: string) {
  if ((await ask(title, { 分享: 'shared', 没有安装微信: 'missing' })) !== 'shared') return;
  simulation.shared.push(what);
  showToast({ title: '已分享', icon: 'success' });
}

export const shareMiniProgram = (card: MiniProgramCard): Promise<void> => share(card, `发给朋友「${card.title}」`);
export const shareWebPage = ({ text, link }: SharedPage, toMoments: boolean): Promise<void> =>
  share(link, `${toMoments ? '发到朋友圈' : '发给朋友'}「${text}」`);
export const shareToMoments = (file: string): Promise<void> => share(file, '发到朋友圈');
