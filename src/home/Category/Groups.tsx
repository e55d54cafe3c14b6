import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { FrontCategory } from '@/shell/api/app/category';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { parseJson } from '@/widgets/data';
import { CategoryLevelEnum, SpuTypeEnum } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Gradient } from '@/widgets/layout/Gradient';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { FittedImage } from '@/widgets/media/FittedImage';

interface Props {
  first: FrontCategory;
  /** All its descendants. */
  below: FrontCategory[];
}

/** The second level as groups, each with the tiles of its third level. */
export function Groups({ first, below }: Props) {
  const width = useWindowDimensions().width - 128;
  // Banners are alike: the place of the next ones is kept free as soon as one is known.
  const [bannerHeight, setBannerHeight] = useState(0);

  return (
    <ScrollView key={first.id} style={styles.list} contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Gradient colors={['#ffffff', '#A4A6A6']} style={styles.fade} />
        <Text role="heading" style={styles.name} numberOfLines={1}>
          {first.title}
        </Text>
        <Gradient colors={['#A4A6A6', '#ffffff']} style={styles.fade} />
      </View>
      {below
        .filter(({ level }) => level === CategoryLevelEnum.SECOND)
        .map(({ id, title, image, extension }) => {
          const { videoUrl } = parseJson<{ videoUrl?: string }>(extension, {});
          return (
            <View key={id}>
              {videoUrl ? (
                <Video uri={videoUrl} />
              ) : (
                !!image && (
                  <View style={{ minHeight: bannerHeight }}>
                    <FittedImage uri={image} width={width} onHeight={setBannerHeight} />
                  </View>
                )
              )}
              <View style={styles.head}>
                <Text style={styles.groupTitle} numberOfLines={1}>
                  {title}
                </Text>
                <PlainTouchable
                  style={styles.more}
                  aria-label={`更多 ${title ?? ''}`}
                  onPress={() => openGoods(id, title)}
                >
                  <Text style={styles.moreText}>更多</Text>
                  <Icon icon={caretRightIcon} size={8} color="#898989B3" />
                </PlainTouchable>
              </View>
              <View style={styles.tiles}>
                {below
                  .filter(({ level, pid }) => level === CategoryLevelEnum.THIRD && pid === id)
                  .map((third) => (
                    <Tile key={third.id} category={third} />
                  ))}
              </View>
            </View>
          );
        })}
      <SafeEnd />
    </ScrollView>
  );
}

function Video({ uri }: { uri: string }) {
  const focused = useIsFocused();
  return <VideoPlayer uri={uri} muted loop fit="cover" paused={!focused} style={styles.video} />;
}

const openGoods = (frontCategoryId: number, categoryTitle: string) =>
  NavigationService.navigate('ProductList', { frontCategoryId, categoryTitle, type: SpuTypeEnum.ORDINARY });

function Tile({ category: { id, title, image } }: { category: FrontCategory }) {
  return (
    <PlainTouchable style={styles.tile} onPress={() => openGoods(id, title)}>
      <Image source={{ uri: image ?? undefined }} style={styles.picture} />
      <Text style={styles.tileTitle} numberOfLines={1}>
        {title}
      </Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 14, paddingBottom: 40 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, height: 52 },
  fade: { width: 48, height: 1 },
  name: { flexShrink: 1, fontSize: 16 },
  video: { height: 200, borderRadius: 6, overflow: 'hidden', backgroundColor: palette.bgContent },
  head: { flexDirection: 'row', alignItems: 'center', height: 40, borderBottomWidth: 1, borderColor: palette.border },
  groupTitle: { flex: 1, fontSize: 13, fontWeight: '500' },
  more: { flexDirection: 'row', alignItems: 'center', height: 40, paddingLeft: 24 },
  moreText: { fontSize: 12, color: '#898989B3' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: '33.33%', paddingVertical: 20, paddingHorizontal: 4, alignItems: 'center', gap: 8 },
  picture: { width: '100%', height: 80, borderRadius: 6 },
  tileTitle: { fontSize: 14, lineHeight: 20 },
});
