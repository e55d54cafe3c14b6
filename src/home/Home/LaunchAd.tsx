import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Banner } from '@/shell/api/app/home';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Carousel } from '@/widgets/media/Carousel';
import { FittedImage } from '@/widgets/media/FittedImage';
import { followLink } from './followLink';

/** Covers the whole screen. Before its pages are known it only waits. */
export function LaunchAd({ ads, settle }: { ads: Banner[]; settle: () => void }) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.cover}>
      {ads.length > 0 ? (
        <Carousel
          start={2}
          dots
          height={height}
          pages={ads.map(({ id, image, url, remark }) => (
            <PlainTouchable
              key={id}
              aria-label={remark || '广告'}
              style={{ height }}
              onPress={() => {
                settle();
                followLink(url);
              }}
            >
              <FittedImage uri={image} width={width} />
              {/* Screens are longer than the pictures: the lowest edge goes on, stretched and mirrored. */}
              <View style={styles.rest}>
                <Image source={{ uri: image }} style={styles.edge} resizeMode="stretch" />
              </View>
              <View style={styles.pill}>
                <Text style={styles.remark} numberOfLines={1}>
                  {remark}
                </Text>
              </View>
            </PlainTouchable>
          ))}
        />
      ) : (
        <ActivityIndicator color={palette.primary} style={styles.wait} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.surface },
  wait: { flex: 1 },
  rest: { flex: 1, overflow: 'hidden' },
  edge: { width: '100%', height: '2000%', transform: [{ scaleY: -1 }] },
  pill: {
    position: 'absolute',
    bottom: 250,
    alignSelf: 'center',
    width: 160,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fe1433',
  },
  remark: { fontSize: 18, color: colors.inverse },
});
