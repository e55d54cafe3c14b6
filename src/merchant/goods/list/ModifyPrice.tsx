import { api } from '@/shell/api';
import type { SkuPriceChange } from '@/shell/api/app/merchant';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { markChanged, useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { useServiceRate } from '../model/useServiceRate';
import { PriceForm } from './PriceForm';

async function send(rows: SkuPriceChange[]) {
  await api.editSkuPrice({ list: rows.map((row) => ({ ...row, skuId: row.id })) });
  showToast({ title: '修改成功', icon: 'success' });
  markChanged();
}

/** The prices of goods that the shop sells by itself. */
export function ModifyPrice({ route: { params } }: ScreenProps<'ModifyPrice'>) {
  const serviceRate = useServiceRate();
  const { value, ...state } = useLoad(() => api.getSpuEditDetail({ id: params.id }), [params.id]);
  if (!value?.spu) return <Pending {...state} />;
  return <PriceForm detail={value} capped="costPrice" serviceRate={serviceRate} send={send} />;
}
