import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { showModal } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { starFillIcon } from '@/widgets/icons/star-fill';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

// The platform hasn't settled how it explains the level and its dimensions.
const UNEXPLAINED = '暂无说明';

const explain = () => showModal({ title: '等级说明', content: UNEXPLAINED, showCancel: false });

/** The stars of the current shop. */
export function StoreLevel() {
  const id = useStore(({ user }) => user.detail.shopId);
  const { value, loading, failed, reload } = useLoad(
    async () => (id && (await isSignedIn()) ? api.getShop({ id }) : null),
    [id],
  );
  useRefreshFlag(reload);

  const shop = loading || failed ? null : value;
  const stars = Math.floor(Number(shop?.overallStar) || 0);
  return (
    <ScrollView style={CommonStyles.page}>
      <Card style={styles.card}>
        <View style={styles.level}>
          <Text style={styles.caption}>我的店铺排名</Text>
          <Text style={styles.rating}>{shop?.overallStar}星</Text>
          <View style={styles.stars}>
            <Text>店铺等级：</Text>
            <View role="img" aria-label={`${stars}颗星`} style={styles.stars}>
              {[1, 2, 3, 4, 5].map((star) => (
                <Icon key={star} icon={starFillIcon} size={15} color={star <= stars ? '#FFA349' : '#EBEBEB'} />
              ))}
            </View>
          </View>
          <Text style={styles.note}>等级作用：展示在阿禾APP（商品详情页、店铺详情页），为消费者购买提供参考</Text>
        </View>
        <ListRow last title="等级说明" onPress={explain} />
      </Card>
      {failed ? (
        <RetryLine onPress={reload} />
      ) : (
        <Card style={styles.card}>
          <ListRow
            title="评级纬度"
            arrow={false}
            extra={<Text style={styles.note}>数据更新于 {shop?.updatedAt}</Text>}
          />
          <Text style={styles.dimensions}>{UNEXPLAINED}</Text>
        </Card>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  level: {
    gap: 8,
    marginLeft: 16,
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  caption: { fontSize: 16, lineHeight: 22 },
  rating: { fontSize: 32, lineHeight: 40, fontWeight: 'bold' },
  stars: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  note: { lineHeight: 18, color: palette.textLight },
  dimensions: { padding: 16, fontSize: 14, lineHeight: 20, color: palette.textLight },
});
