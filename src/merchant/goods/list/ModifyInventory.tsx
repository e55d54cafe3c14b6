import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantSku } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad, useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { SkuPriceCard } from '@/widgets/merchant/SkuPriceCard';
import { Label } from '../form/rows';
import { shownValues } from '../model/prices';
import { SkuList } from './SkuList';

interface StockRow {
  id: number;
  title: string;
  stock: number | string;
  typed: string;
}

/** Sets the stock of a product's variants, each by itself. */
export function ModifyInventory({ route: { params } }: ScreenProps<'ModifyInventory'>) {
  const { value, ...state } = useLoad(() => api.getSpuEditDetail({ id: params.id }), [params.id]);
  return value?.skuList ? <Stocks skus={value.skuList} /> : <Pending {...state} />;
}

function Stocks({ skus }: { skus: MerchantSku[] }) {
  const [rows, setRows] = useState(() =>
    skus.map((sku): StockRow => {
      return { id: sku.id, title: skus.length === 1 ? '标准' : shownValues(sku), stock: sku.stock, typed: '' };
    }),
  );
  const { change } = useStableCallbacks({
    change: (id: number, patch: Partial<StockRow>) =>
      setRows((now) => now.map((row) => (row.id === id ? { ...row, ...patch } : row))),
  });
  return <SkuList data={rows} renderItem={({ item }) => <StockCard row={item} change={change} />} />;
}

interface CardProps {
  row: StockRow;
  change: (id: number, patch: Partial<StockRow>) => void;
}

const StockCard = memo(function StockCard({ row: { id, title, stock, typed }, change }: CardProps) {
  const [save] = useSubmit(async () => {
    await api.editSingleSkuStock({ skuId: id, stock: typed });
    showToast({ title: '修改成功', icon: 'success' });
    change(id, { stock: typed });
  }, '');
  return (
    <SkuPriceCard title={title}>
      <View style={styles.row}>
        <Label label="当前库存" />
        <Text style={styles.stock}>{stock}</Text>
      </View>
      <View style={styles.row}>
        <Label label="修改库存" />
        <TextInput
          aria-label="修改库存"
          inputMode="numeric"
          placeholder="请输入当前库存数量"
          style={styles.input}
          value={typed}
          onChangeText={(text) => change(id, { typed: text })}
        />
        <PlainTouchable style={styles.button} onPress={save}>
          <Text style={styles.confirm}>确认</Text>
        </PlainTouchable>
      </View>
    </SkuPriceCard>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 40 },
  stock: { paddingLeft: 12, fontSize: 16, fontWeight: '600' },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 6,
    fontSize: 14,
    backgroundColor: palette.bgColor,
  },
  button: { height: 40, paddingHorizontal: 4, justifyContent: 'center' },
  confirm: { fontSize: 14, fontWeight: '600', color: colors.merchant },
});
