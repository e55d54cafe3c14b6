import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { SkuPriceChange } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { AuditStatusEnum, SpuAuditStatusList } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';
import { useServiceRate } from '../model/useServiceRate';
import { PriceForm } from './PriceForm';

/** Asks the platform for other supply prices, for goods of its malls. */
export function ChangePrice({ route: { params }, navigation }: ScreenProps<'ChangePrice'>) {
  const serviceRate = useServiceRate();
  const { value, ...state } = useLoad(() => api.getSpuEditDetail({ id: params.id }), [params.id]);
  if (!value?.spu) return <Pending {...state} />;
  const { auditStatus, auditMessage } = value.spu;

  async function send(skuList: SkuPriceChange[]) {
    await api.editChangePrice({ skuList, spuId: params.id });
    leaveSaved(navigation, '已提交修改，待审核');
  }

  return (
    <PriceForm detail={value} capped="changePrice" serviceRate={serviceRate} send={send}>
      <View style={styles.audit}>
        <Text style={styles.text}>
          审核状态：
          <Text
            style={[styles.text, { color: auditStatus === AuditStatusEnum.PASS ? colors.merchant : colors.invalid }]}
          >
            {SpuAuditStatusList[auditStatus]}
          </Text>
        </Text>
        {!!auditMessage && (
          <Text style={styles.text}>
            审核回复：<Text style={[styles.text, styles.bold]}>{auditMessage}</Text>
          </Text>
        )}
      </View>
    </PriceForm>
  );
}

const styles = StyleSheet.create({
  audit: { gap: 4, marginTop: 12, paddingTop: 12, borderTopWidth: 1, borderColor: palette.border },
  text: { fontSize: 14, lineHeight: 20 },
  bold: { fontWeight: 'bold' },
});
