import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { CustomPageRenderer } from '@/widgets/blocks/CustomPageRenderer';
import { readBlocks } from '@/widgets/blocks/readBlocks';
import { useLoad } from '@/widgets/hooks';
import { RoundBackButton } from '@/widgets/RoundBackButton';

export function CustomPage({ route }: ScreenProps<'CustomPage'>) {
  const { id = 0 } = route.params;
  const { value, loading } = useLoad(() => api.getCustomPageDetail({ id }), [id]);
  const { backgroundColor } = value?.customPage ?? {};
  return (
    <View style={styles.page}>
      <ScrollView style={{ backgroundColor }}>
        {loading ? (
          <ActivityIndicator color={palette.primary} style={styles.wait} />
        ) : (
          <CustomPageRenderer tableData={readBlocks(value?.customPageDataList)} customPage={{ backgroundColor }} />
        )}
      </ScrollView>
      <RoundBackButton />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, wait: { marginTop: 200 } });
