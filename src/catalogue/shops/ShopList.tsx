import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { LocalShop } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ShopType } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { mapPinFillIcon } from '@/widgets/icons/map-pin-fill';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import type { PickedPlace } from '@/widgets/places/pickedPlace';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ShopRow } from './ShopRow';
import { Shortcuts } from './Shortcuts';
import { useNearbyList } from './useNearbyList';

/** The local shops around the user, or around a place of their choice. */
export function ShopList() {
  const [place, setPlace] = useState('可选择地址搜索哦');
  const { list, relocate, moveTo } = useNearbyList<LocalShop>((query) =>
    api.getNearbyShopPage({ ...query, type: ShopType.NORMAL }),
  );

  const onReturn = useEffectEvent(relocate);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && onReturn());
    return () => subscription.remove();
  }, []);

  function returnData({ poiname, latlng }: PickedPlace) {
    setPlace(poiname);
    moveTo({ latitude: latlng.lat, longitude: latlng.lng });
  }
  const header = (
    <>
      <Card tight style={styles.place} onPress={() => NavigationService.navigate('SelectAddress', { returnData })}>
        <Icon icon={mapPinFillIcon} size={18} color={palette.primaryText} />
        <Text style={styles.placeName} numberOfLines={2}>
          {place}
        </Text>
        <Icon icon={caretRightIcon} size={14} color={palette.info} />
      </Card>
      <Shortcuts />
    </>
  );
  return (
    <View style={CommonStyles.page}>
      <PagedList {...list} header={header} paddingBottom={0} renderItem={({ item }) => <ShopRow shop={item} />} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  placeName: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
