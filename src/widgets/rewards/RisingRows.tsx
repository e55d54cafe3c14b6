import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import type { RewardQueueEntry } from '@/shell/api/app/user';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Gradient } from '../layout/Gradient';
import { Avatar } from '../media/Avatar';

const BEAT = 2000;
const PITCH = 48;
/** Enough to fill the window while a row is on its way out. */
const DRAWN = 4;

interface Props {
  entries: RewardQueueEntry[];
  height: number;
}

/** A window on the end of an endless list, in which the entries come up in turn. */
export function RisingRows({ entries, height }: Props) {
  const focused = useIsFocused();
  const [end, setEnd] = useState(entries.length);
  // One entry has nothing to take turns with.
  const turning = focused && entries.length > 1;
  useEffect(() => {
    if (!turning) return;
    const timer = setInterval(() => setEnd((count) => count + 1), BEAT);
    return () => clearInterval(timer);
  }, [turning]);

  // Rows keep their place in the endless list, so a beat changes nothing but the list's own offset.
  const offset = Math.min(0, height - end * PITCH);
  const [shift] = useState(() => new Animated.Value(offset));
  useLayoutEffect(() => {
    const motion = Animated.timing(shift, {
      toValue: offset,
      duration: 400,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    return () => motion.stop();
  }, [shift, offset]);

  const first = Math.max(0, end - DRAWN);
  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        {Array.from({ length: end - first }, (_, at) => first + at).map((place) => (
          <Row key={place} entry={entries[place % entries.length]!} top={place * PITCH} />
        ))}
      </Animated.View>
      {offset < 0 && (
        <Gradient down colors={['#fff', '#ffffff00']} style={[styles.fade, { height: (height % PITCH) + 4 }]} />
      )}
    </View>
  );
}

const Row = ({ entry, top }: { entry: RewardQueueEntry; top: number }) => (
  <View style={[styles.row, { top }]}>
    <Avatar uri={entry.userAvatar} size={24} style={styles.avatar} />
    <Text style={styles.text} numberOfLines={1}>
      {entry.userNickname} 自动免单补贴到账：{entry.amount}元
    </Text>
  </View>
);

const styles = StyleSheet.create({
  window: { overflow: 'hidden', pointerEvents: 'none' },
  fade: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 32,
    marginTop: 8,
    paddingLeft: 4,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 16,
    backgroundColor: palette.bgColor,
  },
  avatar: { backgroundColor: palette.border },
  text: { flex: 1, fontSize: 14 },
});
