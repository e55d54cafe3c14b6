import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { FarmExchange, FarmProduct } from '@/shell/api/app/farm';
import type { UserAddress } from '@/shell/api/app/order';
import { showAlert, showToast } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { FarmTypeEnum } from '@/widgets/enums/farm';
import { markChanged, usePagedList, useSubmit } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { PagedList } from '@/widgets/lists/PagedList';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { farmColors } from '../pictures';
import { ExchangeForm } from './ExchangeForm';
import { FarmSheet, type PanelProps } from './FarmSheet';
import { OfferRow } from './OfferRow';

/** What the player pays with: stored milk, or a ripe tree, which buys only the goods of its own kind. */
type Purse =
  | { type: typeof FarmTypeEnum.COW; currentMilk: number }
  | { type: typeof FarmTypeEnum.TREE; treeId: number; productGroup: number };

export function FarmExchangePopup({ purse, onDone, ...panel }: PanelProps & { purse: Purse; onDone?: () => void }) {
  const [product, setProduct] = useState<FarmProduct>();
  const ranch = purse.type === FarmTypeEnum.COW;
  const lacksMilk = ({ milk }: FarmProduct, count: number) => ranch && purse.currentMilk < DecimalMath.mul(milk, count);

  function closeAll() {
    setProduct(undefined);
    panel.close();
  }
  function leaveFor(route: 'ChangeList' | 'AddressList') {
    closeAll();
    NavigationService.navigate(route);
  }
  function choose(chosen: FarmProduct) {
    if (!(chosen.stock > 0)) showAlert('库存不足');
    else if (lacksMilk(chosen, 1)) showAlert('牛奶不足');
    else setProduct(chosen);
  }
  const [exchange] = useSubmit(
    async (chosen: FarmProduct, count: number, address?: Promise<UserAddress | undefined>) => {
      if (lacksMilk(chosen, count)) return showToast({ title: '牛奶不够啦，快去喂食挤奶吧', icon: 'fail' });
      const userAddressId = (await address)?.id;
      if (!userAddressId) return showToast({ title: '请填写收获地址', icon: 'fail' });
      const order: FarmExchange = { count, farmProductId: chosen.id, userAddressId };
      const send = () =>
        ranch ? api.exchangeFarmProduct(order) : api.exchangeTreeProduct({ ...order, treeId: purse.treeId });
      await send().catch((error) => {
        // Only the reply may have been lost: before another try, the player sees what milk and trees are left.
        closeAll();
        markChanged();
        throw error;
      });
      showToast({ title: '兑换成功', icon: 'success' });
      closeAll();
      onDone?.();
    },
    '',
  );

  return (
    <>
      <FarmSheet {...panel} header="exchange.png" headerHeight={54}>
        <Products purse={purse} onChoose={choose} onOrders={() => leaveFor('ChangeList')} />
      </FarmSheet>
      <CenterModal visible={!!product} close={() => setProduct(undefined)}>
        {product && (
          <ExchangeForm
            onAddress={() => leaveFor('AddressList')}
            onSubmit={(count, address) => exchange(product, count, address)}
          />
        )}
      </CenterModal>
    </>
  );
}

interface ProductsProps {
  purse: Purse;
  onChoose: (product: FarmProduct) => void;
  onOrders: () => void;
}

function Products({ purse, onChoose, onOrders }: ProductsProps) {
  const ranch = purse.type === FarmTypeEnum.COW;
  const query = ranch ? { type: purse.type } : { type: purse.type, id: purse.productGroup };
  const { list } = usePagedList(api.getFarmProductPage, { query });
  return (
    <PagedList
      {...list}
      paddingBottom={0}
      header={
        <PlainTouchable style={styles.orders} onPress={onOrders}>
          <Text style={styles.ordersText}>我兑换的产品</Text>
          <Icon icon={caretRightIcon} size={14} color={farmColors.ink} />
        </PlainTouchable>
      }
      renderItem={({ item }) => (
        <OfferRow
          picture={item.mainImage}
          size={70}
          name={item.name}
          notes={[`库存：${item.stock ?? 0}`]}
          worth={ranch ? `兑换需${item.milk ?? 0}kg牛奶` : '兑换需1棵果树'}
          button="兑换"
          spent={!(item.stock > 0)}
          onPress={() => onChoose(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  orders: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    height: 40,
    marginBottom: -8,
    paddingHorizontal: 12,
  },
  ordersText: { fontSize: 14, color: farmColors.ink },
});
