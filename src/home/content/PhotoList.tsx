import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { PhotoSet } from '@/shell/api/app/application';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { usePagedList } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { PagedList } from '@/widgets/lists/PagedList';

/** The photographers' pictures, a set for each outing. */
export function PhotoList() {
  const { open, previewer } = usePreviewer();
  const photos = usePagedList(api.getPhotoPage, { pageSize: 4 });
  return (
    <View style={styles.page}>
      <PagedList
        {...photos.list}
        onRefresh={() => void photos.reload(undefined, 10)}
        contentContainerStyle={styles.list}
        paddingBottom={0}
        renderItem={({ item }) => <SetCard set={item} open={open} />}
      />
      {previewer}
    </View>
  );
}

function SetCard({ set, open }: { set: PhotoSet; open: (urls: string[], index: number) => void }) {
  const { title, photographer, shootingTime, updatedAt, photoContent } = set;
  const urls = splitList(photoContent);
  return (
    <View style={styles.card}>
      {!!title && <Text style={styles.title}>{title}</Text>}
      {!!photographer && <Text style={styles.line}>摄影师：{photographer}</Text>}
      {!!shootingTime && <Text style={styles.line}>拍摄时间：{shootingTime}</Text>}
      <View style={styles.photos}>
        {urls.map((url, index) => (
          <PlainTouchable
            key={index}
            style={styles.photo}
            aria-label={`照片${index + 1}`}
            onPress={() => open(urls, index)}
          >
            <Image source={{ uri: url }} style={styles.image} />
          </PlainTouchable>
        ))}
      </View>
      <Text style={styles.time}>更新时间：{updatedAt}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f7f7f7' },
  list: { paddingTop: 12 },
  card: {
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 12,
    gap: 4,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
  line: { fontSize: 14, lineHeight: 20, color: palette.textDark },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginVertical: 4 },
  photo: { flexBasis: '32%', flexGrow: 1, maxWidth: '32.7%', aspectRatio: 1 },
  image: { flex: 1, borderRadius: 4, backgroundColor: palette.bgContent },
  time: { color: palette.textLight },
});
