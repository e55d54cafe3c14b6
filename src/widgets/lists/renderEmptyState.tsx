import { View } from 'react-native';
import { Image } from '@/platform/Image';
import emptyImage from '@/asset/img/app/empty-image-default.png';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

/** What a list shows while it has no rows: nothing while the first page loads. */
export function renderEmptyState(
  loading: boolean,
  { image, text = '暂无数据' }: { image?: string; text?: string } = {},
) {
  if (loading) return null;
  return (
    <View style={{ alignItems: 'center', paddingTop: 100 }}>
      <Image source={image ? { uri: image } : emptyImage} resizeMode="stretch" style={{ width: 200, height: 200 }} />
      <Text style={{ marginTop: 8, fontSize: 14, color: palette.textLighter }}>{text}</Text>
    </View>
  );
}
