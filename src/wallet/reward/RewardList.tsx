import type { ReactNode } from 'react';
import { View } from 'react-native';
import { api } from '@/shell/api';
import { priceFormat } from '@/shell/money';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { RewardTypeEnum } from '@/widgets/enums';
import { useLoad, usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { goToWithdrawal } from '../navigation';
import { AmountCard } from '../parts/AmountCard';
import { RewardCard } from './RewardCard';
import { RewardIncomeStyles as styles } from './RewardIncomeStyles';
import type { RewardWords } from './rewardState';

interface Props {
  /** Code of `RewardTypeEnum`. */
  rewardType: number;
  words: RewardWords;
  /** Shown above and below the amount that still waits. */
  above?: ReactNode;
  below?: ReactNode;
  onRefresh?: () => void;
}

/** The rewards of one type: what is paid, what waits, and their records by state. */
export function RewardList({ rewardType, words, above, below, onRefresh }: Props) {
  const forGoods = rewardType === RewardTypeEnum.SPU;
  const totals = useLoad(() => api.getFreeOrderMoney(forGoods ? undefined : { rewardType }), []);
  const { list, query, reload } = usePagedList(api.getFreeOrderPage, { query: { rewardType, type: null } });
  function refresh() {
    void totals.reload();
    onRefresh?.();
    list.onRefresh();
  }
  // A user who goes from here to a store and buys there is led back to this very screen.
  useRefreshFlag(refresh);

  const tabs = [
    { title: '全部', type: null },
    { title: words.paid, type: 0 },
    { title: words.waiting, type: 1 },
  ];

  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      onRefresh={refresh}
      header={
        <View>
          <AmountCard
            caption={`¥${words.paid}金额`}
            amount={ifKnown(totals, priceFormat(totals.value?.freeOrderMoney))}
            button={{ text: '提现', onPress: goToWithdrawal }}
          />
          {above}
          <Card style={styles.infoBox}>
            <Text style={styles.left}>{words.waiting}金额</Text>
            <Text style={styles.right}>¥{ifKnown(totals, priceFormat(totals.value?.noFreeOrderMoney))}</Text>
          </Card>
          {below}
          <TopTabStrip
            tabs={tabs}
            index={tabs.findIndex(({ type }) => type === query.type)}
            style={styles.tabBox}
            onIndexChange={(_, { type }) => reload({ rewardType, type })}
          />
        </View>
      }
      renderItem={({ item }) => <RewardCard record={item} words={words} withShop={forGoods} />}
    />
  );
}
