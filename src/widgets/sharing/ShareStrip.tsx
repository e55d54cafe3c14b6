import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { useSubmit } from '../hooks';
import { InviteShareSheetStyles as styles } from '../styles/InviteShareSheetStyles';

interface Props {
  /** Sends a card to a WeChat chat. */
  shareCard: () => unknown;
  savePoster: (toMoments: boolean) => Promise<unknown>;
}

/** The ways to pass a poster on, at the foot of the screen that shows it. */
export function ShareStrip({ shareCard, savePoster }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [save] = useSubmit(savePoster);
  const ways = [
    { label: '微信', icon: 'share-weixin', onPress: () => shareCard() },
    { label: '朋友圈', icon: 'share-friend', onPress: () => save(true) },
    { label: '保存图片', icon: 'share-download', onPress: () => save(false) },
  ];
  return (
    <View style={[styles.strip, { paddingBottom: 16 + bottom }]}>
      <Text style={styles.head}>分享至</Text>
      <View style={styles.ways}>
        {ways.map(({ label, icon, onPress }) => (
          <PlainTouchable key={label} style={styles.way} onPress={onPress}>
            <Image source={art(icon)} style={styles.icon} />
            <Text>{label}</Text>
          </PlainTouchable>
        ))}
      </View>
    </View>
  );
}
