import { api } from '@/shell/api';
import type { HomeInfo } from '@/shell/api/app/home';
import type { FlashSaleReply } from '@/shell/api/app/product';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { GoodsGrid } from '@/widgets/goods/GoodsGrid';
import { feedRow, typeTag, type FeedRow } from '@/widgets/goods/rows';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { FeedFilters, queryOf } from './FeedFilters';
import { HomeTop } from './HomeTop';

const renderGoods = ({ item, index }: { item: FeedRow; index: number }) => (
  <GoodsCard goods={item} spuId={item.id} index={index} tag={typeTag(item.type)} />
);

interface Props {
  info: HomeInfo;
  flashSale: FlashSaleReply | null | undefined;
  renew: () => Promise<void>;
}

/** The shop's front: what the operators have put together, and below it an endless list of goods. */
export function HomeFeed({ info, flashSale, renew }: Props) {
  const feed = usePagedList(api.getSpuPage, { query: queryOf(), prepare: (page) => page.map(feedRow) });
  const [refresh, refreshing] = useSubmit(async () => {
    await renew();
    void feed.reload();
  });
  return (
    <GoodsGrid
      {...feed.list}
      refreshing={refreshing}
      onRefresh={() => void refresh()}
      renderItem={renderGoods}
      header={
        <>
          <HomeTop info={info} flashSale={flashSale} />
          <FeedFilters tags={info.tagSearch} reload={(query) => void feed.reload(query)} />
        </>
      }
    />
  );
}
