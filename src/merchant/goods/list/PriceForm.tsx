import { memo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantSku, SkuPrice, SkuPriceChange, SpuEditDetail } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { showToast } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { rememberTry } from '@/widgets/data/rememberTry';
import { useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ManagedGoodsCard } from '@/widgets/merchant/ManagedGoodsCard';
import { SkuPriceCard } from '@/widgets/merchant/SkuPriceCard';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { isAboveCap, loadPriceRow, priceRange, typePrice, withPresentPrices, type CappedPrice } from '../model/prices';
import type { ServiceRate } from '../model/useServiceRate';
import { SkuList } from './SkuList';

const labels: Record<SkuPrice, string> = {
  price: '销售价',
  originalPrice: '划线价',
  costPrice: '供货价',
  changePrice: '修改供货价',
};

interface Props {
  detail: SpuEditDetail;
  /** With "changePrice" the other prices can only be read. */
  capped: CappedPrice;
  serviceRate: ServiceRate;
  send: (rows: SkuPriceChange[]) => Promise<void>;
  /** At the foot of the product's card. */
  children?: ReactNode;
}

export function PriceForm({ detail: { spu, skuList }, capped, serviceRate, send, children }: Props) {
  const skus = skuList ?? [];
  const rowsOf = (list: MerchantSku[]) => list.map((sku) => loadPriceRow(sku, capped));
  const [rows, setRows] = useState(() => rowsOf(skus));
  const known = useRef([rows]);
  const single = skus.length === 1;
  const { minPrice, maxPrice } = priceRange(skus);

  const { onType } = useStableCallbacks({
    onType(row: SkuPriceChange, field: SkuPrice, text: string) {
      const typed = typePrice(row, field, text, serviceRate.known ?? 0);
      if (typed === 'aboveCap') showToast({ title: '供货价不得大于销售价减去平台服务费', icon: 'fail' });
      else setRows((now) => now.map((one) => (one.id === row.id ? typed : one)));
    },
  });
  const [confirm] = useSubmit(async () => {
    const rate = await serviceRate.need();
    const present = await api.getSpuEditDetail({ id: spu.id });
    const changed = withPresentPrices(rows, known.current, rowsOf(present?.skuList ?? []));
    const tooHigh = changed.findLast((row) => isAboveCap(row[capped], row.price, rate));
    if (tooHigh) return showToast({ title: `${tooHigh.specValues}${labels[capped]}异常`, icon: 'fail' });
    await send(changed).catch(rememberTry(known.current, rows));
    known.current = [changed];
    setRows(changed);
  }, '');

  return (
    <View style={CommonStyles.page}>
      <SkuList
        data={rows}
        ListHeaderComponent={
          <>
            <ManagedGoodsCard
              spu={{ ...spu, minPrice, maxPrice: single ? undefined : maxPrice }}
              size={60}
              nameLines={1}
              note={spu.description}
            >
              {children}
            </ManagedGoodsCard>
            <Text style={styles.caption}>修改价格为</Text>
          </>
        }
        renderItem={({ item }) => <PriceCard row={item} single={single} capped={capped} onType={onType} />}
      />
      <FooterBar padding={15}>
        <PillButton text="确认" size="large" filled color="#005bf0" style={styles.confirm} onPress={confirm} />
      </FooterBar>
    </View>
  );
}

interface CardProps {
  row: SkuPriceChange;
  single: boolean;
  capped: CappedPrice;
  onType: (row: SkuPriceChange, field: SkuPrice, text: string) => void;
}

const PriceCard = memo(function PriceCard({ row, single, capped, onType }: CardProps) {
  const fields = [...new Set<SkuPrice>(['price', 'originalPrice', 'costPrice', capped])];
  return (
    <SkuPriceCard title={single ? '标准规格' : row.specValues}>
      {fields.map((field) => {
        const readOnly = capped === 'changePrice' && field !== capped;
        return (
          <View key={field} style={styles.line}>
            <Text style={styles.label}>{labels[field]}：</Text>
            <View style={[styles.box, readOnly && styles.fixed]}>
              <Text style={styles.yuan}>¥</Text>
              <TextInput
                aria-label={labels[field]}
                inputMode="decimal"
                placeholder="请输入"
                readOnly={readOnly}
                style={styles.input}
                value={String(row[field] ?? '')}
                onChangeText={(text) => onType(row, field, text)}
              />
            </View>
          </View>
        );
      })}
    </SkuPriceCard>
  );
});

const styles = StyleSheet.create({
  caption: { marginTop: 16, marginHorizontal: 24, fontSize: 14, color: colors.textHint },
  confirm: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', marginVertical: 4 },
  label: { width: 92, fontSize: 14 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 6,
  },
  fixed: { backgroundColor: '#eee' },
  yuan: { fontSize: 14, color: colors.textHint },
  input: { flex: 1, minWidth: 0, height: 40, paddingHorizontal: 8, paddingVertical: 0, fontSize: 14 },
});
