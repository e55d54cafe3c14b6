import { StyleSheet, View } from 'react-native';
import cart from '@/asset/img/live/room/gold-cart.png';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { Avatar } from '@/widgets/media/Avatar';
import { look, SOMEBODY } from './look';

/** Samples of gifts and purchases; no data feeds them. */
export const Happenings = () => (
  <View style={styles.box}>
    {[0, 1].map((gift) => (
      <View key={gift} style={[look.capsule, styles.gift]}>
        <Avatar uri={SOMEBODY} size={30} bare />
        <View>
          <Text style={styles.giver}>爱粉丝</Text>
          <Text style={look.small}>爱粉丝</Text>
        </View>
        <Image source={art('live-kiss')} style={styles.kiss} />
      </View>
    ))}
    <View style={[look.capsule, styles.purchase]}>
      <Image source={cart} style={styles.cart} />
      <Text style={look.text}>向***等4人正在去购买</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Above the keyboard it leaves its room to the comments.
  box: {
    flexShrink: 1000,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    gap: 6,
    marginBottom: 8,
    pointerEvents: 'none',
  },
  gift: { height: 36, paddingLeft: 3 },
  giver: { lineHeight: 16, color: colors.inverse },
  kiss: { width: 28, height: 28, marginLeft: 12 },
  purchase: { backgroundColor: 'rgba(255, 140, 40, 0.85)' },
  cart: { width: 16, height: 16 },
});
