import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { UserAddress } from '@/shell/api/app/order';
import { confirmed, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, store } from '@/shell/store';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { AddressRow } from './AddressRow';

/** The user's addresses. For a screen that needs one, a tap picks it and leads back there. */
export function AddressList({ route }: ScreenProps<'AddressList'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(
    async () => ({
      picking: !!id || store.getState().order.isCreateFirstAddress,
      rows: (await api.getUserAddressList()) ?? [],
    }),
    [id],
  );
  useRefreshFlag(state.reload);

  const pick = (address: UserAddress) => {
    dispatch(OrderActions.updateSelectAddress(address));
    NavigationService.goBack();
  };
  const [remove] = useSubmit(async (address: UserAddress) => {
    await api.deleteUserAddress({ id: address.id });
    showToast({ title: '删除成功', icon: 'success' });
    await state.reload();
  }, '');
  const askToRemove = async (address: UserAddress) => (await confirmed('确认删除吗')) && remove(address);

  const rows = value?.rows ?? [];
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        {rows.map((address) => (
          <AddressRow
            key={address.id}
            address={address}
            check={address.id === Number(id)}
            onPick={value?.picking ? () => pick(address) : undefined}
            onRemove={() => askToRemove(address)}
          />
        ))}
        {rows.length === 0 && <Pending {...state} />}
      </ScrollView>
      <FooterBar>
        <GradientButton
          {...ControlStyles.gradientStyle}
          text="+新增收货地址"
          style={styles.add}
          onPress={() => NavigationService.navigate('Address')}
        />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 12, gap: 12 },
  add: { flex: 1, height: 44, borderRadius: 22 },
});
