import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api } from '@/shell/api';
import type { ProductDetailReply, ProductQuery, Sku } from '@/shell/api/app/product';
import { showAlert, showNotice, showToast } from '@/shell/dialogs';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions } from '@/shell/store';
import { splitList } from '@/widgets/data';
import { ActivityEnum, ShopTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';
import { isIdle } from '../product/rules';
import { bookingDays, bookingSlots, isFree } from './slots';

const activityOfKind: Record<number, string> = {
  [ShopTypeEnum.GOODS]: ActivityEnum.PROJECT,
  [ShopTypeEnum.EXPERIENCE]: ActivityEnum.EXPERIENCE,
  [ShopTypeEnum.APPLY]: ActivityEnum.APPLY,
};

export type Booking = ReturnType<typeof useBooking>;

/** From "立即预约" to the cashier; in between the sheet has a day and an hour chosen. */
export function useBooking({ spu, activity, appointmentSetting: setting }: ProductDetailReply, query: ProductQuery) {
  const navigation = useNavigation();
  const spuId = parseInt(String(query.spuId));
  const [days] = useState(() => bookingDays(setting));
  const [dayIndex, setDayIndex] = useState(0);
  const [slots, setSlots] = useState(() => bookingSlots(setting));
  const [hour, setHour] = useState<number>();
  const [visible, setVisible] = useState(false);
  const latestQuery = useRef(0);
  /** The request for the SKUs, pending or done. Forgotten when none came, so that the next tap asks again. */
  const skus = useRef<Promise<Sku[]>>(undefined);

  /** Returns whether the hours of that day are displayed now. */
  async function loadHours(index: number) {
    const turn = ++latestQuery.current;
    const { date = null, nextDate = null } = days[index] ?? {};
    const counts = await api.getSpuAppointmentByDate({ spuId, startTime: date, endTime: nextDate });
    if (turn !== latestQuery.current) return false;
    if (!Array.isArray(counts)) {
      showToast({ title: '暂无数据', icon: 'fail' });
      return false;
    }
    const fresh = bookingSlots(setting, counts);
    setSlots(fresh);
    setHour((chosen) => fresh.find((slot) => slot.hour === chosen && isFree(slot))?.hour);
    return true;
  }

  async function loadSkus(): Promise<Sku[]> {
    const saleIdle = activity?.activityType === ActivityEnum.FLASH_SALE && isIdle(activity);
    try {
      const skuList = await api.getSkuList({ ...query, ...(saleIdle && { activityType: null, activityId: null }) });
      if (skuList?.length) return skuList;
      if (navigation.isFocused()) showNotice('该商品已下架');
    } catch (error) {
      reportUnlessTold(error);
    }
    skus.current = undefined;
    return [];
  }

  const [open] = useSubmit(async () => {
    skus.current = loadSkus();
    if ((await loadHours(dayIndex)) && navigation.isFocused()) setVisible(true);
  }, '');

  const [toCashier] = useSubmit(async (date: string, active: number) => {
    const skuList = await (skus.current ?? loadSkus());
    if (!skuList.length || !navigation.isFocused()) return;
    const pictures = { imageList: splitList(spu.imageList), content: splitList(spu.content) };
    dispatch(
      OrderActions.updateAppointmentItemList({
        activityType: activityOfKind[spu.shopSpuType ?? -1] ?? '',
        activityId: spu.id,
        active,
        date,
        spuId,
        spu: { ...spu, ...pictures, salesLabel: humanizedNum(spu.sales) },
        skuList: skuList.map((sku) => ({ ...sku, image: sku.image || spu.mainImage })),
      }),
    );
    setVisible(false);
    NavigationService.navigate('AppointmentConfirmOrder');
  }, '');

  return {
    visible,
    open,
    close: () => setVisible(false),
    days,
    dayIndex,
    chooseDay(index: number) {
      setDayIndex(index);
      setHour(undefined);
      setSlots(bookingSlots(setting));
      loadHours(index).catch(reportUnlessTold);
    },
    slots,
    hour,
    toggleHour: (tapped: number) => setHour(tapped === hour ? undefined : tapped),
    book() {
      const day = days[dayIndex];
      if (day && hour !== undefined) void toCashier(day.date, hour);
      else showAlert('请选择日期');
    },
  };
}
