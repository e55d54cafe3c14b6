import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { BusinessEnum, NewShopTypeEnum, ProductType } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { EntryCard, type Entry } from '@/widgets/layout/EntryCard';
import { contactPlatform } from '@/widgets/navigation/contact';
import { previewShop } from './previewShop';

const { navigate } = NavigationService;

const entry = (label: string, icon: string, onPress: () => void): Entry => ({
  label,
  icon: `merchant-${icon}.png`,
  width: 28,
  height: 28,
  onPress,
});

const ordersOf = (type?: string) => () => navigate('BusinessOrderList', { shopType: NewShopTypeEnum.BUSINESS, type });
const goodsOf = (type: number) => () => navigate('GoodsManagement', { type });

export function LocalShopMenus({ home }: { home: MerchantHomeStatistics }) {
  return (
    <>
      <EntryCard
        title="我的客户订单"
        entries={[
          entry('全部订单', 'all-orders', ordersOf()),
          entry('秒杀订单', 'flash-sales', ordersOf(BusinessEnum.FLASH_SALE)),
          entry('砍价订单', 'bargains', ordersOf(BusinessEnum.BARGAIN)),
          entry('预约订单', 'bookings', ordersOf(BusinessEnum.PROJECT)),
        ]}
      />
      <EntryCard
        title="我的服务"
        entries={[
          entry('拓客活动', 'campaigns', () => previewShop(home)),
          entry('预约设置', 'hours', () => navigate('StoreList')),
          entry('活动报名', 'events', () => navigate('ActivityList')),
          entry('客户列表', 'customers', () => navigate('CustomerList')),
          entry('客户分类', 'classes', () => navigate('CustomerClassification')),
          entry('扫码核销', 'scan', () => navigate('Camera')),
        ]}
      />
    </>
  );
}

export const ClerksRow = () => (
  <Card style={styles.row} onPress={() => navigate('MemberList')}>
    <Image source={art('merchant-clerks')} style={styles.icon} />
    <Text style={styles.text}>店铺账号分配</Text>
    <Icon icon={caretRightIcon} size={16} color={palette.info} />
  </Card>
);

export const ListingMenu = () => (
  <EntryCard
    title="店铺上架"
    entries={[
      entry('店铺装修', 'decor', () => navigate('ShopInformation')),
      entry('商品海报', 'posters', () => navigate('GoodsManagement')),
      entry('商品详情', 'details', () => navigate('GoodsManagement')),
      entry('资质证书', 'licences', () => navigate('Certification')),
    ]}
  />
);

export function ToolsMenu({ shopType }: { shopType: number | undefined }) {
  const [contactService] = useSubmit(contactPlatform);
  const ownGoods = shopType === NewShopTypeEnum.BUSINESS ? ProductType.BUSINESS : ProductType.ORDINARY;
  return (
    <EntryCard
      title="店铺功能"
      perRow={5}
      entries={[
        entry('发布商品', 'publish', () => navigate('GoodsEdit', { type: ownGoods })),
        entry('商品管理', 'goods', goodsOf(ownGoods)),
        entry('订单管理', 'orders', () => navigate('BusinessOrderList', { shopType })),
        entry('账户提现', 'withdraw', () => navigate('BusinessWithdrawal')),
        entry('选品报名', 'selection', () => navigate('SelectProductApply')),
        entry('售后管理', 'after-sales', () => navigate('BusinessAfterSaleList')),
        entry('店铺管理', 'shop', () => navigate('ShopInformation')),
        entry('兑换商城', 'exchange', goodsOf(ProductType.EXCHANGE)),
        entry('免单商城', 'free', goodsOf(ProductType.FREE)),
        entry('佣金商城', 'commission', goodsOf(ProductType.COMMISSION)),
        entry('官方客服', 'service', () => contactService()),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  icon: { width: 28, height: 28 },
  text: { flex: 1, fontSize: 16, fontWeight: '600' },
});
