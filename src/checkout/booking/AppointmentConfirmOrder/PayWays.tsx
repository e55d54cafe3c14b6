import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { cards } from '../../confirm/cards';
import { CheckRow } from '../../confirm/CheckRow';
import type { useCashier } from './useCashier';

/** By the `type` of a card. */
const cardKinds = ['秒杀卡', '砍价卡', '互动卡'];

export function PayWays({
  quote,
  card,
  byCard,
  setByCard,
}: Pick<ReturnType<typeof useCashier>, 'quote' | 'card' | 'byCard' | 'setByCard'>) {
  const cardWay = <Way icon="resource/kivo/exchange-card.png" name="兑换卡" />;
  const withoutCard = quote.loading ? '加载中...' : quote.failed ? '加载失败，点击重试' : '暂无可用兑换卡';
  return (
    <Card style={styles.card}>
      <SectionTitle title="选择支付方式" />
      <CheckRow label="微信支付" check={!byCard} onPress={() => setByCard(false)}>
        <Way icon="resource/wepay.png" name="微信支付" />
      </CheckRow>
      {card && !quote.failed ? (
        <CheckRow label="兑换卡" check={byCard} onPress={() => setByCard(true)}>
          {cardWay}
          <Text style={[cards.hint, styles.marked]}>可使用1张{cardKinds[card.type]}</Text>
        </CheckRow>
      ) : (
        <View style={cards.row}>
          {cardWay}
          <PlainTouchable
            style={[cards.row, styles.link]}
            disabled={quote.loading}
            onPress={quote.failed ? quote.reload : () => NavigationService.navigate('CardPackage')}
          >
            <Text style={[cards.hint, quote.failed && styles.marked]}>{withoutCard}</Text>
          </PlainTouchable>
          <RoundCheckBox aria-label="兑换卡" disabled />
        </View>
      )}
    </Card>
  );
}

const Way = ({ icon, name }: { icon: string; name: string }) => (
  <>
    <Image source={{ uri: picture(icon) }} style={styles.icon} />
    <Text style={cards.label}>{name}</Text>
  </>
);

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  icon: { width: 28, height: 28 },
  marked: { color: palette.primaryText },
  link: { flex: 1 },
});
