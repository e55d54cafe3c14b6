import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Card } from '../layout/Card';
import { Retry } from '../loading/Retry';
import { RisingRows } from './RisingRows';
import { useRewardQueue } from './useRewardQueue';

const looks = {
  income: { height: 120, on: 'audio', off: 'mute' },
  mall: { height: 100, on: 'audio2', off: 'mute2' },
};

interface Props {
  place: keyof typeof looks;
  /** With it the card has a close icon. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Announces the latest free-order subsidies. All that moves stays within it: the list around doesn't re-render. */
export const RewardTicker = memo(function RewardTicker({ place, onClose, style }: Props) {
  const { height, on, off } = looks[place];
  const { entries, voiceOn, toggleVoice, loading, failed, reload } = useRewardQueue(place === 'mall');
  return (
    <Card style={[styles.card, style]}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          免单用户
        </Text>
        <PlainTouchable
          role="switch"
          aria-label="语音播报"
          aria-checked={voiceOn}
          style={styles.touch}
          onPress={() => toggleVoice()}
        >
          <Image source={art(voiceOn ? on : off)} style={styles.voice} />
        </PlainTouchable>
        {onClose && (
          <PlainTouchable aria-label="关闭免单用户" style={[styles.touch, styles.closeBox]} onPress={onClose}>
            <Image source={art('mall-close')} style={styles.close} />
          </PlainTouchable>
        )}
      </View>
      {entries.length > 0 ? (
        <RisingRows key={entries.length} entries={entries} height={height} />
      ) : (
        <View style={[styles.blank, { height }]}>
          {failed && <Retry style={styles.retry} onPress={reload} />}
          {!failed && !loading && <Text style={styles.empty}>暂无数据</Text>}
        </View>
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { paddingTop: 4, paddingBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 20, fontWeight: 'bold' },
  touch: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  voice: { width: 16, height: 16 },
  closeBox: { marginLeft: 'auto', marginRight: -15 },
  close: { width: 20, height: 20 },
  blank: { justifyContent: 'center' },
  retry: { paddingTop: 16, paddingBottom: 16 },
  empty: { fontSize: 14, textAlign: 'center', color: palette.textLighter },
});
