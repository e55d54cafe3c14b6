import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { api } from '@/shell/api';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';
import { useDraft } from '@/widgets/hooks/useDraft';
import { readOffer, type CategoryOffer, type Draft } from '../../model/draft';
import type { Flag } from '../../model/save';

/** The state of the editor's form, which its sections share. */
export function useGoodsForm(first: () => Draft) {
  const [draft, edit] = useDraft(first);
  const [flags, setFlags] = useState<(Flag | undefined)[]>([]);
  const latestOffer = useRef(0);

  async function loadOffer(categoryId = draft.categories[2]?.id) {
    if (categoryId === undefined) return undefined;
    const turn = ++latestOffer.current;
    return api.getCategoryInfo({ id: categoryId }).then(
      (info) => {
        if (turn !== latestOffer.current) return undefined;
        const offer = readOffer(info, draft.stored);
        edit({ offer });
        return offer;
      },
      (error) => void reportUnlessTold(error),
    );
  }
  const start = useEffectEvent(() => void loadOffer());
  useEffect(() => start(), []);

  return {
    draft,
    edit,
    editOffer: (patch: Partial<CategoryOffer>) => edit(({ offer }) => ({ offer: offer && { ...offer, ...patch } })),
    loadOffer,
    /** Asks again when it hasn't come; undefined when that fails too. */
    needOffer: async () => draft.offer ?? loadOffer(),
    flagged: (flag: Flag) => flags.includes(flag),
    /** Once the empty figures have been pointed out, they stay so. */
    setFlags: (next: typeof flags) => setFlags((now) => (now.includes('figures') ? [...next, 'figures'] : next)),
  };
}
export type Form = ReturnType<typeof useGoodsForm>;
