import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { DropPanel } from '@/widgets/popups/DropPanel';

export interface Tab {
  /** Of its category; "全部" has none. */
  id?: number;
  title: string;
}

interface Props {
  tabs: Tab[];
  index: number;
  onChoose: (index: number) => void;
  menuOpen: boolean;
  onToggle: () => void;
}

export function TagRow({ tabs, index, onChoose, menuOpen, onToggle }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.strip}>
        {menuOpen ? (
          <Text style={styles.all}>全部标签</Text>
        ) : (
          <TopTabStrip
            scrollEnabled
            tabs={tabs}
            index={index}
            onIndexChange={onChoose}
            focusedColor={palette.text}
            indicatorColor="transparent"
            tabStyle={styles.tab}
          />
        )}
      </View>
      <PlainTouchable style={styles.toggle} aria-label="全部标签" aria-expanded={menuOpen} onPress={onToggle}>
        <Image source={art('frame')} style={styles.toggleMark} />
      </PlainTouchable>
    </View>
  );
}

/** All tabs at once; it drops down over what its parent holds. */
export function TagMenu({ tabs, index, onChoose, menuOpen, onToggle }: Props) {
  return (
    <DropPanel open={menuOpen} close={onToggle}>
      <ScrollView role="radiogroup" contentContainerStyle={styles.chips}>
        {tabs.map(({ title }, position) => (
          <PlainTouchable
            key={position}
            role="radio"
            aria-checked={position === index}
            style={styles.chipTouch}
            onPress={() => onChoose(position)}
          >
            <View style={[styles.chip, position === index && styles.chosen]}>
              <Text style={[styles.chipText, position === index && styles.chosenText]} numberOfLines={1}>
                {title}
              </Text>
            </View>
          </PlainTouchable>
        ))}
      </ScrollView>
    </DropPanel>
  );
}

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row' },
  strip: { width: '85%', paddingLeft: 2, justifyContent: 'center' },
  tab: { minHeight: 40 },
  all: { paddingLeft: 12, fontSize: 16, fontWeight: '500' },
  toggle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  toggleMark: { width: 20, height: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 12 },
  chipTouch: { width: '19%', height: 44, marginHorizontal: '3%', justifyContent: 'center' },
  chip: { borderWidth: 1, borderColor: palette.bgColor, borderRadius: 6, backgroundColor: palette.bgColor },
  chosen: { borderColor: palette.browsePrimary, backgroundColor: '#F3F8EC' },
  chipText: { fontSize: 14, lineHeight: 30, textAlign: 'center' },
  chosenText: { color: palette.browsePrimary },
});
