import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { isSignedIn } from '@/shell/session';
import { useStore } from '@/shell/store';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';

/** Whether the buyer has collected the product; looked up again when somebody signs in on the way. */
export function useCollection(spuId: Id) {
  const userId = useStore((state) => state.user.detail.id);
  const { value, set } = useLoad(
    async () =>
      ((await isSignedIn()) ? (await api.getTraceCollectionShoppingCart({ spuId })).userCollection : null) ?? null,
    [spuId, userId],
  );
  const [toggle] = useSubmit(async () => {
    if (value?.id) await api.deleteCollection({ id: value.id });
    set(value?.id ? null : await api.createCollection({ spuId }));
    markChanged();
    showToast({ title: value?.id ? '已取消收藏' : '收藏成功', icon: 'success' });
  });
  return { collected: !!value?.id, toggle };
}
