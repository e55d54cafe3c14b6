import { RewardTypeEnum } from '@/widgets/enums';
import { RewardTicker } from '@/widgets/rewards/RewardTicker';
import { RewardList } from './RewardList';

const words = { paid: '已免单', waiting: '等待免单' };

/** The subsidies for the free-order goods that the user has bought. */
export const FreeIncome = () => (
  <RewardList rewardType={RewardTypeEnum.SPU} words={words} below={<RewardTicker place="income" />} />
);
