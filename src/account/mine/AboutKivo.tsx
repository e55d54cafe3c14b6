import { ScrollView, StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { config, picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ListRow } from '@/widgets/lists/ListRow';

export function AboutKivo() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <Image source={{ uri: picture('resource/kivo/new-logo.jpg') }} style={styles.logo} />
      <Text style={styles.name}>阿禾</Text>
      <Text style={styles.version}>V{config.version}</Text>
      <ListRow last title="版本更新" extra={<Text style={styles.latest}>当前为最新版</Text>} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  column: { paddingTop: 90 },
  logo: { width: 80, height: 80, borderRadius: 10, alignSelf: 'center' },
  name: { marginTop: 16, textAlign: 'center', fontSize: 20, fontWeight: '600' },
  version: { marginTop: 8, marginBottom: 60, textAlign: 'center', fontSize: 14, color: palette.textLight },
  latest: { fontSize: 14, color: palette.textLighter },
});
