import { config } from '@/shell/config';
import { BannerSceneEnum, NavigationSceneEnum, SpuTypeEnum } from '@/widgets/enums';
import { squaresFourIcon } from '@/widgets/icons/squares-four';
import { GoodsMall } from '../GoodsMall';
import { LevelOffer } from './LevelOffer';
import { UserStrip } from './UserStrip';

const goods = {
  type: SpuTypeEnum.EXCHANGE,
  bannerScene: BannerSceneEnum.EXCHANGE,
  navigationScene: NavigationSceneEnum.EXCHANGEMALLNAV,
};

/** Goods that the exchange balance pays for, and the level packages. */
export const Mall = () => (
  <GoodsMall
    goods={goods}
    rulesId={config.exchangeId}
    soldLabel="已兑:"
    strip={{ icon: squaresFourIcon }}
    offers={(info) => (
      <>
        <LevelOffer info={info} />
        <UserStrip />
      </>
    )}
  />
);
