import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SpuTypeEnum } from '@/widgets/enums';
import { checkCircleFillIcon } from '@/widgets/icons/check-circle-fill';
import { Icon } from '@/widgets/icons/Icon';
import { InviteShareSheet } from '@/widgets/sharing/InviteShareSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const kinds: Record<number, { title: string; records: string; route: 'FreeIncome' | 'Balance' }> = {
  [SpuTypeEnum.NORMAL]: { title: '下单成功', records: '查看免单记录', route: 'FreeIncome' },
  [SpuTypeEnum.EXCHANGE]: { title: '兑换成功', records: '查看兑换记录', route: 'Balance' },
};

/** Ends a purchase from the exchange balance. */
export function ConfirmSuccess({ route, navigation }: ScreenProps<'ConfirmSuccess'>) {
  const { title, records, route: target } = kinds[Number(route.params.type)] ?? { title: '' };
  const price = Number(route.params.price);
  const cardPoint = useStore((state) => state.user.detail.cardPoint);
  const [shares, setShares] = useState(false);

  useLayoutEffect(() => {
    const open = () => target && NavigationService.navigate(target);
    navigation.setOptions({
      title,
      headerRight: () => (
        <PlainTouchable style={styles.orders} onPress={open}>
          <Text style={styles.ordersText}>我的订单</Text>
        </PlainTouchable>
      ),
    });
  }, [navigation, title, target]);

  return (
    <ScrollView style={CommonStyles.page}>
      <View style={styles.card}>
        <Icon icon={checkCircleFillIcon} size={88} color="#07C160" />
        <View style={styles.bar} />
        <Text style={styles.title}>{`恭喜${title}`}</Text>
        {Number.isFinite(price) && price !== 0 && (
          <View style={styles.balance}>
            <Text style={styles.amount}>{`扣减余额：${price}`}</Text>
            <Text style={styles.amount}>{`还剩余额：${cardPoint ?? 0}`}</Text>
          </View>
        )}
        <View style={styles.buttons}>
          {target && (
            <PlainTouchable
              style={[CommonStyles.btpButton, styles.records]}
              onPress={() => NavigationService.navigate(target)}
            >
              <Text style={styles.recordsText}>{records}</Text>
            </PlainTouchable>
          )}
          <GradientButton
            text="立即分享"
            style={styles.share}
            gradientStart={palette.primary}
            onPress={() => setShares(true)}
          />
        </View>
      </View>
      <InviteShareSheet visible={shares} close={() => setShares(false)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  orders: { height: 40, paddingHorizontal: 16, justifyContent: 'center' },
  ordersText: { fontSize: 14, color: palette.textLight },
  card: {
    margin: 12,
    paddingVertical: 40,
    paddingHorizontal: 24,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: colors.surface,
  },
  bar: { width: 40, height: 4, marginTop: 16, borderRadius: 2, backgroundColor: palette.border },
  title: { marginTop: 16, fontSize: 20, lineHeight: 28, fontWeight: '600' },
  balance: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 24,
    rowGap: 4,
    marginTop: 12,
  },
  amount: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12, marginTop: 40 },
  records: { flex: 1, paddingHorizontal: 0 },
  recordsText: { fontSize: 16, color: palette.primary },
  share: { flex: 1 },
});
