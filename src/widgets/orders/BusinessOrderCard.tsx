import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MerchantOrder, OrderSku } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Card } from '../layout/Card';
import { OrderLine } from './OrderLine';
import type { OrderMode } from './orderModes';
import { OrderStatusMark } from './StatusMark';

interface Props {
  order: Pick<MerchantOrder, 'userId' | 'status' | 'logisticsStatus' | 'orderSkuList'>;
  mode?: OrderMode;
  /** Shown left of the status. The whole row leads to the buyer's name card. */
  head: ReactNode;
  /** The row under the name of a line's goods. */
  figures: (line: OrderSku) => ReactNode;
  onLine: (line: OrderSku) => void;
  /** Shown below the goods. */
  children: ReactNode;
}

export const pieceCount = ({ orderSkuList }: Props['order']) =>
  (orderSkuList ?? []).reduce((sum, { count }) => sum + (Number(count) || 0), 0);

/** One order in the lists of merchants and operators. */
export const BusinessOrderCard = ({ order, mode, head, figures, onLine, children }: Props) => (
  <Card tight>
    <PlainTouchable style={styles.head} onPress={() => NavigationService.navigate('Card', { userId: order.userId })}>
      {head}
      <OrderStatusMark order={order} mode={mode} />
    </PlainTouchable>
    <View style={styles.lines}>
      {order.orderSkuList?.map((line) => (
        <OrderLine key={line.id} line={line} onPress={() => onLine(line)}>
          {figures(line)}
        </OrderLine>
      ))}
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  lines: { marginTop: -8 },
});
