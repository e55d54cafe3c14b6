import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dialPhone } from '@/platform/phone';
import { api } from '@/shell/api';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import { showModal, showToast } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { heartIcon } from '@/widgets/icons/heart';
import { heartFillIcon } from '@/widgets/icons/heart-fill';
import { phoneIcon } from '@/widgets/icons/phone';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { contactStore } from '@/widgets/navigation/contact';
import { BarButton } from '../../product/BarButton';

export function ShopBar({
  detail: { shop, userCollectionType },
  onShare,
}: {
  detail: ShopDetailReply;
  onShare: () => void;
}) {
  const [collected, setCollected] = useState(userCollectionType === 1);
  const [toggle] = useSubmit(async () => {
    await (collected ? api.deleteShopCollection : api.addShopCollection)({ shopId: shop.id });
    setCollected(!collected);
    markChanged();
    showToast({ title: collected ? '已取消收藏' : '收藏成功', icon: 'success' });
  });

  const dial = () => (shop.phone ? dialPhone(shop.phone) : showToast({ title: '该商家还没有留下电话' }));
  const offerPhone = () =>
    showModal({
      title: '温馨提示',
      content: '当前还没有正在服务中的在线客服，您可以选择拨打商家电话哦',
      showCancel: false,
      confirmText: '拨打电话',
      success: dial,
    });
  const [contact] = useSubmit(() => contactStore(shop.id, offerPhone));

  return (
    <FooterBar line padding={0} style={styles.bar}>
      <BarButton icon={phoneIcon} text="电话" onPress={dial} />
      <BarButton
        icon={collected ? heartFillIcon : heartIcon}
        color={collected ? palette.primary : undefined}
        text={collected ? '已收藏' : '收藏'}
        onPress={toggle}
      />
      <BarButton icon={shareNetworkIcon} text="分享" onPress={onShare} />
      <GradientButton text="联系商家" style={styles.contact} onPress={contact} />
    </FooterBar>
  );
}

const styles = StyleSheet.create({ bar: { gap: 0, paddingLeft: 8 }, contact: { width: 200, marginLeft: 8 } });
