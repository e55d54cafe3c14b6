import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { FormPage } from '@/widgets/forms/FormPage';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { HotCityTable, provinceSections, type Place } from './provinces';

const LETTER = 42;
const ROW = 50;
/** What stays in sight of a section's letter after a jump to it. */
const ABOVE_ROWS = 20;

function open({ id, name, pName }: Place) {
  if (pName) NavigationService.navigate('AgentCEdit', { id, name, pName });
  else NavigationService.navigate('AgentPEdit', { id, name });
}

/** The first step of an application: a province, or a hot city. */
export function AgentApply({ navigation }: ScreenProps<'AgentApply'>) {
  const [search, setSearch] = useState('');
  const scroller = useRef<ScrollView>(null);
  const hotHeight = useRef(0);
  const sections = provinceSections(search);

  // The field keeps its own text: the header renders a moment after the screen, too late for a pinyin keyboard.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <TextInput
          role="searchbox"
          aria-label="搜索城市"
          placeholder="搜索城市"
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.search}
          onChangeText={setSearch}
        />
      ),
    });
  }, [navigation]);

  function jumpTo(index: number) {
    const before = sections.slice(0, index).reduce((sum, { data }) => sum + LETTER + data.length * ROW, 0);
    scroller.current?.scrollTo({ y: hotHeight.current + before + LETTER - ABOVE_ROWS });
  }

  return (
    <View style={CommonStyles.page}>
      <FormPage ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View onLayout={({ nativeEvent }) => void (hotHeight.current = nativeEvent.layout.height)}>
          <HotCities />
        </View>
        {sections.map(({ title, data }) => (
          <View key={title}>
            <View style={styles.letter}>
              <Text role="heading" style={styles.letterText}>
                {title}
              </Text>
            </View>
            {data.map((place, index) => (
              <PlainTouchable key={place.id} style={CommonStyles.bg} onPress={() => open(place)}>
                <View style={[styles.row, index > 0 && styles.line]}>
                  <Text style={styles.name}>{place.name}</Text>
                </View>
              </PlainTouchable>
            ))}
          </View>
        ))}
      </FormPage>
      <View style={styles.index}>
        {sections.map(({ title }, index) => (
          <PlainTouchable key={title} style={styles.jump} onPress={() => jumpTo(index)}>
            <Text style={styles.jumpText}>{title}</Text>
          </PlainTouchable>
        ))}
      </View>
    </View>
  );
}

function HotCities() {
  return (
    <View style={styles.hot}>
      <Text role="heading" style={styles.hotTitle}>
        热门城市
      </Text>
      <View style={styles.cities}>
        {HotCityTable.map((city) => (
          <View key={city.id} style={styles.third}>
            <PlainTouchable style={styles.city} onPress={() => open(city)}>
              <Text style={styles.cityName}>{city.name}</Text>
            </PlainTouchable>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  search: {
    width: 250,
    height: 36,
    borderRadius: 18,
    fontSize: 14,
    textAlign: 'center',
    backgroundColor: colors.surface,
  },
  content: { paddingBottom: 40 },
  hot: { paddingLeft: 12, paddingRight: 26 },
  hotTitle: { marginLeft: 4, fontSize: 14, lineHeight: 40, color: palette.info },
  cities: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  third: { width: '33.3%', alignItems: 'center' },
  city: {
    width: 100,
    maxWidth: '94%',
    height: 40,
    borderRadius: 6,
    justifyContent: 'center',
    backgroundColor: colors.surface,
  },
  cityName: { fontSize: 14, textAlign: 'center' },
  letter: { height: LETTER, paddingLeft: 16, paddingBottom: 4, justifyContent: 'flex-end' },
  letterText: { fontSize: 14, lineHeight: 18, fontWeight: '600', color: palette.info },
  row: { height: ROW, marginLeft: 16, marginRight: 26, justifyContent: 'center' },
  line: { borderTopWidth: 1, borderColor: palette.border },
  name: { fontSize: 16 },
  index: { position: 'absolute', top: 0, bottom: 0, right: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  jump: { width: 26, height: 20, alignItems: 'center', justifyContent: 'center' },
  jumpText: { fontWeight: '500', color: colors.textSecondary },
});
