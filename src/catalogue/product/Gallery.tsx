import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { SpuDetail } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { Carousel } from '@/widgets/media/Carousel';
import { ProductVideoPlayer } from './ProductVideoPlayer';

interface Props {
  spu: SpuDetail;
  preview: (urls: string[], index: number) => void;
}

export const Gallery = memo(function Gallery({ spu, preview }: Props) {
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(0);
  const [paused, setPaused] = useState(true);
  const square = { width, height: width };
  const urls = splitList(spu.imageList);

  const pages = urls.map((uri, index) => (
    <PlainTouchable key={index} aria-label={`查看图片${index + 1}`} onPress={() => preview(urls, index)}>
      <Image source={{ uri }} style={[square, styles.image]} />
    </PlainTouchable>
  ));
  if (spu.video)
    pages.unshift(
      <ProductVideoPlayer
        key="video"
        source={spu.video}
        poster={spu.mainImage}
        style={square}
        paused={paused}
        changeStatus={setPaused}
      />,
    );
  return (
    <View>
      <Carousel
        pages={pages}
        height={width}
        loop
        autoplay={paused}
        onPage={(next) => {
          setPage(next);
          setPaused(true);
        }}
      />
      {pages.length > 0 && (
        <Text style={styles.counter}>
          {page + 1}/{pages.length}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  image: { backgroundColor: palette.bgContent },
  counter: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: colors.inverse,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
});
