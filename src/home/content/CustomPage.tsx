import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { CustomPageRenderer } from '@/widgets/blocks/CustomPageRenderer';
import { readBlocks } from '@/widgets/blocks/readBlocks';
import { useLoad } from '@/widgets/hooks';
import { RoundBackButton } from '@/widgets/RoundBackButton';
import { Pending } from './Pending';

export function CustomPage({ route }: ScreenProps<'CustomPage'>) {
  const { id = 0 } = route.params;
  const { value, ...state } = useLoad(() => api.getCustomPageDetail({ id }), [id]);
  const { backgroundColor } = value?.customPage ?? {};
  return (
    <View style={styles.page}>
      <ScrollView style={{ backgroundColor }}>
        {state.loading || state.failed ? (
          <Pending {...state} />
        ) : (
          <CustomPageRenderer tableData={readBlocks(value?.customPageDataList)} customPage={{ backgroundColor }} />
        )}
      </ScrollView>
      <RoundBackButton />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
