import { StyleSheet, View } from 'react-native';
import stripe from '@/asset/img/app/address-line.png';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Stepper } from '@/widgets/forms/Stepper';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { orderCardStyles as look } from '../orderCardStyles';
import { Recipient } from '../Recipient';
import type { useCoinOrder } from './useCoinOrder';

type Props = Omit<ReturnType<typeof useCoinOrder>, 'fault' | 'order'>;

/** How many, and where to. */
export const Choices = ({ stepper, needsAddress, address, pickAddress }: Props) => (
  <View style={styles.card}>
    <View style={[look.between, styles.row, styles.count]}>
      <Text style={look.name}>兑换数量</Text>
      <Stepper {...stepper} />
    </View>
    <Text role="heading" style={[look.name, styles.row]}>
      选择收货地址
    </Text>
    {needsAddress && (
      <>
        <PlainTouchable style={[look.between, styles.row, styles.address]} onPress={pickAddress}>
          {address?.id ? <Recipient address={address} /> : <Text style={styles.missing}>请填写收货地址</Text>}
          <Icon icon={caretRightIcon} size={16} color={palette.info} />
        </PlainTouchable>
        <Image source={stripe} style={styles.stripe} resizeMode="stretch" />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { marginVertical: 12, backgroundColor: colors.surface },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
  count: { paddingVertical: 8, borderBottomWidth: 1, borderColor: palette.border },
  address: { minHeight: 44, paddingTop: 0 },
  missing: { fontSize: 14, color: palette.primaryText },
  stripe: { width: '100%', height: 4 },
});
