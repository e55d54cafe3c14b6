import { copyText } from '@/platform/clipboard';
import type { BusinessCard } from '@/shell/api/app/user';
import { showToast } from '@/shell/dialogs';

export const nameOf = ({ name, nickname }: BusinessCard) => name || nickname;
export const numberOf = ({ phone, username }: BusinessCard) => phone || username;

export async function copyContact(card: BusinessCard) {
  const text = [nameOf(card), numberOf(card)].filter(Boolean).join(' ');
  if (text && (await copyText(text, ''))) showToast({ title: '已复制' });
}
