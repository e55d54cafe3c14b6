import { api } from '@/shell/api';
import type { FarmTask } from '@/shell/api/app/farm';
import { miniNavigate, type MiniProgramLink } from '@/shell/links';
import { NavigationService } from '@/shell/navigation/service';
import { parseJson } from '@/widgets/data';
import { FarmTaskKindEnum as Kind, FarmTaskKindURL, TaskStatusEnum } from '@/widgets/enums/farm';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';

const states = {
  none: { taskStatus: TaskStatusEnum.UNCLAIMED, statusLabel: '领取' },
  0: { taskStatus: TaskStatusEnum.CLAIMED, statusLabel: '去完成' },
  1: { taskStatus: TaskStatusEnum.FINISHED, statusLabel: '已完成' },
} as Record<string, { taskStatus: number; statusLabel: string }>;

export const stateOfTask = ({ userTask }: FarmTask) => states[userTask ? userTask.status : 'none'];

/** What takes the player to where a task is done; nothing for a kind that the app doesn't know. */
export function wayToTask({ id, kind, relateId, feature }: FarmTask): (() => void) | undefined {
  switch (kind) {
    case Kind.SIGN_IN:
    case Kind.SIGN_IN_CUMULATIVE:
      return () => NavigationService.navigate('SignIn');
    case Kind.POSTER:
      return () => NavigationService.navigate('Invite');
    case Kind.VIEW_URL:
      return () => {
        api.doneUserTask({ kind, relateId: id }).catch(reportUnlessTold);
        miniNavigate(parseJson<{ url?: MiniProgramLink | string }>(feature, {}).url);
      };
  }
  const page = FarmTaskKindURL[kind];
  if (!page) return undefined;
  const forProduct = kind === Kind.TARGET_FREE_SPU || kind === Kind.TARGET_SHOP_SPU;
  return () => miniNavigate({ path: page.path, query: forProduct ? { spuId: relateId } : undefined });
}
