import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { SpuDetail } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { contactStore } from '@/widgets/data';
import { ActivityEnum, SpuTypeEnum } from '@/widgets/enums';
import { FooterBar } from '@/widgets/FooterBar';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Icon, type IconShape } from '@/widgets/icon/Icon';
import { headsetIcon } from '@/widgets/icons/headset';
import { heartIcon } from '@/widgets/icons/heart';
import { heartFillIcon } from '@/widgets/icons/heart-fill';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { BuyButtonBar } from './BuyButtonBar';
import { openStore } from './rules';
import type { Purchase } from './usePurchase';

/** Whether the buyer has collected the product; looked up again when somebody signs in on the way. */
function useCollection(spuId: Id) {
  const userId = useStore((state) => state.user.detail.id);
  const { value, set } = useLoad(
    async () =>
      ((await isSignedIn()) ? (await api.getTraceCollectionShoppingCart({ spuId })).userCollection : null) ?? null,
    [spuId, userId],
  );
  const [toggle] = useSubmit(async () => {
    if (value?.id) await api.deleteCollection({ id: value.id });
    set(value?.id ? null : await api.createCollection({ spuId }));
    dispatch(AppActions.setRefresh(true));
    showToast({ title: value?.id ? '已取消收藏' : '收藏成功', icon: 'success' });
  });
  return { collected: !!value?.id, toggle };
}

interface Props {
  spu: SpuDetail;
  /** Of the activity that the page was opened with. */
  activityType?: Id | null;
  buy: Purchase['open'];
}

export function BottomBar({ spu, activityType, buy }: Props) {
  const { collected, toggle } = useCollection(spu.id);
  const [contact] = useSubmit(() => contactStore(spu.tenantId));
  return (
    <FooterBar line padding={0} style={styles.bar}>
      <Button icon={storefrontIcon} text="店铺" onPress={() => openStore(spu)} />
      <Button icon={headsetIcon} text="客服" onPress={contact} />
      <Button
        icon={collected ? heartFillIcon : heartIcon}
        color={collected ? palette.primary : undefined}
        text={collected ? '已收藏' : '收藏'}
        onPress={toggle}
      />
      <View style={styles.buy}>
        <BuyButtons spu={spu} activityType={activityType} buy={buy} />
      </View>
    </FooterBar>
  );
}

function BuyButtons({ spu, activityType, buy }: Props) {
  if (!activityType)
    return (
      <BuyButtonBar
        left={{ text: '加入购物车', onPress: () => buy({ toCart: true }) }}
        right={{
          text: spu.type === SpuTypeEnum.EXCHANGE ? '立即兑换' : '立即购买',
          onPress: () => buy({ toCart: false }),
        }}
      />
    );
  const labels = {
    [ActivityEnum.FLASH_SALE]: ['不秒杀直接买', '秒杀购买'],
    [ActivityEnum.BARGAIN]: ['不砍价直接买', '发起砍价'],
  }[String(activityType)];
  if (!labels) return null;
  const [without = '', withActivity = ''] = labels;
  return (
    <BuyButtonBar
      left={{
        text: without,
        onPress: () =>
          spu.type === SpuTypeEnum.SHOP
            ? NavigationService.open('ShopSpuDetail', { spuId: spu.id })
            : buy({ toCart: false, useActivity: false }),
      }}
      right={{ text: withActivity, onPress: () => buy({ toCart: false, useActivity: true }) }}
    />
  );
}

interface ButtonProps {
  icon: IconShape;
  text: string;
  color?: string;
  onPress: () => void;
}
const Button = ({ icon, text, color = palette.text, onPress }: ButtonProps) => (
  <PlainTouchable style={styles.button} onPress={onPress}>
    <Icon icon={icon} size={22} color={color} />
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  bar: { gap: 0, paddingHorizontal: 8 },
  button: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', gap: 2 },
  buttonText: { fontSize: 10, lineHeight: 14 },
  buy: { minHeight: 56, justifyContent: 'center' },
});
