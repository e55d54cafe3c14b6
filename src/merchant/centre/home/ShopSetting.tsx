import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { dispatch, UserActions, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** A boss's shops, of which the merchant centre works on one at a time. */
export function ShopSetting() {
  const current = useStore((state) => state.user.detail.shopId);
  const { list, reload } = usePagedList(api.getBossShopPage);
  const [choose] = useSubmit(async (shopId: number) => {
    await api.switchShop({ shopId });
    showToast({ title: '切换成功', icon: 'success' });
    dispatch(UserActions.updateShopId(shopId));
    void reload();
  });
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item: { shopId, avatar, shopName, createdAt } }) => (
        <Card style={styles.shop}>
          <RoundCheckBox size={24} aria-label={shopName} check={shopId === current} onPress={() => choose(shopId)} />
          <Image source={{ uri: avatar }} style={styles.logo} />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={2}>
              {shopName}
            </Text>
            <Text style={styles.time} numberOfLines={2}>
              创建时间:{createdAt}
            </Text>
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  shop: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 60, height: 60, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  time: { lineHeight: 16, color: palette.textLight },
});
