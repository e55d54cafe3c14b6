import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { Pending } from '@/widgets/loading/Pending';
import { useStoreDetail } from './useStoreDetail';

export function StoreIntroduce({ route }: ScreenProps<'StoreIntroduce'>) {
  const { value, ...state } = useStoreDetail(route.params.tenantId);
  const tenant = value?.tenantInfoVO;
  if (!tenant) return <Pending {...state} />;
  return (
    <ScrollView style={styles.page}>
      <Image source={{ uri: tenant.imageUrl || tenant.avatar }} resizeMode="stretch" style={styles.picture} />
      <View style={styles.about}>
        <View style={styles.row}>
          <View style={styles.names}>
            <Text style={styles.name} numberOfLines={1}>
              {tenant.tenantName}
            </Text>
            <Text style={styles.quiet} numberOfLines={1}>
              {tenant.tenantNickname}
            </Text>
          </View>
          <Image source={{ uri: tenant.avatar }} style={styles.avatar} />
        </View>
        {!!tenant.description && (
          <Text style={styles.quiet} numberOfLines={4}>
            {tenant.description}
          </Text>
        )}
      </View>
      <Card tight>
        <SectionTitle title="基础信息" />
        <View style={[styles.row, styles.fact]}>
          <Text style={styles.label}>掌柜名</Text>
          <Text style={styles.value} numberOfLines={1}>
            {tenant.tenantNickname}
          </Text>
        </View>
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  picture: { width: '100%', height: 188, backgroundColor: palette.bgContent },
  about: { padding: 16, gap: 12, backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  quiet: { lineHeight: 20, color: palette.textLight },
  avatar: { width: 48, height: 48, borderRadius: 6 },
  fact: { height: 48, borderTopWidth: 1, borderColor: palette.border },
  label: { fontSize: 14, color: palette.textLight },
  value: { maxWidth: 150, fontSize: 14 },
});
