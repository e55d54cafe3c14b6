import { ScrollView, StyleSheet, View } from 'react-native';
import type { FlashSaleSlot } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { formatTime } from '@/widgets/data';
import { useCountdown } from '@/widgets/hooks';
import { useDealPhase } from '../useDealPhase';

interface Props {
  /** Absent until they have come. */
  slots?: FlashSaleSlot[];
  selected?: Id;
  onChoose: (id: number) => void;
}

export function SlotStrip({ slots, selected, onChoose }: Props) {
  return (
    <View style={styles.band}>
      {slots?.length === 0 ? (
        <View style={styles.slot}>
          <Text style={styles.day}>暂无活动</Text>
          <Text style={styles.state}>敬请期待</Text>
        </View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.slots}>
          {slots?.map((slot) => (
            <Slot key={slot.id} slot={slot} selected={slot.id === selected} onPress={() => onChoose(slot.id)} />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const labels = { before: '即将开始', running: '抢购中', ended: '已结束' };

function Slot({ slot, selected, onPress }: { slot: FlashSaleSlot; selected: boolean; onPress: () => void }) {
  const { phase, countdown } = useDealPhase(slot);
  useCountdown(countdown.end, countdown.onEnd);
  return (
    <PlainTouchable
      role="tab"
      aria-selected={selected}
      style={[styles.slot, !selected && styles.faded]}
      onPress={onPress}
    >
      <Text style={styles.day}>{formatTime(slot.startTime, 'MM月dd日')}</Text>
      <Text style={[styles.state, selected && styles.pill]}>{labels[phase]}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  band: { height: 64, backgroundColor: palette.starPrimary },
  slots: { paddingHorizontal: 4 },
  slot: { minWidth: 90, height: 64, paddingTop: 4, alignItems: 'center', gap: 4 },
  faded: { opacity: 0.7 },
  day: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: colors.inverse },
  state: { paddingHorizontal: 8, borderRadius: 10, overflow: 'hidden', lineHeight: 20, color: colors.inverse },
  pill: { fontWeight: '600', color: palette.primaryText, backgroundColor: colors.surface },
});
