import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { FootprintRecord } from '@/shell/api/app/user';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ifKnown } from '@/widgets/data/known';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { markChanged, usePagedList, useSubmit } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { infoIcon } from '@/widgets/icons/info';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The products that the user has looked at. The server writes them down, and forgets the oldest. */
export function Track() {
  const { list, total, remove } = usePagedList(api.getTracksPage);
  const [erase] = useSubmit(async ({ id }: FootprintRecord) => {
    if (!(await confirmed('确认删除足迹吗？'))) return;
    await api.deleteTracks({ id });
    remove(id);
    markChanged();
    showToast({ title: '删除成功', icon: 'success' });
  });

  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      header={
        <View style={styles.notice}>
          <Icon icon={infoIcon} size={16} color="#FA632C" />
          <Text style={styles.noticeText}>当前共{ifKnown(list, total)}条，最多为您保存30条</Text>
        </View>
      }
      renderItem={({ item }) => <Footprint item={item} onDelete={() => erase(item)} />}
    />
  );
}

function Footprint({ item, onDelete }: { item: FootprintRecord; onDelete: () => void }) {
  const { spuId, categoryId, mainImage, name, createdAt, minPrice } = item;
  const showSimilar = () =>
    NavigationService.navigate('ProductList', { backCategoryId: categoryId, categoryTitle: '相似商品' });
  return (
    <Card style={styles.card}>
      <PlainTouchable style={styles.product} onPress={() => NavigationService.navigate('ProductDetail', { spuId })}>
        <Image source={{ uri: mainImage }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {name}
          </Text>
          <View style={styles.line}>
            <PriceLabel price={minPrice} color={palette.primaryText} />
            <Text style={styles.time}>{createdAt}</Text>
          </View>
        </View>
      </PlainTouchable>
      <View style={styles.actions}>
        <PillButton size="small" text="删除" color={palette.info} onPress={onDelete} />
        <PillButton size="small" text="查看相似" color={palette.primaryText} onPress={showSimilar} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
    backgroundColor: '#FFF1EC',
  },
  noticeText: { color: '#FA632C' },
  card: { padding: 12 },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 100, height: 100, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', marginTop: 4 },
  time: { fontSize: 10, color: palette.textLight },
  // Beside the picture, on the room that the texts leave.
  actions: { position: 'absolute', right: 12, bottom: 6, flexDirection: 'row', gap: 8 },
});
