import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ComboPackage } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { ORANGE, SavingTag } from './Tag';

export function PackageList() {
  const { list } = usePagedList(api.getPackagePage);
  return (
    <PagedList
      {...list}
      hideEnd
      wrapStyle={styles.page}
      paddingBottom={0}
      marginBottom={24}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Row offer={item} />}
    />
  );
}

const Row = ({ offer }: { offer: ComboPackage }) => (
  <Card tight style={styles.row} onPress={() => NavigationService.push('PackageDetail', { id: offer.id })}>
    <Image source={{ uri: offer.mainImage }} style={styles.picture} />
    <View style={styles.words}>
      <Text style={styles.name} numberOfLines={2}>
        {offer.name}
      </Text>
      <Text style={styles.quiet} numberOfLines={1}>
        {offer.description}
      </Text>
      <SavingTag offer={offer} />
      <View style={styles.prices}>
        <PriceLabel price={offer.packagePrice} size="large" color={ORANGE} />
        <Text style={[styles.quiet, styles.before]}>￥{offer.originalPrice}</Text>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  page: { backgroundColor: palette.bgColor },
  row: { height: 150, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 120, height: 120, borderRadius: 6, backgroundColor: palette.bgContent },
  words: { flex: 1, minHeight: 120, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  quiet: { lineHeight: 18, color: palette.textLight },
  prices: { marginTop: 'auto', flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  before: { textDecorationLine: 'line-through' },
});
