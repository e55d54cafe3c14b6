import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ComboPackage } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { useLoad } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { Pending } from '@/widgets/loading/Pending';
import { Divider, Story } from '../../product/Details';
import { ORANGE, SavingTag, Tag } from '../Tag';
import { Contents } from './Contents';
import { PackageBar } from './PackageBar';

/** A higher limit for one person isn't worth telling, and 0 is none. */
const TOLD_LIMIT = 20;

export function PackageDetail({ route }: ScreenProps<'PackageDetail'>) {
  const { id } = route.params;
  const { width } = useWindowDimensions();
  const { value, ...state } = useLoad(() => api.getPackageDetail({ id }), [id]);
  const { open, previewer } = usePreviewer();
  const offer = value?.packages;
  if (!offer)
    return (
      <>
        <Pending {...state} emptyText="暂无套餐信息" />
        <RoundBackButton />
      </>
    );

  const skus = value.packageSkuVOList ?? [];
  const { limitCount } = offer;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <PlainTouchable aria-label="查看图片" onPress={() => open([offer.mainImage])}>
          <Image source={{ uri: offer.mainImage }} style={{ width, height: width }} />
        </PlainTouchable>
        <PriceStrip offer={offer} />
        <Card style={styles.about}>
          <Text role="heading" style={styles.name}>
            {offer.name}
          </Text>
          {!!offer.description && <Text style={styles.description}>{offer.description}</Text>}
          <View style={styles.tags}>
            <SavingTag offer={offer} />
            {!!limitCount && limitCount <= TOLD_LIMIT && <Tag>每人限购{limitCount}套</Tag>}
          </View>
        </Card>
        <Contents skus={skus} />
        <Divider title="商品详情" />
        <Story content={offer.content} terms={value.afterSaleContent} preview={open} />
      </ScrollView>
      <RoundBackButton />
      <PackageBar id={id} offer={offer} skus={skus} />
      {previewer}
    </View>
  );
}

const PriceStrip = ({ offer }: { offer: ComboPackage }) => (
  <Gradient colors={['#ff7e35', ORANGE]} style={styles.strip}>
    <Text style={styles.white} numberOfLines={1}>
      <PriceLabel price={offer.packagePrice} size="large" color={colors.inverse} />{' '}
      <Text style={[styles.white, styles.before]}>￥{offer.originalPrice}</Text> 特价组合套餐
    </Text>
    <View style={styles.end}>
      <Text style={styles.white}>活动截止日期</Text>
      <Text style={styles.white}>{offer.endTime?.slice(0, 10)}</Text>
    </View>
  </Gradient>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  content: { paddingBottom: 16 },
  strip: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
  },
  white: { flexShrink: 1, color: colors.inverse },
  before: { textDecorationLine: 'line-through' },
  end: { alignItems: 'center' },
  about: { gap: 8 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: 'bold' },
  description: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  tags: { flexDirection: 'row', gap: 8 },
});
