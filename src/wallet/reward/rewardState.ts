import type { FreeOrderRewardRecord } from '@/shell/api/app/user';

/** What a screen calls a reward that is paid, and one that waits. */
export interface RewardWords {
  paid: string;
  waiting: string;
}

export function rewardLabel(
  { rewardStatus, queueStatus }: Pick<FreeOrderRewardRecord, 'rewardStatus' | 'queueStatus'>,
  words: RewardWords,
): string {
  if (queueStatus === 2) return '已取消';
  if (rewardStatus === 0 && (queueStatus === 0 || queueStatus === 1)) return words.waiting;
  return rewardStatus === 1 && queueStatus === 1 ? words.paid : '';
}
