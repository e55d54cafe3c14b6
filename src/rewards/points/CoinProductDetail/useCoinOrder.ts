import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { api } from '@/shell/api';
import type { CoinProduct, CoinProductReply } from '@/shell/api/app/coin';
import type { UserAddress } from '@/shell/api/app/order';
import { confirmed, showModal, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { CoinProductTypeEnum } from '@/widgets/enums';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { usePickedAddress } from '@/widgets/hooks/usePickedAddress';
import { faultOf, isExchange, mostUnits, typeLabel } from './rules';

/** What the user chooses on the page of a points product, and the order made of it. */
export function useCoinOrder(product: CoinProduct, detail: CoinProductReply, reload: () => unknown) {
  const navigation = useNavigation();
  const taken = detail.totalCount ?? 0;
  const needsAddress = !detail.spu?.isVirtual;
  const max = mostUnits(product, taken);
  const [wanted, setWanted] = useState(1);
  const count = Math.min(wanted, max);

  // Overrides the address that the server proposes; null when it has been deleted.
  const [picked, setPicked] = useState<UserAddress | null>();
  const address = picked === undefined ? detail.userAddress : picked;
  const [renewAddress] = useSubmit(async () => {
    if (!address?.id) return;
    const known = await api.getUserAddressList();
    // Another one may have been picked by now.
    setPicked((now) => (now === picked ? (known?.find(({ id }) => id === address.id) ?? null) : now));
  });
  const pickAddress = usePickedAddress(setPicked, renewAddress);

  const [send] = useSubmit(async () => {
    const userAddressId = needsAddress ? (address?.id ?? null) : null;
    const result = await api.createCoinOrder({ coinProductId: product.id, userAddressId, count }).finally(() => {
      // Also after a failure: the offer may have changed, or only the reply was lost.
      void loadUser();
      void reload();
      markChanged();
    });
    if (product.type === CoinProductTypeEnum.LOTTERY && !result?.value)
      showModal({ title: '抽奖结果', content: '很遗憾，您未抽中~', showCancel: false });
    else if (navigation.isFocused()) NavigationService.navigate('CoinOrderList');
    else
      showToast({ title: isExchange(product) ? '兑换成功' : result?.value ? '已中奖' : '已参与抽奖', icon: 'success' });
  }, '');
  const [order] = useSubmit(async () => (await confirmed(`确认${typeLabel(product)}吗？`)) && send());

  return {
    stepper: { value: count, max, onChange: setWanted },
    needsAddress,
    address,
    pickAddress: () => pickAddress(address?.id),
    fault: faultOf(product, taken, needsAddress && !address?.id),
    order: () => void order(),
  };
}
