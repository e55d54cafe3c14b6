import { useRef, useState } from 'react';
import { pickPictures } from '@/platform/pictures';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { confirmed, showToast } from '@/shell/dialogs';
import { uploadFiles } from '@/shell/upload';
import { passes } from '@/widgets/data/validation';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { isUnsent, MOST_OFFERS, newOffer, storedOffers, storeOffers, withStates, type Offer } from './offers';

/** The displayed offers, and all that the supplier does with them. Every change is stored at once. */
export function useOffers(selectionApplyId?: Id) {
  const [offers, setOffers] = useState<Offer[]>([]);
  const latest = useRef(offers);
  function keep(next: Offer[]) {
    setOffers((latest.current = next));
    void storeOffers(next);
  }

  const { loading, failed, reload } = useLoad(async () => {
    if (!selectionApplyId) return;
    const products = await api.getMySelectionList({ selectionApplyId });
    const stored = await storedOffers();
    if (stored.length) keep(withStates(stored, products ?? []));
  }, [selectionApplyId]);

  // Goes by the stored offers, which aren't displayed before the application's states have come.
  const [add] = useSubmit(async () => {
    const stored = await storedOffers();
    if (stored.length >= MOST_OFFERS) {
      keep(stored);
      return showToast({ title: `最多添加${MOST_OFFERS}件商品` });
    }
    const files = await pickPictures(MOST_OFFERS - stored.length);
    const urls = files.length > 0 && (await uploadFiles(files.map(({ uri }) => ({ uri, name: 'image.png' }))));
    if (urls) keep([...(await storedOffers()), ...urls.map(newOffer)]);
  });

  const edit = (index: number, change: Partial<Offer>) =>
    keep(latest.current.map((offer, at) => (at === index ? { ...offer, ...change } : offer)));

  const [remove] = useSubmit(async (index: number) => {
    if (await confirmed('确认删除吗？')) keep(latest.current.filter((_, at) => at !== index));
  });

  const [send] = useSubmit(async () => {
    if (!offers.every(({ supplyPrice, stock }) => passes([supplyPrice, '请输入价格'], [stock, '请输入库存']))) return;
    const list = offers.map((offer) => ({ ...offer, imageList: offer.mainImage, selectionApplyId }));
    await api.uploadSelection({ list });
    showToast({ title: '提交成功', icon: 'success' });
    // Without the application's id the server can't be asked for their new state.
    keep(withStates(await storedOffers(), list.filter(isUnsent)));
    await reload();
  }, '');

  return { offers, loading, failed, reload, add, edit, remove, send };
}
