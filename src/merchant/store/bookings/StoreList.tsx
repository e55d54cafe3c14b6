import { View } from 'react-native';
import { api } from '@/shell/api';
import type { PageQuery } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { SceneEnum } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ServiceCard, stateColors } from './ServiceCard';
import { ServiceListStyles } from './ServiceListStyles';

const states = [
  { label: '关闭', color: stateColors.plain },
  { label: '开启', color: stateColors.good },
];

const getSettings = (page: PageQuery) => api.getAppointmentSettingPage({ ...page, scene: SceneEnum.SHOP_OWNER });

/** The shop's bookable products, each with its booking open or closed. */
export function StoreList() {
  const { list } = usePagedList(getSettings);
  useRefreshFlag(list.onRefresh);
  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        renderItem={({ item }) => (
          <View style={ServiceListStyles.place}>
            <ServiceCard
              picture={item.shopMainImage}
              title={item.spuName}
              line={item.shopName}
              state={states[item.status ?? -1]}
              onPress={() => NavigationService.navigate('StoreSettings', { id: item.id })}
            />
          </View>
        )}
      />
    </View>
  );
}
