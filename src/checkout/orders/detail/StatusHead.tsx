import { ImageBackground, StyleSheet } from 'react-native';
import type { Order } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { OrderStatusList } from '@/widgets/enums';
import { statusText } from '../../orders';

export const StatusHead = ({ order }: { order?: Order }) => (
  <ImageBackground source={{ uri: picture('resource/v2/order-status.png') }} style={styles.head}>
    <Text style={styles.status}>{order && OrderStatusList[order.status]}</Text>
    <Text style={styles.text}>{order && statusText(order)}</Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  head: {
    height: 120,
    paddingHorizontal: 24,
    paddingBottom: 16,
    gap: 8,
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  status: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: colors.inverse },
  text: { fontSize: 14, lineHeight: 20, color: colors.inverse },
});
