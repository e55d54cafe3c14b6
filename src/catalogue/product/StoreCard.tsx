import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ProductDetailReply } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ShopLevelList } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { openStore } from '@/widgets/navigation/openStore';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ProductCardGrid } from './ProductCards';
import { scoreLevel } from './rules';

/** Who sells the product, and what else they recommend. */
export const StoreCard = memo(function StoreCard({ detail }: { detail: ProductDetailReply }) {
  const { spu, tenantInfoVO: store, recommendSpuList } = detail;
  if (!store?.id) return null;
  const level = ShopLevelList[store.shopLevel ?? -1];
  const scores = [
    ['宝贝描述:', store.star],
    ['卖家服务:', store.serviceStar],
    ['物流服务:', store.valueStar],
  ] as const;
  const openAll = () => openStore(spu, 'product');
  return (
    <Card tight spacing={8} style={styles.card}>
      <PlainTouchable style={styles.touch} onPress={() => openStore(spu)}>
        <View style={styles.store}>
          <Image source={{ uri: store.avatar }} style={styles.avatar} />
          <View style={styles.names}>
            <Text style={styles.name} numberOfLines={2}>
              {store.tenantNickname}
            </Text>
            {!!level && <Text style={styles.level}>{level}</Text>}
          </View>
        </View>
        <View style={styles.scores}>
          {scores.map(([name, score]) => {
            const grade = scoreLevel(score);
            return (
              <Text key={name} style={styles.score}>
                {name} {score || '暂无'}
                {grade && <Text style={{ color: grade.color }}> {grade.label}</Text>}
              </Text>
            );
          })}
        </View>
      </PlainTouchable>
      <View style={styles.buttons}>
        <PlainTouchable style={[CommonStyles.btpButton, styles.button]} onPress={openAll}>
          <Text style={styles.buttonText}>全部宝贝</Text>
        </PlainTouchable>
        <PlainTouchable style={[CommonStyles.btpButton, styles.button]} onPress={() => openStore(spu)}>
          <Text style={styles.buttonText}>进店逛逛</Text>
        </PlainTouchable>
      </View>
      {!!recommendSpuList?.length && (
        <View style={styles.recommended}>
          <SectionTitle title="店铺推荐" link="查看全部" onPress={openAll} />
          <ProductCardGrid productList={recommendSpuList} />
        </View>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 12 },
  touch: { gap: 12 },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 48, height: 48, borderRadius: 6, backgroundColor: palette.bgContent },
  names: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  level: {
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.inverse,
    backgroundColor: palette.primary,
  },
  scores: { flexDirection: 'row', justifyContent: 'space-between' },
  score: { fontSize: 12, lineHeight: 16, color: palette.textLight },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  button: { width: 120 },
  buttonText: { fontSize: 14, color: palette.primary },
  recommended: { borderTopWidth: 1, borderColor: palette.border, paddingTop: 4 },
});
