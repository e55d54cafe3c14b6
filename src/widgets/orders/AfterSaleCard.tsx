import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AfterSaleRow } from '@/shell/api/app/afterPurchase';
import { Card } from '../layout/Card';
import { OrderLine } from './OrderLine';

interface Props {
  record: Partial<Pick<AfterSaleRow, 'image' | 'productName' | 'specValues'>>;
  /** A row above the goods. */
  head: ReactNode;
  /** A row beside the picture, under the name: amount and count. */
  figures: ReactNode;
  /** Of the goods. */
  onPress: () => void;
  /** Shown below the goods. */
  children: ReactNode;
}

/** One request in a list of after-sales. */
export const AfterSaleCard = ({ record, head, figures, onPress, children }: Props) => (
  <Card tight>
    <View style={styles.head}>{head}</View>
    <OrderLine line={record} onPress={onPress}>
      {figures}
    </OrderLine>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40, marginBottom: -4 },
});
