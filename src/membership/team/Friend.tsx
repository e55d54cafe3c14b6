import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** Everybody whom the user has invited, and when they came. */
export function Friend() {
  const { list } = usePagedList(api.getUserSubordinatePage);
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      renderItem={({ item }) => (
        <Card style={styles.card}>
          <Image source={{ uri: item.subordinateAvatar }} style={styles.avatar} />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {item.subordinateNickname}
            </Text>
            <Text style={styles.time}>{item.createdAt}</Text>
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 12, gap: 12 },
  avatar: { width: 50, height: 50, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 16 },
  time: { color: palette.textLighter },
});
