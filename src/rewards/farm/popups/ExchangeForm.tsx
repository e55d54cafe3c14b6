import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { UserAddress } from '@/shell/api/app/order';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { addressLabel } from '@/widgets/data';
import { Stepper } from '@/widgets/forms/Stepper';
import { useLoad } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { farmColors } from '../pictures';

interface Props {
  onAddress: () => void;
  /** The address may still be loading. */
  onSubmit: (count: number, address?: Promise<UserAddress | undefined>) => void;
}

const mainAddress = async () => (await api.getUserAddressList())?.find(({ main }) => main === 1);

/** Where the goods go, and how many. Remounted for each product, so that nothing goes to an earlier address. */
export function ExchangeForm({ onAddress, onSubmit }: Props) {
  const [count, setCount] = useState(1);
  const request = useRef<ReturnType<typeof mainAddress>>(undefined);
  const { value: address, loading, failed, reload } = useLoad(() => (request.current = mainAddress()), []);
  return (
    <View style={styles.form}>
      <Text style={CommonStyles.modalTitle}>填写收货地址</Text>
      <PlainTouchable style={styles.address} onPress={failed ? reload : onAddress}>
        <View style={styles.words}>
          {address ? (
            <>
              <Text style={styles.text} numberOfLines={3}>
                {addressLabel(address.mergerName, address.address)}
              </Text>
              <Text style={styles.note}>
                {address.name} {address.phone}
              </Text>
            </>
          ) : loading ? (
            <ActivityIndicator color={farmColors.leaf} />
          ) : (
            <Text style={styles.note}>{failed ? '加载失败，点击重试' : '请设置默认收货地址'}</Text>
          )}
        </View>
        <Icon icon={caretRightIcon} size={16} color={palette.info} />
      </PlainTouchable>
      <View style={[CommonStyles.between, styles.count]}>
        <Text style={styles.text}>数量</Text>
        <Stepper value={count} onChange={setCount} />
      </View>
      <PillButton
        filled
        size="large"
        text="兑换"
        color={farmColors.leaf}
        onPress={() =>
          onSubmit(
            count,
            request.current?.catch(() => undefined),
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingBottom: 16 },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 88,
    padding: 12,
    borderRadius: 10,
    backgroundColor: farmColors.cream,
  },
  words: { flex: 1, gap: 4 },
  text: { fontSize: 14, lineHeight: 20 },
  note: { fontSize: 14, lineHeight: 20, color: palette.info },
  count: { height: 64 },
});
