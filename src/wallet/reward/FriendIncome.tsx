import { api } from '@/shell/api';
import { DecimalMath } from '@/shell/money';
import { ifKnown } from '@/widgets/data/known';
import { RewardTypeEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Figures } from '@/widgets/layout/Figures';
import { goToCommission, goToWithdrawRecords } from '../navigation';
import { RewardList } from './RewardList';

const words = { paid: '已奖励', waiting: '等待奖励' };

/** The rewards for invited newcomers who have made their first purchase. */
export function FriendIncome() {
  const invited = useLoad(() => api.getMyInviteFirstBuyStatistics(), []);
  const { value: counts, reload } = invited;
  const people = (count?: number) => `${ifKnown(invited, count ?? 0)}人`;
  const allCount = DecimalMath.add(counts?.rewardCount, counts?.noRewardCount);
  return (
    <RewardList
      rewardType={RewardTypeEnum.MEMBER_INVITE}
      words={words}
      onRefresh={reload}
      above={
        <Figures
          small
          figures={[
            { caption: '邀请新人', value: people(allCount), onPress: goToWithdrawRecords },
            { caption: '待奖励', value: people(counts?.noRewardCount), onPress: goToWithdrawRecords },
            { caption: '售后取消', value: people(counts?.cancelRewardCount), onPress: goToCommission },
          ]}
        />
      }
    />
  );
}
