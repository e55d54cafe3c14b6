import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { AwardQueueEntry } from '@/shell/api/app/user';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** How the queue proceeds: the same five steps for everybody. */
export function QueueSteps({ place }: { place: number | string }) {
  const steps = [
    { icon: 'award-step1', height: 24, text: `您正在排单中【当前${place}名】` },
    { icon: 'award-step3', height: 22, text: '总部已排进1单…' },
    { icon: 'award-step3', height: 22, text: '请耐心等待第2单' },
    { icon: 'award-step3', height: 22, text: '请耐心等待第3单' },
    { icon: 'award-step4', height: 15, text: '奖励正在路上…请耐心等待' },
  ];
  return (
    <Card spacing={0}>
      <View style={styles.steps}>
        {steps.map(({ icon, height, text }, at) => (
          <View key={at}>
            {at > 0 && <View style={styles.thread} />}
            <View style={styles.step}>
              <Image source={art(icon)} style={{ width: 22, height }} />
              <Text style={[styles.text, at === 0 ? styles.current : styles.grey]}>{text}</Text>
            </View>
          </View>
        ))}
      </View>
    </Card>
  );
}

const stateOf = ({ queueStatus, rewardStatus }: AwardQueueEntry) =>
  queueStatus === 0 ? '正在等待免单' : queueStatus === 1 ? ['未领取', '已领取'][rewardStatus ?? -1] : undefined;

export function QueueEntries({ entries }: { entries: AwardQueueEntry[] }) {
  return (
    <Card tight spacing={0}>
      {entries.map((entry, at) => (
        <View key={at} style={[styles.entry, at > 0 && styles.line]}>
          <Text style={styles.text}>晋级【总监】奖励，总部奖励价值10万元现金（按晋级时间排队领取）</Text>
          <View style={CommonStyles.between}>
            <Text style={styles.grey}>晋级时间：{entry.createdAt}</Text>
            <Text style={styles.state}>状态：{stateOf(entry)}</Text>
          </View>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  steps: { alignSelf: 'center', minWidth: '60%' },
  step: { flexDirection: 'row', alignItems: 'center', minHeight: 24, gap: 12 },
  thread: { width: 2, height: 12, marginVertical: 2, marginLeft: 10, backgroundColor: palette.border },
  text: { fontSize: 14, lineHeight: 20 },
  current: { fontWeight: '600' },
  grey: { color: palette.textLight },
  entry: { paddingVertical: 12, gap: 8 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  state: { color: palette.primaryText },
});
