import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api, isRefusal } from '@/shell/api';
import type { LotteryRecord } from '@/shell/api/app/lottery';
import type { UserAddress } from '@/shell/api/app/order';
import { art } from '@/shell/config';
import { confirmed } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { CoinProductTypeList, PrizeTypeEnum, PrizeTypeList } from '@/widgets/enums';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { usePickedAddress } from '@/widgets/hooks/usePickedAddress';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { PagedList } from '@/widgets/lists/PagedList';
import { orderCardStyles as look } from './orderCardStyles';

/** The user's draws. Goods that were won are claimed here, by giving an address. */
export function LotteryList() {
  const records = usePagedList(api.getLotteryRecordPage);
  const claiming = useRef(0);
  const [claim, busy] = useSubmit(async ({ id: addressId, mergerName }: UserAddress) => {
    const lotteryRecordId = claiming.current;
    if (!(await confirmed(`是否选择${mergerName}为收货地址？`))) return;
    const coinOrderId = await api.createCoinOrderWithAddress({ addressId, lotteryRecordId }).catch((error) => {
      if (isRefusal(error)) void records.reload();
      throw error;
    });
    records.change(lotteryRecordId, { addressStatus: 1, coinOrderId });
  });
  const pickAddress = usePickedAddress(claim);
  function startClaim({ id }: LotteryRecord) {
    if (busy) return;
    claiming.current = id;
    pickAddress();
  }

  return (
    <PagedList
      {...records.list}
      paddingBottom={0}
      wrapStyle={look.page}
      header={
        <Gradient down colors={['#FFD9D2', palette.bgColor]} style={styles.band}>
          <Image source={art('redord_history_image%402x')} style={styles.gift} />
        </Gradient>
      }
      renderItem={({ item }) => <Draw record={item} onClaim={() => startClaim(item)} />}
    />
  );
}

function Draw({ record, onClaim }: { record: LotteryRecord; onClaim: () => void }) {
  const { name, type, prizeType, prizeName, prizeImage, costCoin, createdAt, addressStatus, coinOrderId } = record;
  const next = addressStatus
    ? { text: '查看订单详情', onPress: () => NavigationService.navigate('LotteryOrder', { coinOrderId: coinOrderId! }) }
    : { text: '选择收货地址', color: palette.primaryText, onPress: onClaim };
  return (
    <Card style={styles.card}>
      <View style={look.between}>
        <Text style={styles.title} numberOfLines={1}>
          {name}
        </Text>
        <Text style={look.status}>{PrizeTypeList[prizeType]}</Text>
      </View>
      <View style={look.goods}>
        <Image source={{ uri: prizeImage }} style={[look.picture, styles.prize]} />
        <View style={look.texts}>
          <Text style={look.name} numberOfLines={2}>
            奖品：{prizeName}
          </Text>
          <Text style={look.light}>{createdAt}</Text>
          <Text style={look.light} numberOfLines={1}>
            {CoinProductTypeList[type]}已支付：{costCoin}游币
          </Text>
        </View>
      </View>
      {prizeType === PrizeTypeEnum.PRIZE && <PillButton key={next.text} {...next} style={styles.next} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  band: { height: 180, alignItems: 'center', justifyContent: 'center' },
  gift: { width: 235, height: 133 },
  card: { borderRadius: 15 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  prize: { width: 68, height: 68 },
  next: { alignSelf: 'flex-end', marginTop: 4, marginBottom: -6 },
});
