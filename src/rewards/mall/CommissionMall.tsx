import { config } from '@/shell/config';
import { BannerSceneEnum, NavigationSceneEnum, SpuTypeEnum } from '@/widgets/enums';
import { GoodsMall } from './GoodsMall';

const goods = {
  type: SpuTypeEnum.COMMISSION,
  bannerScene: BannerSceneEnum.COMMISSOIONBANNER,
  navigationScene: NavigationSceneEnum.COMMISSIONMALLNAV,
  tags: true,
};

export const CommissionMall = () => (
  <GoodsMall goods={goods} rulesId={config.commissionMallId} soldLabel="已售:" strip={{ quiet: true }} />
);
