import { StyleSheet, View } from 'react-native';
import type { AddressFeature, UserAddress } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { addressLabel, parseJson, splitList } from '@/widgets/data';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { mapPinFillIcon } from '@/widgets/icons/map-pin-fill';
import { Card } from '@/widgets/layout/Card';

export function AddressCard({ address, onPress }: { address?: UserAddress | null; onPress: () => void }) {
  return (
    <Card style={styles.card} onPress={onPress}>
      <View style={styles.pin}>
        <Icon icon={mapPinFillIcon} color={colors.inverse} />
      </View>
      <View style={styles.texts}>{address ? <Receiver address={address} /> : <Missing />}</View>
      <Icon icon={caretRightIcon} size={16} color={palette.info} />
    </Card>
  );
}

const Missing = () => (
  <>
    <Text style={styles.name}>请填写收货地址</Text>
    <Text style={styles.area}>暂无收货地址</Text>
  </>
);

function Receiver({ address }: { address: UserAddress }) {
  const { name, phone, main, mergerName } = address;
  const { tag } = parseJson<AddressFeature>(address.feature, {});
  return (
    <>
      <View style={styles.receiver}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.phone}>{phone}</Text>
        {main === 1 && <Text style={[styles.tag, styles.default]}>默认</Text>}
        {!!tag && (
          <Text style={styles.tag} numberOfLines={1}>
            {tag}
          </Text>
        )}
      </View>
      <Text style={styles.area}>{splitList(mergerName).join(' ')}</Text>
      <Text style={styles.address}>{addressLabel(mergerName, address.address, 2)}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 80 },
  pin: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  texts: { flex: 1, gap: 4 },
  receiver: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  phone: { fontSize: 14, lineHeight: 22 },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 4,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: palette.info,
    backgroundColor: palette.bgContent,
  },
  default: { flexShrink: 0, color: palette.primaryText, backgroundColor: '#FFECEE' },
  area: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  address: { fontSize: 14, lineHeight: 20 },
});
