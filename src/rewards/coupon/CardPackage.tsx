import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { VoucherItem } from '@/shell/api/app/discounts';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { VoucherTypeImageList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { couponListStyles } from './couponListStyles';

const UNUSED = 0;
const tabs = [{ title: '全部' }, { title: '未使用', status: UNUSED }, { title: '已使用', status: 1 }];

/** The user's vouchers for the goods of local shops. */
export function CardPackage() {
  const vouchers = usePagedList(api.getUserVoucherPage);
  return (
    <View style={couponListStyles.page}>
      <TopTabStrip
        tabs={tabs}
        index={tabs.findIndex(({ status }) => status === vouchers.query.status)}
        style={couponListStyles.tabs}
        onIndexChange={(_, { status }) => vouchers.reload({ status })}
      />
      <PagedList {...vouchers.list} paddingBottom={0} renderItem={({ item }) => <Voucher voucher={item} />} />
    </View>
  );
}

function Voucher({ voucher: { type, productName, shopName, status, spuId } }: { voucher: VoucherItem }) {
  const path = VoucherTypeImageList[type];
  return (
    <Card style={styles.card}>
      <Image source={{ uri: path && picture(path) }} style={[styles.picture, status !== UNUSED && styles.faded]} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {productName}
        </Text>
        <Text style={styles.shop} numberOfLines={1}>
          {shopName}
        </Text>
      </View>
      {status === UNUSED ? (
        <PillButton
          text="去使用"
          size="small"
          color={palette.primaryText}
          onPress={() => NavigationService.navigate('ShopSpuDetail', { spuId })}
        />
      ) : (
        <Text style={styles.used}>已使用</Text>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 80, height: 80 },
  faded: { opacity: 0.5 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  shop: { color: palette.textLight },
  used: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.outline,
    borderRadius: 14,
    lineHeight: 26,
    color: palette.textLight,
  },
});
