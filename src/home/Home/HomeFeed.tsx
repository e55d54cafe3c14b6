import { memo } from 'react';
import { useWindowDimensions, View, type CellRendererProps } from 'react-native';
import { api } from '@/shell/api';
import type { HomeInfo } from '@/shell/api/app/home';
import type { FlashSaleReply, Spu } from '@/shell/api/app/product';
import { BouncingDots } from '@/widgets/BouncingDots';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { feedRow, typeTag } from '@/widgets/goods/rows';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/PagedList';
import { FeedFilters, queryOf } from './FeedFilters';
import { HomeTop } from './HomeTop';

type Row = ReturnType<typeof feedRow<Spu>>;

const renderGoods = ({ item, index }: { item: Row; index: number }) => (
  <GoodsCard goods={item} spuId={item.id} index={index} tag={typeTag(item.type)} />
);
/** A row of two. The list draws all its rows anew whenever anything about it changes; these only with their goods. */
const GoodsCell = memo(
  ({ style, onLayout, children }: CellRendererProps<Row[]>) => (
    <View style={style} onLayout={onLayout}>
      {children}
    </View>
  ),
  (before, after) =>
    before.index === after.index &&
    before.item.length === after.item.length &&
    before.item.every((goods, column) => goods === after.item[column]),
);

interface Props {
  info: HomeInfo;
  flashSale: FlashSaleReply | null | undefined;
  renew: () => Promise<void>;
}

/** The shop's front: what the operators have put together, and below it goods without end. */
export function HomeFeed({ info, flashSale, renew }: Props) {
  const { height } = useWindowDimensions();
  const feed = usePagedList(api.getSpuPage, { query: queryOf(), prepare: (page) => page.map(feedRow) });
  const [refresh, refreshing] = useSubmit(async () => {
    await renew();
    void feed.reload();
  });
  return (
    <PagedList
      {...feed.list}
      refreshing={refreshing}
      onRefresh={() => void refresh()}
      numColumns={2}
      renderItem={renderGoods}
      CellRendererComponent={GoodsCell as never}
      paddingBottom={0}
      header={
        <>
          <HomeTop info={info} flashSale={flashSale} />
          <FeedFilters tags={info.tagSearch} reload={(query) => void feed.reload(query)} />
          {/* Keeps the page where it is while other goods are on their way. */}
          {feed.loading && !feed.rows.length && (
            <View style={{ height, paddingTop: 80, alignItems: 'center' }}>
              <BouncingDots />
            </View>
          )}
        </>
      }
    />
  );
}
