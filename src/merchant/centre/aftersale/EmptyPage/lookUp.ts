import { api } from '@/shell/api';
import type { VenueSignUp } from '@/shell/api/app/meeting';
import type { OrderVerifyInfo } from '@/shell/api/app/order';
import { store } from '@/shell/store';
import { paddedTime, readCode } from '@/widgets/data';
import { UserLevelEnum, VerifyStatusEnum } from '@/widgets/enums';

export interface ScannedOrder {
  kind: 'order';
  hashId: string;
  info: OrderVerifyInfo;
}
export interface ScannedSignUp {
  kind: 'venue';
  hashId: string;
  signUp: Partial<VenueSignUp>;
  /** When it was looked up. */
  date: string;
}
/** Why there is nothing to write off. */
export type Dismissal = 'noText' | 'unreadable' | 'forbidden' | 'used';

/** What a scanned text stands for; null when the server knows nothing of it. */
export async function lookUp(text?: string): Promise<ScannedOrder | ScannedSignUp | { kind: Dismissal } | null> {
  const identity = api.getUserIdentity().catch(() => null);
  if (!text) return { kind: 'noText' };
  const code = readCode(text);
  if (!code || code.kind === 'boss') return { kind: 'unreadable' };
  const { hashId } = code;
  if (code.kind === 'order') {
    const info = await api.verifyOrderInfoByHashId({ hashId });
    return info ? { kind: 'order', hashId, info } : null;
  }

  const teaches = !!(await identity)?.teacherLevel;
  const { level } = store.getState().user.detail;
  if (!teaches && (level ?? 0) < UserLevelEnum.SHAREHOLDER_L1) return { kind: 'forbidden' };
  const signUp: Partial<VenueSignUp> = (await api.getMeetUserDetail({ id: code.id })) ?? {};
  if (signUp.verifyStatus === VerifyStatusEnum.VERIFIED) return { kind: 'used' };
  return { kind: 'venue', hashId, signUp, date: paddedTime(Date.now()) };
}
