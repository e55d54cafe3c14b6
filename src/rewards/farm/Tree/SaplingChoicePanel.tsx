import { StyleSheet } from 'react-native';
import type { Sapling } from '@/shell/api/app/farm';
import { Text } from '@/shell/text';
import { TreeStatusEnum } from '@/widgets/enums/farm';
import { farmColors } from '../pictures';
import { ChoiceCards } from '../popups/ChoiceCards';
import { FarmSheet, type PanelProps } from '../popups/FarmSheet';
import { stageOf } from './orchard';

interface Props extends PanelProps {
  list: Sapling[];
  onPlant: (saplingId: number) => void;
}

export const SaplingChoicePanel = ({ list, onPlant, ...panel }: Props) => (
  <FarmSheet {...panel} low header="tree-popup-header.png" headerHeight={54} title="树苗选择">
    <ChoiceCards
      choices={list.map((sapling) => ({
        key: sapling.id,
        name: sapling.name,
        picture: stageOf(sapling, TreeStatusEnum.SAPLING).treeImage,
        button: sapling.stock > 0 ? '领取' : '暂无库存',
        quiet: !(sapling.stock > 0),
        onPress: () => onPlant(sapling.id),
      }))}
    />
    <Text style={styles.hint}>最多同时种3棵果树，请用心选择哦~</Text>
  </FarmSheet>
);

const styles = StyleSheet.create({ hint: { marginBottom: 24, textAlign: 'center', color: farmColors.ink } });
