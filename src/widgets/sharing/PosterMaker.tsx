import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import type { UserState } from '@/shell/store/user';
import { Text } from '@/shell/text';
import { PriceLabel } from '../goods/PriceLabel';
import { FittedImage } from '../media/FittedImage';
import { PosterUser } from './PosterUser';
import { savePoster } from './savePoster';

export interface PosterProps {
  image?: string;
  title?: string;
  price?: number;
  /** URL of a picture. */
  qrCode: string;
  /** The slogan under the nickname. */
  textTwo: string;
  user: UserState;
}
export interface Poster {
  saveImage: (toMoments: boolean) => Promise<void>;
}

/** A poster of a product or a shop. `onRef` receives what saves it as a picture. */
export function PosterMaker({
  image,
  title,
  price,
  qrCode,
  textTwo,
  user,
  onRef,
}: PosterProps & { onRef: (poster: Poster) => void }) {
  const width = useWindowDimensions().width - 48;
  const card = useRef<View>(null);
  const mounted = useEffectEvent(onRef);
  useEffect(() => mounted({ saveImage: (toMoments) => savePoster(card, 'png', toMoments) }), []);

  return (
    <View style={styles.frame}>
      <View ref={card} collapsable={false} style={styles.card}>
        <View style={styles.picture}>{!!image && <FittedImage uri={image} width={width} />}</View>
        <View style={styles.texts}>
          {!!title && (
            <Text style={styles.title} numberOfLines={3}>
              {title}
            </Text>
          )}
          {price != null && <PriceLabel price={price} color="#fb622c" />}
        </View>
        <Image source={art('dash-border')} style={{ width, height: 10 }} />
        <View style={styles.bottom}>
          <View style={styles.user}>
            <PosterUser user={user.detail} slogan={textTwo} />
          </View>
          <Image source={{ uri: qrCode }} style={styles.code} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Rounds the card on screen only: the corners of a saved picture would turn black in WeChat.
  frame: { margin: 14, borderRadius: 10, overflow: 'hidden' },
  card: { padding: 10, backgroundColor: colors.surface },
  picture: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: 'hidden' },
  texts: { alignItems: 'center', gap: 20, padding: 14 },
  title: { textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '500' },
  bottom: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  user: { flex: 1, marginTop: 20, marginLeft: 10 },
  code: { width: 80, height: 80 },
});
