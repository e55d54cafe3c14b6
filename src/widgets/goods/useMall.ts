import { useRef, useState } from 'react';
import { api } from '@/shell/api';
import type { SpuQuery } from '@/shell/api/app/product';
import { splitList } from '../data';
import { useLoad, usePagedList } from '../hooks';
import type { Category } from './CategorySheet';
import type { GoodsSort } from './GoodsSortMenu';
import { feedRow } from './rows';
import { sortFields } from './sort';

interface Options {
  /** Code of `SpuTypeEnum`. */
  type: number;
  /** Code of `BannerSceneEnum`. */
  bannerScene: number;
  /** Code of `NavigationSceneEnum`; without it there are no icons. */
  navigationScene?: number;
  /** Offers the operators' tags. */
  tags?: boolean;
  /** False for a page that shows none: its goods don't wait for them. */
  categories?: boolean;
  /** Further fields for every page of goods. */
  fields?: (sort: GoodsSort) => Partial<SpuQuery>;
}

interface Choice {
  rid: Category['id'];
  tag: string | null;
  sort: GoodsSort;
}
const nothingChosen: Choice = { rid: null, tag: null, sort: { flag: true } };
const all: Category = { id: null, title: '全部' };

/**
 * The goods of one type, with all that narrows and orders them. Each part is spread on its widget: `categories` on
 * `CategoryStrip`, `tags` on `TagChips`, `sort` on `GoodsSortMenu`, `search` on `SearchBox`, `feed` on `GoodsGrid`.
 */
export function useMall({ type, bannerScene, navigationScene, tags = false, categories = true, fields }: Options) {
  const [choice, setChoice] = useState(nothingChosen);
  const [text, setText] = useState('');
  const queryOf = ({ rid, tag, sort }: Choice) => ({
    type,
    rid,
    ...(tags && { tag }),
    ...(text && { name: text }),
    ...sortFields(sort),
    ...fields?.(sort),
  });

  const banners = useLoad(() => api.getBanner({ scene: bannerScene }), [bannerScene]);
  // Only the very first page waits for the categories, and fails with them.
  const opening = useRef<Promise<unknown>>(undefined);
  const home = useLoad(() => {
    const reply = api.getHomeInfo();
    if (categories) opening.current ??= reply;
    return reply;
  }, []);
  const goods = usePagedList(
    async (query: SpuQuery) => {
      const before = opening.current;
      opening.current = Promise.resolve();
      await before;
      return api.getSpuPage(query);
    },
    { query: queryOf(nothingChosen), prepare: (page) => page.map(feedRow) },
  );

  /** Starts at page 1, with the text that is in the search box now; further pages keep that text. */
  function choose(change?: Partial<Choice>) {
    const next = { ...choice, ...change };
    setChoice(next);
    void goods.reload(queryOf(next));
  }
  function refresh() {
    if (banners.failed) void banners.reload();
    if (home.failed) void home.reload();
    choose();
  }

  const info = home.value;
  return {
    info,
    banners: banners.value ?? [],
    navigation: info?.navigationList?.filter(({ scene }) => scene === navigationScene) ?? [],
    categories: {
      categories: info ? [all, ...(info.categoryList ?? [])] : [],
      active: choice.rid,
      onChange: ({ id }: Category) => choose({ rid: id }),
    },
    tags: {
      tags: tags ? splitList(info?.tagSearch) : [],
      active: choice.tag,
      onChange: (tag: string) => choose({ tag }),
    },
    sort: { menuActive: choice.sort, handleMenu: (sort: GoodsSort) => choose({ sort }) },
    search: { value: text, onChange: setText, onSubmit: () => choose() },
    feed: { ...goods.list, onRefresh: refresh },
  };
}
