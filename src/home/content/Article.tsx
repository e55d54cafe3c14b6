import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { fixArticle } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { RichHtml } from '@/widgets/media/RichHtml';

export function Article({ route, navigation }: ScreenProps<'Article'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(() => api.getArticle({ id }), [id]);
  const title = value?.title ?? '';
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.text}>
      {value?.content ? <RichHtml html={fixArticle(value.content)} /> : <Pending {...state} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.surface }, text: { padding: 14 } });
