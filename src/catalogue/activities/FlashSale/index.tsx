import { useRef, useState } from 'react';
import { View } from 'react-native';
import { api } from '@/shell/api';
import type { FlashSaleQuery, FlashSaleSlot } from '@/shell/api/app/product';
import type { PageQuery } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { FlashSaleSceneEnum } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ActivitySortBar } from '../ActivitySortBar';
import { FlashSaleRow } from './FlashSaleRow';
import { SlotStrip } from './SlotStrip';

/** The flash sales of the platform, or of one local shop, by their time slots. */
export function FlashSale({ route }: ScreenProps<'FlashSale'>) {
  const shopId = parseInt(String(route.params.shopId)) || undefined;
  return <Sales key={shopId} shopId={shopId} />;
}

function Sales({ shopId }: { shopId?: number }) {
  const [slots, setSlots] = useState<FlashSaleSlot[]>();
  const slotTapped = useRef(false);

  async function fetchPage(form: FlashSaleQuery & PageQuery) {
    const scene = !slots ? FlashSaleSceneEnum.MENU : slotTapped.current ? FlashSaleSceneEnum.PAGE : null;
    slotTapped.current = false;
    const reply = await api.getFlashSaleActivity({ scene, ...form });
    if (!slots) setSlots(reply?.menus ?? []);
    return { data: reply?.spuList?.data ?? [], total: reply?.spuList?.total ?? 0, activity: reply?.activity };
  }
  const { list, query, extra, reload } = usePagedList(fetchPage, { query: { shopId } });
  // Keeps the activity when a later page doesn't name one.
  const [activity, setActivity] = useState<FlashSaleSlot>();
  if (extra?.activity && extra.activity !== activity) setActivity(extra.activity);

  return (
    <View style={CommonStyles.page}>
      <SlotStrip
        slots={slots}
        selected={query.activityId ?? slots?.[0]?.id}
        onChoose={(activityId) => {
          slotTapped.current = true;
          void reload({ ...query, activityId, sortKey: undefined, sortType: undefined });
        }}
      />
      <ActivitySortBar
        magnifier
        sort={query}
        onSort={(sort) => reload({ ...query, ...sort, activityId: query.activityId ?? activity?.id })}
        onSearch={(name) => reload({ name })}
      />
      <PagedList
        {...list}
        paddingBottom={0}
        renderItem={({ item }) => <FlashSaleRow spu={item} activity={activity} />}
      />
    </View>
  );
}
