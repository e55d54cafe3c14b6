import { StyleSheet } from 'react-native';
import { openShareBoard } from '@/platform/shareBoard';
import type { ComboPackage, PackageSku } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { requireLogin } from '@/shell/session';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ActivityEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { chatCircleDotsIcon } from '@/widgets/icons/chat-circle-dots';
import { exportIcon } from '@/widgets/icons/export';
import { handbagSimpleIcon } from '@/widgets/icons/handbag-simple';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { toCheckout } from '@/widgets/navigation/checkout';
import { contactStore } from '@/widgets/navigation/contact';
import { BarButton } from '../../product/BarButton';

interface Props {
  /** As the route has it. */
  id: Id;
  offer: ComboPackage;
  skus: PackageSku[];
}

export function PackageBar({ id, offer, skus }: Props) {
  const [contact] = useSubmit(() => contactStore(offer.tenantId));
  const [share] = useSubmit(() => openShareBoard({ title: '阿禾，好物尽享', text: offer.name, ...config.shareBoard }));
  const [buy] = useSubmit(async () => {
    if (!(await requireLogin())) return;
    toCheckout(skus.map(({ skuId, count }) => ({ skuId, count, activityType: ActivityEnum.PACKAGES, activityId: id })));
  });
  return (
    <FooterBar line padding={0} style={styles.bar}>
      <BarButton icon={chatCircleDotsIcon} color={colors.textSecondary} text="客服" onPress={contact} />
      <BarButton icon={exportIcon} color={colors.textSecondary} text="分享" onPress={share} />
      <BarButton
        icon={handbagSimpleIcon}
        color={colors.textSecondary}
        text="首页"
        onPress={() => NavigationService.navigate('Home')}
      />
      <GradientButton
        text="立即购买"
        gradientStart="#FB8F2E"
        gradientEnd="#F55622"
        disabled={!skus.length}
        style={styles.buy}
        onPress={buy}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 0, paddingLeft: 8, paddingRight: 12 },
  buy: { width: '53%', marginLeft: 8 },
});
