import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/shell/navigation/route';
import { AfterSaleTypeList } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { loadSubject } from '../afterSaleActions';
import { wordFor } from '../request';
import { RequestEditor } from './RequestEditor';
import { StoredRequest } from './StoredRequest';

/** Asks for the after-sale of one order line, changes the request, or shows how it stands. */
export function AfterSale({ route, navigation }: ScreenProps<'AfterSale'>) {
  const { id, orderSkuId, showType = 'view' } = route.params;
  const viewing = showType === 'view';
  const { value, ...state } = useLoad(
    async () => (viewing && !id ? undefined : loadSubject(id, orderSkuId)),
    [id, orderSkuId, viewing],
    { onFocus: viewing },
  );
  const type = (viewing ? value?.record?.type : undefined) ?? Number(route.params.type);
  useLayoutEffect(() => navigation.setOptions({ title: `申请${wordFor(type)}` }), [navigation, type]);

  if (viewing && value?.record) return <StoredRequest {...value} record={value.record} reload={state.reload} />;
  if (!viewing && value && AfterSaleTypeList[type])
    return <RequestEditor key={[value.record?.id, value.line.id, type].join()} {...value} type={type} />;
  return <Pending {...state} emptyText="暂无售后信息" />;
}
