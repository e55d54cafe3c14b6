import { farmFile } from '../pictures';
import { ChoiceCards } from '../popups/ChoiceCards';
import { FarmSheet, type PanelProps } from '../popups/FarmSheet';
import type { DressItem } from './dress';

interface Props extends PanelProps {
  list: DressItem[];
  handleDress: (index: number) => void;
}

export const CowDressPopup = ({ list, handleDress, ...panel }: Props) => (
  <FarmSheet {...panel} low header="props.png" headerHeight={108}>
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
  </FarmSheet>
);
