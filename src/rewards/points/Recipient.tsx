import { StyleSheet, View } from 'react-native';
import type { OrderAddress } from '@/shell/api/app/order';
import { Text } from '@/shell/text';
import { addressLabel } from '@/widgets/data';
import { orderCardStyles as look } from './orderCardStyles';

export const Recipient = ({ address: { name, phone, mergerName, address } }: { address: OrderAddress }) => (
  <View style={look.texts}>
    <Text style={[look.name, styles.bold]}>
      {name} {phone}
    </Text>
    <Text style={look.light}>{addressLabel(mergerName, address, 2)}</Text>
  </View>
);

const styles = StyleSheet.create({ bold: { fontWeight: 'bold' } });
