import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { NavigationItem } from '@/shell/api/app/home';
import { miniNavigate } from '@/shell/links';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { ShadowCard } from '../layout/ShadowCard';

interface Props {
  items: NavigationItem[];
  /** Gets the tapped icon's link, in place of following it. */
  onPress?: (url: NavigationItem['url']) => void;
}

/** The shortcuts of a home page or a mall, four to a line. */
export function IconRow({ items, onPress = miniNavigate }: Props) {
  if (!items.length) return null;
  return (
    <View style={styles.row}>
      {items.map((item) => (
        <PlainTouchable key={item.id} style={styles.item} onPress={() => onPress(item.url)}>
          <ShadowCard style={styles.card}>
            <Image source={{ uri: item.image }} style={styles.image} />
          </ShadowCard>
          <Text style={styles.title} numberOfLines={1}>
            {item.title}
          </Text>
        </PlainTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingTop: 12, rowGap: 12 },
  item: { width: '25%', alignItems: 'center', gap: 6 },
  card: { padding: 3, borderRadius: 30 },
  image: { width: 54, height: 54, borderRadius: 27 },
  title: { fontSize: 14, fontWeight: '500' },
});
