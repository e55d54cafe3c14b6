import { useLayoutEffect } from 'react';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { useStore } from '@/shell/store';
import { SpuTypeMap } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { loadDraft, newDraft } from '../../model/draft';
import { useServiceRate } from '../../model/useServiceRate';
import { Editor } from './Editor';

/** Publishes a product, or edits a stored one. */
export function GoodsEdit({ route: { params }, navigation }: ScreenProps<'GoodsEdit'>) {
  const { id } = params;
  const type = params.type === undefined ? undefined : Number(params.type);
  const title = id ? '编辑商品' : `发布${SpuTypeMap[type ?? -1] ?? '商品'}`;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const tenantId = useStore(({ user }) => user.detail.shopId);
  const { value: stored, ...state } = useLoad(async () => (id ? api.getSpuEditDetail({ id }) : null), [id]);
  const freights = useLoad(async () => (tenantId ? api.getFreightList({ tenantId }) : null), [tenantId]);
  const units = useLoad(() => api.getUnitList(), []);
  const serviceRate = useServiceRate();

  if (id && !stored?.spu) return <Pending {...state} />;
  return (
    <Editor
      key={id ? stored?.spu.id : `new ${type}`}
      first={() => (id && stored ? loadDraft(stored) : newDraft(type))}
      serviceRate={serviceRate}
      units={{ ...units, options: (units.value ?? []).map(({ unit }) => ({ label: unit, value: unit })) }}
      freights={{ ...freights, options: (freights.value ?? []).map((one) => ({ label: one.name, value: one.id })) }}
    />
  );
}
