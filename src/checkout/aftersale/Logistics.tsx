import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { getCouriers } from '@/widgets/data';
import { passes } from '@/widgets/data/validation';
import { TenantConfigEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { tellAndLeave } from '@/widgets/navigation/leave';
import { CourierPicker } from '@/widgets/pickers/CourierPicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import type { Line } from '../parts/handedLine';
import { LineBrief } from '../parts/LineBrief';
import { loadSubject } from './afterSaleActions';

type Props = ScreenProps<'Logistics'>;

interface Parcel {
  id: Id;
  line: Line;
  address: string;
  company: string | undefined;
  number: string;
}

async function loadParcel(params: Props['route']['params']): Promise<Parcel | undefined> {
  const { record, line } = (await loadSubject(params.id)) ?? {};
  if (!record || !line) return undefined;
  const setting = await api.getTenantConfig({
    tenantId: params.tenantId ?? record.tenantId,
    name: TenantConfigEnum.RETURN_ADDRESS,
  });
  // The row of a list may be older than the shipment.
  const { returnLogisticsCompany, returnLogisticsNumber } = record.returnLogisticsNumber ? record : params;
  const couriers = returnLogisticsNumber ? await getCouriers().catch(() => []) : [];
  return {
    id: record.id,
    line,
    address: setting?.value || '请联系商家客服，获取退货地址',
    company: couriers.find(({ value }) => value === returnLogisticsCompany)?.value,
    number: returnLogisticsNumber ?? '',
  };
}

/** Where to send the goods back, and under which waybill they have gone. */
export function Logistics({ route, navigation }: Props) {
  const { value, ...state } = useLoad(() => loadParcel(route.params), [route.params.id]);
  if (!value) return <Pending {...state} emptyText="暂无售后信息" />;
  return <ParcelForm key={value.id} parcel={value} navigation={navigation} />;
}

function ParcelForm({ parcel, navigation }: Pick<Props, 'navigation'> & { parcel: Parcel }) {
  const [company, setCompany] = useState(parcel.company);
  const [number, setNumber] = useState(parcel.number);
  const [submit] = useSubmit(async () => {
    if (!passes([company, '请选择快递公司'], [number, '请输入快递单号'])) return;
    await api.editAfterSaleLogistics({
      id: parcel.id,
      returnLogisticsCompany: company!,
      returnLogisticsNumber: number,
    });
    tellAndLeave(navigation);
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FormPage>
        <Card style={styles.goods}>
          <LineBrief line={parcel.line} size={100} />
        </Card>
        <Card style={styles.rows}>
          <View style={styles.addressRow}>
            <Text style={styles.title}>收货地址</Text>
            <Text selectable style={styles.address}>
              {parcel.address}
            </Text>
          </View>
          <CourierPicker value={company} onChange={setCompany}>
            {(name) => <ListRow title="快递公司" extra={name ?? '请选择'} />}
          </CourierPicker>
          <InputRow
            last
            clearable
            label="快递单号"
            placeholder="请输入"
            style={styles.number}
            value={number}
            onChange={setNumber}
          />
        </Card>
      </FormPage>
      <FooterBar line>
        <PillButton filled size="large" text="提交" style={styles.button} onPress={submit} />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  goods: { padding: 12 },
  rows: { padding: 0 },
  addressRow: {
    flexDirection: 'row',
    gap: 20,
    marginLeft: 16,
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  title: { fontSize: 16, lineHeight: 22 },
  address: { flex: 1, fontSize: 14, lineHeight: 22 },
  number: { textAlign: 'right' },
  button: { flex: 1 },
});
