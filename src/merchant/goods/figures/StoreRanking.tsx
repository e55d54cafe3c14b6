import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ShopAmountRow, ShopRanking } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ifKnown, type Source } from '@/widgets/data/known';
import { useLoad } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const MOST_ROWS = { all: 30, industry: 200 };
const medals = ['#F5A623', '#8E9BB3', '#C9824F'];

/** All shops, or those of one industry, by their sales. */
export function StoreRanking({ route: { params } }: ScreenProps<'StoreRanking'>) {
  const industryFirstId = Number(params?.industryId) || null;
  const ranking = useLoad(() => api.getShopAmountPage({ industryFirstId }), [industryFirstId]);
  const { value, loading, failed, reload } = ranking;
  const shops = loading || failed ? [] : (value?.data ?? []);
  return (
    <PagedList
      list={shops.slice(0, industryFirstId ? MOST_ROWS.industry : MOST_ROWS.all)}
      loading={loading}
      failed={failed}
      onRefresh={reload}
      paddingBottom={0}
      wrapStyle={CommonStyles.page}
      header={<Head source={ranking} own={value?.extra ?? { rank: 0 }} />}
      renderItem={({ item, index }) => <ShopLine shop={item} index={index} />}
    />
  );
}

const Head = ({ own, source }: { own: NonNullable<ShopRanking['extra']>; source: Source }) => (
  <>
    <View style={styles.cards}>
      <OwnCard blue label="我的店铺排名" figure={`NO.${ifKnown(source, own.rank ?? '')}`} />
      <OwnCard label="销售业绩" figure={ifKnown(source, humanizedNum(own.amount))} />
    </View>
    <View style={[styles.line, styles.titles]}>
      <Text style={[styles.place, styles.grey]}>排名</Text>
      <Text style={[styles.names, styles.grey]}>店铺名称</Text>
      <Text style={styles.grey}>销售业绩</Text>
    </View>
  </>
);

const OwnCard = ({ blue, label, figure }: { blue?: boolean; label: string; figure: string | number }) => (
  <View style={[styles.card, blue && styles.blue]}>
    <Image source={art(`rank-wave-${blue ? 'white' : 'blue'}`)} style={styles.wave} />
    <Text style={[styles.label, blue && styles.white]}>{label}</Text>
    <Text style={[styles.figure, blue && styles.white]}>{figure}</Text>
  </View>
);

const ShopLine = ({ shop, index }: { shop: ShopAmountRow; index: number }) => (
  <View role="row" style={[styles.line, styles.shop]}>
    <Text style={[styles.place, styles.number, { color: medals[index] ?? palette.text }]}>{index + 1}</Text>
    <Image source={{ uri: shop.shopAvatar }} style={styles.logo} />
    <View style={styles.names}>
      <Text style={styles.name} numberOfLines={1}>
        {shop.shopName}
      </Text>
      {[shop.industryFirstName, shop.industrySecondName].map((industry, level) => (
        <Text key={level} style={styles.industry} numberOfLines={1}>
          {industry}
        </Text>
      ))}
    </View>
    <Text style={styles.name}>{humanizedNum(shop.amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 12, padding: 12 },
  card: {
    flex: 1,
    height: 112,
    gap: 4,
    padding: 16,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  blue: { backgroundColor: '#005bef' },
  wave: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40 },
  label: { fontSize: 14, lineHeight: 20 },
  figure: { fontSize: 24, lineHeight: 32, fontWeight: 'bold' },
  white: { color: colors.inverse },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 8,
    paddingRight: 16,
    backgroundColor: colors.surface,
  },
  titles: { height: 40 },
  grey: { color: palette.textLight },
  shop: { height: 76, borderTopWidth: 1, borderColor: palette.border },
  place: { width: 40, textAlign: 'center' },
  number: { fontSize: 18, fontWeight: 'bold' },
  logo: {
    width: 50,
    height: 50,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: palette.border,
    backgroundColor: palette.bgContent,
  },
  names: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  industry: { lineHeight: 16, color: palette.textLight },
});
