import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { CustomPageRenderer } from '@/widgets/blocks/CustomPageRenderer';
import { readBlocks } from '@/widgets/blocks/readBlocks';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';

export function CustomPage({ route }: ScreenProps<'CustomPage'>) {
  const { id = 0 } = route.params;
  const { value, ...state } = useLoad(() => api.getCustomPageDetail({ id }), [id]);
  const { backgroundColor } = value?.customPage ?? {};
  const blocks = readBlocks(value?.customPageDataList);
  return (
    <View style={styles.page}>
      <ScrollView style={{ backgroundColor }}>
        {blocks.length === 0 ? (
          <Pending {...state} />
        ) : (
          <CustomPageRenderer tableData={blocks} customPage={{ backgroundColor }} />
        )}
      </ScrollView>
      <RoundBackButton />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
