import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import type { SearchKeyword } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

interface Props {
  title: string;
  list: SearchKeyword[];
  onPress: (content: string) => void;
  onClear?: () => void;
}

export function Keywords({ title, list, onPress, onClear }: Props) {
  return (
    <View>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onClear && (
          <PlainTouchable style={styles.clear} onPress={onClear}>
            <Text style={styles.clearText}>清除</Text>
          </PlainTouchable>
        )}
      </View>
      <View style={styles.chips}>
        {list.map(({ content }, index) => (
          <PlainTouchable key={index} style={styles.touch} onPress={() => onPress(content)}>
            <Text style={styles.chip} numberOfLines={1}>
              {content}
            </Text>
          </PlainTouchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 44 },
  title: { fontSize: 16, fontWeight: 'bold' },
  clear: { height: 44, paddingLeft: 24, justifyContent: 'center' },
  clearText: { fontSize: 14, color: palette.primary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  // The chip is lower than a finger needs.
  touch: { maxWidth: '100%', paddingVertical: 4 },
  chip: {
    paddingHorizontal: 12,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 32,
    color: '#737373',
    backgroundColor: palette.bgColor,
  },
});
