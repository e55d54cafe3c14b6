import { StyleSheet, View } from 'react-native';
import type { CustomPageBlock } from '@/shell/api/app/web';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { CouponTypeEnum } from '../enums';
import { Gradient } from '../Gradient';
import { PlainTouchable } from '../PlainTouchable';

const monthAndDay = (time: string | null | undefined) => (time ?? '').slice(5, 10);

export function CouponTicket({ coupon }: { coupon: NonNullable<CustomPageBlock['coupon']> }) {
  const { id, title, type, minAmount, discountAmount, startTime, endTime } = coupon;
  return (
    <View style={styles.ticket}>
      <View style={styles.left}>
        <View style={styles.amount}>
          <Text style={styles.yuan}>￥</Text>
          <Text style={styles.number}>{discountAmount}</Text>
        </View>
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.more} numberOfLines={1}>
            有效期：{monthAndDay(startTime)}至{monthAndDay(endTime)}
          </Text>
          <Text style={styles.more} numberOfLines={1}>
            {type === CouponTypeEnum.ALL ? '全场' : '指定商品'}消费满{minAmount}元可用
          </Text>
        </View>
      </View>
      <View style={styles.tear} />
      <View style={styles.right}>
        <PlainTouchable style={styles.touch} onPress={() => NavigationService.navigate('CouponList', { couponId: id })}>
          <Gradient colors={['#ff4e2c', '#ff5c37']} style={styles.button}>
            <Text style={styles.claim}>领取</Text>
          </Gradient>
        </PlainTouchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: { flexDirection: 'row', alignItems: 'center', height: 100, margin: 14 },
  left: {
    flex: 3,
    flexDirection: 'row',
    alignItems: 'center',
    height: 100,
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  amount: { flexDirection: 'row', justifyContent: 'center', width: 78 },
  yuan: { marginTop: 4, fontWeight: 'bold', color: palette.primaryText },
  number: { fontSize: 28, fontWeight: 'bold', color: palette.primaryText },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 14, fontWeight: '500' },
  more: { color: palette.textLight },
  tear: { height: 80, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: '#e0e3e3' },
  right: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: 100,
    borderRadius: 10,
    backgroundColor: '#fff',
  },
  touch: { justifyContent: 'center', height: 44 },
  button: { alignItems: 'center', justifyContent: 'center', minWidth: 70, height: 28, borderRadius: 14 },
  claim: { fontSize: 14, fontWeight: 'bold', color: '#fff' },
});
