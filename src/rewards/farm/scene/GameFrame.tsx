import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Badge } from '@/widgets/indicators/Badge';
import { avatarOf, farmColors, farmPicture } from '../pictures';

export interface MenuEntry<Panel> {
  panel: Panel;
  label: string;
  picture: string;
}

interface Props<Panel> {
  level: number | string;
  /** What the player is ranked by, with its label. */
  score: string;
  menu: MenuEntry<Panel>[];
  unread?: number | null;
  onOpen: (panel: Panel) => void;
  /** Given while the game couldn't be loaded. */
  onRetry?: () => void;
  /** Shown at the left, under the player. */
  aside?: ReactNode;
  /** The buttons at the foot. */
  bar: ReactNode;
  /** Stands on the ground above the bar. */
  children: ReactNode;
}

/** The transparent header floats over this much of the scene. */
const HEADER = 64;

/** What both games show around their hero: the player, the menu and the bar. */
export function GameFrame<Panel extends string>(props: Props<Panel>) {
  const { level, score, menu, unread, onOpen, onRetry, aside, bar, children } = props;
  const { top, bottom } = useSafeAreaInsets();
  const avatar = useStore(({ user }) => user.detail.avatar);
  return (
    <View style={[styles.frame, { marginTop: top + HEADER, marginBottom: bottom + 12 }]}>
      <View style={styles.ground}>{children}</View>
      <View style={styles.bar}>{bar}</View>
      <View style={styles.left}>
        <View style={styles.player}>
          <Image source={avatarOf(avatar)} style={styles.avatar} />
          <View>
            <Text style={styles.level}>等级 LV.{level}</Text>
            <Text style={styles.words}>{score}</Text>
          </View>
        </View>
        <Link text="兑换记录 | 农场明细" onPress={() => NavigationService.navigate('FarmInfo')} />
        {onRetry && <Link text="加载失败，点击重试" onPress={onRetry} />}
        {aside}
      </View>
      <View style={styles.menu}>
        {menu.map(({ panel, label, picture }) => (
          <PlainTouchable key={panel} style={styles.entry} aria-label={label} onPress={() => onOpen(panel)}>
            <Image source={farmPicture(picture)} style={styles.icon} />
            <Text style={styles.caption}>{label}</Text>
            {panel === 'mail' && <Badge count={unread ?? 0} size={18} />}
          </PlainTouchable>
        ))}
      </View>
    </View>
  );
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PlainTouchable style={styles.link} onPress={onPress}>
    <Text style={[styles.words, styles.linkText]}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  frame: { flex: 1 },
  ground: { flex: 1, alignItems: 'center' },
  bar: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-evenly' },
  left: { position: 'absolute', left: 10, alignItems: 'flex-start', pointerEvents: 'box-none' },
  player: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 3,
    paddingRight: 16,
    borderRadius: 24,
    backgroundColor: farmColors.shade,
  },
  avatar: { width: 40, height: 40, borderWidth: 2, borderRadius: 20, borderColor: colors.inverse },
  level: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: '#FFE9A8' },
  words: { fontSize: 12, lineHeight: 16, color: colors.inverse },
  link: { height: 40, justifyContent: 'center' },
  linkText: {
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    lineHeight: 24,
    backgroundColor: farmColors.shade,
  },
  menu: { position: 'absolute', top: 4, right: 10, gap: 8 },
  entry: { alignItems: 'center' },
  icon: { width: 46, height: 46 },
  caption: {
    marginTop: -9,
    paddingHorizontal: 7,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '600',
    color: colors.inverse,
    backgroundColor: '#C9803A',
  },
});
