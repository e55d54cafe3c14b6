import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import type { PickedPlace } from './pickedPlace';

/** The row of a form that names a place, and opens the map to choose one. */
export const PlaceRow = ({ address, onPick }: { address?: string | null; onPick: (place: PickedPlace) => void }) => (
  <PlainTouchable
    style={styles.place}
    onPress={() => NavigationService.navigate('SelectAddress', { returnData: onPick })}
  >
    <Text style={styles.label}>
      定位<Text style={styles.grey}>(必填)</Text>
    </Text>
    <Text style={[styles.address, !address && styles.grey]} numberOfLines={2}>
      {address || '请点击定位获取定位信息'}
    </Text>
    <View style={styles.pin}>
      <Image source={art('store_detail_location%402x')} style={styles.pinIcon} />
      <Text style={styles.pinText}>定位</Text>
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  label: { fontSize: 16, lineHeight: 22 },
  grey: { color: palette.textLight },
  place: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingHorizontal: 16 },
  address: { flex: 1, fontSize: 14, textAlign: 'right' },
  pin: { alignItems: 'center' },
  pinIcon: { width: 20, height: 20 },
  pinText: { fontSize: 10, color: palette.info },
});
