import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BlogTag } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad } from '@/widgets/hooks';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { Pending } from '@/widgets/loading/Pending';

/** Picks the tag of a post: categories at the left, their tags at the right. */
export function BrowseTag({ route, navigation }: ScreenProps<'BrowseTag'>) {
  const { value, ...state } = useLoad(() => api.getAllTagCategoryList(), []);
  const [index, setIndex] = useState(0);
  const tags = value ?? [];
  const categories = tags.filter(({ level }) => !level).sort((a, b) => (b.sorts ?? 0) - (a.sorts ?? 0));
  const category = categories[index];
  if (!category) return <Pending {...state} />;

  function choose(tag: BlogTag) {
    navigation.goBack();
    route.params.returnData?.(tag);
  }
  return (
    <View style={styles.page}>
      <ScrollView role="tablist" style={styles.categories} showsVerticalScrollIndicator={false}>
        {categories.map(({ id, title, image }, position) => {
          const selected = position === index;
          return (
            <PlainTouchable
              key={id}
              role="tab"
              aria-selected={selected}
              style={[styles.category, selected && styles.selected]}
              onPress={() => setIndex(position)}
            >
              <View style={styles.icon}>
                {selected && !!image && <Image source={{ uri: image }} style={styles.icon} />}
              </View>
              <Text style={styles.categoryTitle} numberOfLines={2}>
                {title}
              </Text>
              {selected && <View style={styles.bar} />}
            </PlainTouchable>
          );
        })}
        <SafeEnd />
      </ScrollView>
      <ScrollView key={category.id} style={styles.tags}>
        {tags
          .filter(({ level, pid }) => level && pid === category.id)
          .map((tag) => (
            <TagRow key={tag.id} tag={tag} onPress={() => choose(tag)} />
          ))}
        <SafeEnd />
      </ScrollView>
    </View>
  );
}

const TagRow = ({ tag, onPress }: { tag: BlogTag; onPress: () => void }) => (
  <PlainTouchable style={styles.tag} onPress={onPress}>
    {!!tag.image && <Image source={{ uri: tag.image }} style={styles.picture} />}
    <View style={styles.words}>
      <Text style={styles.title} numberOfLines={2}>
        #{tag.title}
      </Text>
      <View style={styles.heat}>
        <Image source={art('browse-hot')} style={styles.flame} />
        <Text style={styles.heatText}>热度{humanizedNum(tag.hots)}</Text>
      </View>
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row' },
  categories: { width: 100, flexGrow: 0, flexShrink: 0, backgroundColor: '#f9f9f9' },
  category: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 10 },
  selected: { backgroundColor: colors.surface },
  icon: { width: 20, height: 20 },
  categoryTitle: { flex: 1, fontSize: 18 },
  bar: {
    position: 'absolute',
    right: 0,
    width: 4,
    height: 40,
    borderRadius: 2,
    backgroundColor: palette.browsePrimary,
  },
  tags: { flex: 1 },
  tag: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { width: 80, height: 80, borderRadius: 8, backgroundColor: palette.bgContent },
  words: { flex: 1, gap: 8 },
  title: { fontSize: 16, fontWeight: '500' },
  heat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  flame: { width: 15, height: 15 },
  heatText: { color: palette.textLight },
});
