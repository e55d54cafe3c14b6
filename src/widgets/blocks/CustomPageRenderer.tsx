import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/shell/colors';
import { renderEmptyState } from '../lists/renderEmptyState';
import { CustomBlock } from './CustomBlock';
import type { Block } from './readBlocks';

interface Props {
  tableData?: Block[];
  customPage?: { backgroundColor?: string };
}

/** A page that the operators have composed: blocks beside each other as long as they fit, then on the next line. */
export function CustomPageRenderer({ tableData = [], customPage = { backgroundColor: colors.surface } }: Props) {
  const { width, height } = useWindowDimensions();
  if (!tableData.length) return <View style={{ minHeight: height }}>{renderEmptyState(false)}</View>;
  return (
    <View style={[styles.page, { backgroundColor: customPage.backgroundColor }]}>
      {tableData.map((block, index) => (
        <View key={index} style={{ width: `${block.width}%` }}>
          <CustomBlock block={block} width={(width * block.width) / 100} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexDirection: 'row', flexWrap: 'wrap' } });
