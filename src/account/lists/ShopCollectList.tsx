import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { FollowedShop } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { timeAgo } from '@/widgets/data';
import { NewShopTypeEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { Avatar } from '@/widgets/media/Avatar';

const open = ({ shopType, shopId }: FollowedShop) =>
  NavigationService.navigate(shopType === NewShopTypeEnum.BUSINESS ? 'ShopDetail' : 'Store', { id: shopId });

/** The shops that the user follows: online stores and local shops. */
export function ShopCollectList() {
  const [name, setName] = useState('');
  const { list, reload } = usePagedList(api.getShopCollectionPage);
  const search = () => reload({ name });
  const [unfollow] = useSubmit(async ({ shopId }: FollowedShop) => {
    if (!(await confirmed('确认删除收藏吗？'))) return;
    await api.deleteShopCollection({ shopId });
    showToast({ title: '已取消收藏', icon: 'success' });
    void search();
  });

  return (
    <PagedList
      {...list}
      onRefresh={search}
      wrapStyle={styles.page}
      header={
        <>
          <SearchBox light value={name} onChange={setName} onSubmit={search} placeholder="搜索" />
          <Text role="heading" style={styles.title}>
            全部店铺
          </Text>
        </>
      }
      renderItem={({ item }) => (
        <View style={styles.row}>
          <PlainTouchable style={styles.shop} onPress={() => open(item)}>
            <Avatar uri={item.shopAvatar} size={50} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={1}>
                {item.shopName}
              </Text>
              <View style={styles.line}>
                <Text style={styles.tag}>店铺</Text>
                <Text style={styles.time}>{timeAgo(item.createdAt) || '很久之前'}订阅</Text>
              </View>
            </View>
          </PlainTouchable>
          <PlainTouchable style={styles.delete} onPress={() => unfollow(item)}>
            <Text style={styles.deleteText}>删除</Text>
          </PlainTouchable>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#f2f3f3', paddingBottom: 0 },
  title: { padding: 16, paddingBottom: 8, fontSize: 16, fontWeight: 'bold', backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.surface },
  shop: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 4,
    fontSize: 10,
    color: colors.inverse,
    backgroundColor: '#FF5A36',
  },
  time: { color: palette.textLight },
  delete: { height: 40, justifyContent: 'center', paddingHorizontal: 16 },
  deleteText: { fontSize: 14, color: palette.info },
});
