import { StyleSheet, View } from 'react-native';
import exchangeIcon from '@/asset/img/app/after-sale1.png';
import returnIcon from '@/asset/img/app/after-sale2.png';
import refundIcon from '@/asset/img/app/after-sale3.png';
import { Image } from '@/platform/Image';
import type { AfterSaleRow } from '@/shell/api/app/afterPurchase';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { AfterSaleStatusEnum, AfterSaleStatusList, AfterSaleTypeList } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { AfterSaleCard } from '@/widgets/orders/AfterSaleCard';
import { openReturnForm } from './afterSaleActions';
import { refundedOf, wordFor } from './request';

const { PROCESSING, REFUNDED, CONFIRM } = AfterSaleStatusEnum;

/** By type. */
const icons = [refundIcon, returnIcon, exchangeIcon];

export function RequestRow({ row, onOpen }: { row: AfterSaleRow; onOpen: () => void }) {
  const { type, status } = row;
  const refunded = refundedOf(row);
  return (
    <AfterSaleCard
      record={row}
      onPress={onOpen}
      head={
        <View style={styles.type}>
          {icons[type] !== undefined && <Image source={icons[type]} style={styles.icon} />}
          <Text style={styles.text}>{AfterSaleTypeList[type]}</Text>
        </View>
      }
      figures={
        <Text style={styles.text}>
          申请退款: <PriceLabel price={row.applyAmount} />
        </Text>
      }
    >
      <Text
        style={[styles.text, styles.status, (status === PROCESSING || status === CONFIRM) && styles.open]}
        onPress={onOpen}
      >
        {AfterSaleStatusList[status]}
        {status === REFUNDED && `  ${wordFor(type)}成功`}
      </Text>
      <View style={styles.buttons}>
        {refunded !== null && (
          <Text style={[styles.text, styles.refunded]}>
            已退款金额: <PriceLabel price={refunded} />
          </Text>
        )}
        {status === CONFIRM && (
          <PillButton text="填写退货物流" color={palette.primaryText} onPress={() => openReturnForm(row)} />
        )}
        <PillButton text="查看详情" onPress={onOpen} />
      </View>
    </AfterSaleCard>
  );
}

const styles = StyleSheet.create({
  type: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  icon: { width: 18, height: 18 },
  text: { fontSize: 14, lineHeight: 20 },
  status: {
    marginTop: 4,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 6,
    overflow: 'hidden',
    fontWeight: '500',
    backgroundColor: palette.bgColor,
  },
  open: { color: palette.primaryText },
  refunded: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8, paddingVertical: 8 },
});
