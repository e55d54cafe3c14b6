import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isUnknown, type Source } from '@/widgets/data/known';
import { RetryLine } from '@/widgets/loading/Retry';
import { farmColors, farmFile } from '../pictures';
import { ChoiceCards } from '../popups/ChoiceCards';
import { FarmSheet, type PanelProps } from '../popups/FarmSheet';
import type { DressItem } from './dress';

interface Props extends PanelProps {
  list: DressItem[];
  handleDress: (index: number) => void;
  /** No cards until it has loaded: a choice is saved as the whole dress. */
  ranch: Source & { reload: () => void };
}

export const CowDressPopup = ({ list, handleDress, ranch, ...panel }: Props) => (
  <FarmSheet {...panel} low header="props.png" headerHeight={108}>
    {isUnknown(ranch) ? (
      <View style={styles.pending}>
        {ranch.failed ? <RetryLine onPress={ranch.reload} /> : <ActivityIndicator color={farmColors.leaf} />}
      </View>
    ) : (
      <ChoiceCards
        choices={list.map(({ className, text, img, active }, index) => ({
          key: className,
          name: text,
          picture: farmFile(img),
          drop: className === 'tie' ? 0 : 22,
          button: active ? '卸下' : '使用',
          quiet: active,
          onPress: () => handleDress(index),
        }))}
      />
    )}
  </FarmSheet>
);

const styles = StyleSheet.create({
  pending: { height: 210, justifyContent: 'center' },
});
