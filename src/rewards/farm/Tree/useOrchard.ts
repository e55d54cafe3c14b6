import { useRef, useState } from 'react';
import { api, isRefusal } from '@/shell/api';
import type { FruitTree } from '@/shell/api/app/farm';
import { confirmed, showAlert, showToast } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import { isUnknown } from '@/widgets/data/known';
import { TreeAfterAction, TreeStatusEnum } from '@/widgets/enums/farm';
import { markChanged, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import type { Speaker } from '../scene/SpeechBubble';
import { readOrchard } from './orchard';

const cares = {
  water: {
    verb: '浇水',
    usedUp: '水能量空空哦~',
    send: (treeId: number) => api.waterTree({ treeId, water: 1 }),
  },
  fertilizer: {
    verb: '施肥',
    usedUp: '肥料空空哦~',
    send: (treeId: number) => api.applyFertilizer({ treeId, fertilizer: 1 }),
  },
};
export type Care = keyof typeof cares;

const POURING = 6000;

const succeed = (title: string) => showToast({ title, icon: 'success' });
const refuse = (title: string) => showToast({ title, icon: 'fail' });

/** The player's trees, and all that can be done with them. */
export function useOrchard() {
  // Tasks are done on other screens: their water is there when the player comes back.
  const { value, loading, failed, reload, change } = useLoad(() => api.getTreeDetail(), [], { onFocus: true });
  useRefreshFlag(reload);
  const unknown = isUnknown({ value, loading, failed });
  const { trees, current, offered } = readOrchard(value);
  const farmUser = value?.farmUser ?? {};
  const voice = useRef<Speaker>(null);
  const [caring, setCaring] = useState<Care>();

  const changeTrees = (next: (trees: FruitTree[]) => FruitTree[]) =>
    change((detail) => ({ ...detail, trees: next(detail?.trees ?? []) }));
  const takeOne = (care: Care) =>
    change((detail) => {
      const left = Math.max(0, DecimalMath.sub(detail?.farmUser?.[care], 1));
      return { ...detail, farmUser: { ...detail?.farmUser, [care]: left } };
    });

  // What was begun is sent, also when the player has left meanwhile.
  const [pour] = useSubmit(async (care: Care, treeId: number) => {
    setCaring(care);
    if (care === 'water') voice.current?.say(TreeAfterAction, 8000);
    try {
      await new Promise((done) => setTimeout(done, POURING));
      await cares[care].send(treeId);
      takeOne(care);
      succeed(`完成${cares[care].verb}`);
      // The player may be looking at the farm's figures by now, or have reopened the orchard.
      markChanged();
    } catch (error) {
      // The tree may have ripened unseen: it would be refused for ever, and never offer its harvest.
      if (isRefusal(error)) void reload();
      throw error;
    } finally {
      setCaring(undefined);
    }
  });
  function tend(care: Care) {
    const { verb, usedUp } = cares[care];
    if (unknown) void reload();
    else if ((farmUser[care] ?? 0) <= 0) refuse(usedUp);
    else if (caring) refuse(`正在${cares[caring].verb}中`);
    else if (!current) refuse('请先领取树苗');
    else if (current.status === TreeStatusEnum.HARVEST) refuse(`果树已长成，可以收获啦，不用再${verb}了`);
    else void pour(care, current.id);
  }

  const [plant] = useSubmit(async (saplingId: number) => {
    await api.addTree({ saplingId });
    showAlert('树苗领取成功');
    void reload();
  });
  const [switchTo] = useSubmit(async (treeId: number) => {
    await api.editTreeIsActive({ treeId });
    succeed('切换成功');
    changeTrees((all) => all.map((tree) => ({ ...tree, isActive: tree.id === treeId })));
  });
  /** The tree leaves at once, so that it isn't offered once more while the orchard loads. */
  function forget(treeId: number) {
    changeTrees((all) => all.filter(({ id }) => id !== treeId));
    void reload();
  }
  const [giveUp] = useSubmit(async (treeId: number) => {
    if (!(await confirmed('确认删除这棵果树吗?'))) return;
    await api.giveUpTree({ treeId });
    succeed('删除成功');
    forget(treeId);
  });

  const unread = value?.unreadNumber;
  const actions = { tend, plant, switchTo, giveUp, forget, reload };
  return { loading, failed, unknown, farmUser, unread, trees, current, offered, caring, voice, ...actions };
}
