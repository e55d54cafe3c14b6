import { useRef, useState } from 'react';
import { api } from '@/shell/api';
import { parseJson } from '@/widgets/data';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';

const wardrobe = [
  { text: '帽子', className: 'hat', img: 'hat.png' },
  { text: '墨镜', className: 'sunglasses', img: 'sunglasses.png' },
  { text: '领结', className: 'tie', img: 'tie.png' },
] as const;

export type DressItem = (typeof wardrobe)[number] & { active: boolean };

/** What the cow wears. A change shows at once, and stays when it can't be saved. */
export function useDress(decorate: string | null | undefined) {
  const [chosen, setChosen] = useState<string[]>();
  const saved = useRef<Promise<unknown>>(Promise.resolve());
  const worn = chosen ?? parseJson<string[]>(decorate, []);
  const dressList = wardrobe.map((item): DressItem => ({ ...item, active: worn.includes(item.className) }));

  function handleDress(index: number) {
    const next = dressList.filter(({ active }, at) => active !== (at === index)).map(({ className }) => className);
    setChosen(next);
    // One after the other: an earlier look must not overtake the last one.
    saved.current = saved.current.then(() => api.editCow({ decorate: JSON.stringify(next) })).catch(reportUnlessTold);
  }
  return { dressList, handleDress };
}
