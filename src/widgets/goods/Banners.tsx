import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Banner } from '@/shell/api/app/home';
import { miniNavigate } from '@/shell/links';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Carousel } from '../media/Carousel';

interface Props {
  banners: Banner[];
  /** Gets the tapped banner's link, in place of following it. */
  onPress?: (url: Banner['url']) => void;
}

/** As high as the first picture asks for. Until that is known it keeps a usual place, so that the page doesn't jump. */
export function Banners({ banners, onPress = miniNavigate }: Props) {
  const { width } = useWindowDimensions();
  const [ratio, setRatio] = useState(2.3);
  const first = banners[0]?.image;
  useEffect(() => {
    if (first)
      Image.getSize(
        first,
        (wide, high) => wide && high && setRatio(wide / high),
        () => undefined,
      );
  }, [first]);

  if (!first) return null;
  return (
    <View style={styles.banners}>
      <Carousel
        autoplay
        loop
        dots
        height={(width - 28) / ratio}
        pages={banners.map(({ id, image, url, remark }, index) => (
          <PlainTouchable
            key={id}
            aria-label={remark || `广告${index + 1}`}
            style={styles.page}
            onPress={() => onPress(url)}
          >
            <Image source={{ uri: image }} style={styles.picture} />
          </PlainTouchable>
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banners: { marginTop: 12 },
  page: { flex: 1, paddingHorizontal: 14 },
  picture: { flex: 1, borderRadius: 8, backgroundColor: '#F7F7F7' },
});
