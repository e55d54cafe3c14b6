import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';

interface Props {
  liked?: boolean;
  count?: number;
  /** What is liked, for screen readers. */
  subject?: string;
  /** Without it the mark is read-only. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The heart of a post or a comment, with its count. */
export function LikeMark({ liked = false, count, subject = '', onPress, style }: Props) {
  const mark = (
    <>
      <Image source={art(`browse-collect${liked ? 'ed' : ''}`)} style={styles.heart} />
      <Text style={styles.count}>{humanizedNum(count)}</Text>
    </>
  );
  if (!onPress) return <View style={[styles.box, styles.still, style]}>{mark}</View>;
  return (
    <PlainTouchable
      style={[styles.box, style]}
      aria-label={`${liked ? '取消点赞' : '点赞'} ${subject}`}
      onPress={onPress}
    >
      {mark}
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center', gap: 3 },
  still: { pointerEvents: 'none' },
  heart: { width: 14, height: 14 },
  count: { color: palette.textLight },
});
