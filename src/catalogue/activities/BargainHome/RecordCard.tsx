import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { BargainRecordDetail } from '@/shell/api/app/marketing';
import { colors } from '@/shell/colors';
import { DecimalMath } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { parseTime } from '@/widgets/data';
import { SpuTypeEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Countdown } from '@/widgets/indicators/Countdown';
import { ProgressBar } from '@/widgets/indicators/ProgressBar';
import { Card } from '@/widgets/layout/Card';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { DealStyles } from '../DealStyles';
import { RecordButtons } from './RecordButtons';

const ACCENT = '#fe3236';

/** Whose bargain it is, for what, and how far it has come. */
export function RecordCard({ record, onCut }: { record: BargainRecordDetail; onCut: () => void }) {
  const { spuId, skuPrice, bargainAmount, maxBargainAmount, helperCount, maxHelperCount } = record;
  const end = (parseTime(record.createdAt)?.getTime() ?? 0) + Number(record.validTime);
  const [now, setNow] = useState(() => Date.now());
  const running = !record.status && end > now;
  const productPage = record.shopType === SpuTypeEnum.SHOP ? 'ShopSpuDetail' : 'ProductDetail';
  return (
    <Card spacing={44} style={styles.card}>
      <Avatar uri={record.avatar} size={64} style={styles.avatar} />
      <View style={styles.time}>
        {running && <Countdown end={end} onEnd={() => setNow(end)} />}
        <Text>{running ? '后结束' : '已结束'}</Text>
      </View>
      <PlainTouchable style={styles.product} onPress={() => NavigationService.navigate(productPage, { spuId })}>
        <Image source={{ uri: record.mainImage }} style={[DealStyles.picture, styles.picture]} />
        <View style={DealStyles.texts}>
          <Text style={DealStyles.name} numberOfLines={2}>
            {record.spuName}
          </Text>
          <PriceLabel price={skuPrice} size="large" color={ACCENT} />
        </View>
        <Icon icon={caretRightIcon} size={14} color={palette.info} />
      </PlainTouchable>
      <Text style={styles.standing}>
        已砍<Text style={styles.amount}>{bargainAmount}</Text>元，仅差
        <Text style={styles.amount}>{DecimalMath.sub(maxBargainAmount, bargainAmount)}</Text>元
      </Text>
      <View style={styles.progress}>
        <View style={CommonStyles.between}>
          <Text style={[DealStyles.tag, styles.tag]}>砍价名额{maxHelperCount}份</Text>
          <Text style={[DealStyles.tag, styles.tag]}>已砍{helperCount}份</Text>
        </View>
        <ProgressBar
          progress={DecimalMath.div(DecimalMath.mul(helperCount, 100), maxHelperCount)}
          boxStyle={styles.track}
          itemStyle={styles.bar}
        />
        <View style={CommonStyles.between}>
          <Text style={DealStyles.struck}>项目原价：￥{skuPrice}</Text>
          <Text>
            砍成价格
            <PriceLabel price={DecimalMath.sub(skuPrice, maxBargainAmount)} color={ACCENT} />
          </Text>
        </View>
      </View>
      <RecordButtons record={record} running={running} onCut={onCut} />
      <Text style={styles.hint}>
        邀请{maxHelperCount}位好友，最多可帮砍￥{maxBargainAmount}元哦~
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  avatar: { alignSelf: 'center', marginTop: -48, borderWidth: 3, borderColor: colors.inverse },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, marginTop: -4 },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 10,
    backgroundColor: '#FFF6F3',
  },
  picture: { width: 80, height: 80 },
  standing: { fontSize: 16, lineHeight: 28, fontWeight: '500', textAlign: 'center' },
  amount: { fontSize: 20, fontWeight: 'bold', color: ACCENT },
  progress: { gap: 8 },
  tag: { paddingHorizontal: 8, fontSize: 12, lineHeight: 20, color: ACCENT, backgroundColor: '#FFF0EE' },
  track: { height: 12, backgroundColor: '#fed8d5' },
  bar: { height: 12, backgroundColor: ACCENT },
  hint: { textAlign: 'center', color: palette.textLight },
});
