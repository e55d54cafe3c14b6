import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { dialPhone } from '@/platform/phone';
import { adminApi } from '@/shell/api';
import type { AdminShopRow } from '@/shell/api/admin/shop';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { addressLabel, splitList } from '@/widgets/data';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { openOrdersOfShop } from '../navigation';
import { ListSearch } from '../parts/ListSearch';

/** All shops of the platform, with the ways to their goods and orders. */
export function AdminShopList() {
  const { list, reload } = usePagedList(adminApi.getShopPage);
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      header={<ListSearch placeholder="请输入店铺名称" onSubmit={(title) => reload({ title })} />}
      renderItem={({ item }) => <Shop shop={item} />}
    />
  );
}

function Shop({ shop: { id, avatar, shopName, mergerName, address, phone } }: { shop: AdminShopRow }) {
  const place = addressLabel(mergerName, address, 2);
  return (
    // A link, since a button can't hold other buttons.
    <Card role="link" style={styles.card} onPress={() => NavigationService.navigate('ShopDetail', { id })}>
      <Image source={{ uri: splitList(avatar)[0] }} style={styles.logo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {shopName}
        </Text>
        {!!place && (
          <Text style={styles.place} numberOfLines={2}>
            {place}
          </Text>
        )}
        {!!phone && (
          <PlainTouchable aria-label={`拨打${phone}`} style={styles.phone} onPress={() => dialPhone(phone)}>
            <Image source={art('phone')} style={styles.phoneIcon} />
            <Text style={styles.number}>{phone}</Text>
          </PlainTouchable>
        )}
        <View style={styles.buttons}>
          <PillButton
            text="查看商品列表"
            size="small"
            onPress={() => NavigationService.navigate('AdminGoodsManagement', { tenantId: id })}
          />
          <PillButton text="查看订单列表" size="small" onPress={() => openOrdersOfShop(id)} />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 12, paddingBottom: 4 },
  logo: { width: 80, height: 80, marginBottom: 8, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  place: { marginTop: 4, lineHeight: 18, color: palette.textLight },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 40,
    marginVertical: -4,
  },
  phoneIcon: { width: 16, height: 16 },
  number: { fontSize: 14 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 'auto' },
});
