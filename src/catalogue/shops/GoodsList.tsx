import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ShopSpuRow } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ShopTypeEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { DealStyles } from '../activities/DealStyles';
import { eventPageOf } from './eventPage';
import { useNearbyList } from './useNearbyList';

/** The services, the trials or the events of one local shop, or of all nearby. */
export function GoodsList({ route }: ScreenProps<'GoodsList'>) {
  const { shopSpuType = ShopTypeEnum.GOODS, shopId = null } = route.params;
  return <Goods key={`${shopSpuType}/${shopId}`} shopSpuType={Number(shopSpuType)} shopId={shopId} />;
}

function Goods(filters: { shopSpuType: number; shopId: Id | null }) {
  const { list } = useNearbyList<ShopSpuRow>((query) =>
    api.getShopSpuPage({ longitude: null, latitude: null, ...query, ...filters }),
  );
  const isEvent = filters.shopSpuType === ShopTypeEnum.APPLY;
  return (
    <View style={CommonStyles.page}>
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <Row spu={item} isEvent={isEvent} />} />
    </View>
  );
}

function Row({ spu, isEvent }: { spu: ShopSpuRow; isEvent: boolean }) {
  const { id, name, mainImage, minPrice, count, sales, appointmentSetting } = spu;
  const page = isEvent && eventPageOf(appointmentSetting) ? 'ActivitySpuDetail' : 'ShopSpuDetail';
  return (
    <Card tight style={DealStyles.row} onPress={() => NavigationService.navigate(page, { spuId: id })}>
      <Image source={{ uri: mainImage }} style={DealStyles.picture} />
      <View style={DealStyles.texts}>
        <Text style={DealStyles.name} numberOfLines={2}>
          {name}
        </Text>
        {isEvent && (
          <>
            <Text style={DealStyles.light}>
              限定人数：{count}人｜已经报名：{sales}人
            </Text>
            <Text style={DealStyles.light}>活动举办日期：{appointmentSetting?.activityDate || '暂无'}</Text>
          </>
        )}
        <View style={DealStyles.bottom}>
          <PriceLabel price={minPrice} color={palette.primaryText} />
          <Text style={[DealStyles.pill, styles.button]}>{isEvent ? '立即报名' : '购买'}</Text>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ button: { width: 100, fontSize: 14, backgroundColor: palette.primary } });
