import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { LinkedStore } from '@/shell/api/app/mine';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The online stores that the platform has tied to the account. */
export function StoreCollection() {
  const { list, remove } = usePagedList(api.getUserTenantPage);
  const [unlink] = useSubmit(async ({ id, tenantId }: LinkedStore) => {
    if (!(await confirmed('确认删除收藏吗？'))) return;
    await api.deleteUserTenant({ tenantId });
    remove(id);
    showToast({ title: '删除成功', icon: 'success' });
  });

  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      renderItem={({ item }) => (
        <Card style={styles.card}>
          <PlainTouchable
            style={styles.store}
            onPress={() => NavigationService.navigate('Store', { id: item.tenantId })}
          >
            <Image source={{ uri: item.avatar }} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={1}>
                {item.tenantNickname}
              </Text>
              <Text style={styles.description} numberOfLines={2}>
                {item.description}
              </Text>
              <Text style={styles.time}>{item.createdAt}</Text>
            </View>
          </PlainTouchable>
          <View style={styles.delete}>
            <PillButton size="small" text="删除" color={palette.info} onPress={() => unlink(item)} />
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { padding: 12 },
  store: { flexDirection: 'row', gap: 12 },
  picture: { width: 110, height: 110, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, fontWeight: '600' },
  description: { minHeight: 40, fontSize: 14, lineHeight: 20, color: palette.textLight },
  time: { fontSize: 10, color: palette.textLighter },
  delete: { position: 'absolute', right: 12, bottom: 6 },
});
