import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ifKnown } from '@/widgets/data/known';
import { rowsOf } from '@/widgets/data/replies';
import { BusinessTypeEnum, Regional } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Figures } from '@/widgets/layout/Figures';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import type { LevelLine } from '../../levels';
import { IncomeCard } from '../../parts/IncomeCard';
import { LineTabs } from '../../parts/LineTabs';
import { Section } from '../../parts/Section';
import { History } from './History';
import { QueueEntries, QueueSteps } from './Queue';

/** So many awards make one place in the pool. */
const AWARDS_PER_PLACE = 1000;

/** The prize for reaching the top of a line: who has had it, and where the user waits for it. */
export function Award() {
  const [line, setLine] = useState<LevelLine>(Regional.VIP);
  const summary = useLoad(() => api.getPromotionAwardDetail({ type: line }), [line]);
  const history = useLoad(async () => rowsOf(await api.getHistoryAward({ type: line })), [line]);
  const queue = rowsOf(useLoad(() => api.getRewardQueueLately({ type: line }), [line]).value);
  const { awardIncome, bonusCount, queueNumber } = summary.value ?? {};
  const winners = history.value ?? [];
  const place = ifKnown(summary, queueNumber || 0);

  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <IncomeCard title="奖励收入" amount={ifKnown(summary, priceFormat(awardIncome))}>
        <GradientButton
          text="提现"
          gradientStart="#FFF6E3"
          gradientEnd="#FFDFA6"
          style={styles.withdraw}
          textStyle={styles.withdrawText}
          onPress={() => NavigationService.navigate('Withdrawal', { businessType: BusinessTypeEnum.USER })}
        />
      </IncomeCard>
      <LineTabs line={line} onChange={setLine} />
      <Figures
        figures={[
          { icon: 'award-info1', caption: '全国累计单数', value: `${ifKnown(summary, bonusCount || 0)}单` },
          {
            icon: 'award-info2',
            caption: '晋级奖金池名额',
            value: `${ifKnown(history, Math.floor(winners.length / AWARDS_PER_PLACE))}份`,
          },
          { icon: 'award-info3', caption: '排单数据', value: `当前${place}名` },
        ]}
      />
      <Section title={`已领取晋级奖励人数【${ifKnown(history, winners.length)}份】`} />
      <History key={line} entries={winners} state={history} />
      <Section title="晋级奖励排单" />
      <QueueSteps place={place} />
      {queue.length > 0 && (
        <>
          <Section title="排单信息" />
          <QueueEntries entries={queue} />
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  withdraw: { width: 68 },
  withdrawText: { fontSize: 14, color: '#B3400F' },
});
