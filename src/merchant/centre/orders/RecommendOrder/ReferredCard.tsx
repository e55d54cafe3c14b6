import { StyleSheet, View } from 'react-native';
import type { RecommendedOrderRow } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PayStatusEnum } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { listCard } from '../../parts/salesLook';

interface Props {
  row: RecommendedOrderRow;
  filtered: boolean;
  onFilter: () => void;
}

export const ReferredCard = ({ row, filtered, onFilter }: Props) => (
  <Card tight>
    <View style={[CommonStyles.between, CommonStyles.cellBorder, styles.head]}>
      <Text style={listCard.time}>{row.createdAt}</Text>
      <Text style={styles.text}>{PayStatusEnum[row.status]}</Text>
    </View>
    <View style={styles.body}>
      <View style={styles.referrer}>
        <Avatar uri={row.userAvatar} size={50} />
        <Text numberOfLines={1}>{row.userNickname}</Text>
        <Text style={styles.tag}>推荐人</Text>
      </View>
      <View style={styles.goods}>
        <Text style={styles.text} numberOfLines={2}>
          {row.productName}
        </Text>
        <Text style={styles.amount}>¥{priceFormat(row.payAmount)}</Text>
        <View style={styles.buttons}>
          <Button text="仅看他的" plain={filtered} onPress={onFilter} />
          <Button
            text="订单详情"
            onPress={() => NavigationService.navigate('BusinessOrderDetail', { orderId: row.orderId })}
          />
        </View>
      </View>
    </View>
  </Card>
);

const Button = ({ text, plain, onPress }: { text: string; plain?: boolean; onPress: () => void }) => (
  <PlainTouchable style={styles.touch} onPress={onPress}>
    <Gradient colors={plain ? ['#fff', '#fff'] : ['#00e08d', '#00c9a2']} style={[styles.pill, plain && styles.outline]}>
      <Text style={{ color: plain ? '#000' : colors.inverse }}>{text}</Text>
    </Gradient>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  head: { height: 40 },
  text: { fontSize: 14, lineHeight: 20 },
  body: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingBottom: 4 },
  referrer: { width: 72, alignItems: 'center', gap: 4, paddingBottom: 8 },
  tag: {
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 8,
    fontSize: 10,
    lineHeight: 16,
    color: '#00A583',
    backgroundColor: colors.merchantLight,
  },
  goods: { flex: 1 },
  amount: { marginTop: 4, fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#FB622C' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 'auto' },
  touch: { height: 40, justifyContent: 'center' },
  pill: { width: 76, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  outline: { borderWidth: 1, borderColor: '#ebebeb' },
});
