import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BlogPost, BlogQuery } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { useLoad, usePagedList, useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { PostWaterfall } from '@/widgets/posts/PostWaterfall';
import { lastLike, switchLike } from '../postActions';
import { TagMenu, TagRow, type Tab } from './Tags';

/** What users have posted, by category and by search. */
export function Browse() {
  const tags = useLoad(() => api.getAllTagCategoryList(), []);
  const categories = (tags.value ?? []).filter(({ pid }) => !pid);
  const tabs: Tab[] = [{ title: '全部' }, ...categories];
  const [index, setIndex] = useState(0);
  const [menuOpen, setMenuOpen] = useState(false);
  const [text, setText] = useState('');
  // The text in the field counts for every request, also when it hasn't been submitted.
  const { title } = useStableCallbacks({ title: () => text });
  const posts = usePagedList((query: BlogQuery) => api.getBlogPage({ ...query, title: title() }));
  const [like] = useSubmit((post: BlogPost) => switchLike(post));
  const showLike = useEffectEvent(() => {
    const liked = lastLike.get();
    if (liked) posts.change(liked.id, liked);
  });
  useEffect(() => lastLike.subscribe(() => showLike()), []);
  useEffect(() => void loadUser(), []);

  function show(position: number) {
    setIndex(position);
    setMenuOpen(false);
    void posts.reload({ firstTagId: tabs[position]?.id });
  }
  function refresh() {
    if (tags.failed) void tags.reload();
    void posts.reload();
  }
  return (
    <View style={styles.page}>
      <View style={styles.searchRow}>
        <SearchBox
          placeholder="请搜索"
          value={text}
          onChange={setText}
          onSubmit={() => show(index)}
          style={styles.search}
        />
        <PlainTouchable style={styles.write} onPress={() => NavigationService.navigate('BrowsePut')}>
          <Image source={art('browse-icon')} style={styles.writeMark} />
          <Text style={styles.writeText}>发布</Text>
        </PlainTouchable>
      </View>
      <TagRow tabs={tabs} index={index} onChoose={show} menuOpen={menuOpen} onToggle={() => setMenuOpen(!menuOpen)} />
      <View style={styles.body}>
        <PostWaterfall
          {...posts.list}
          onRefresh={refresh}
          header={<View style={styles.top} />}
          searchText={text}
          onLike={like}
        />
        <TagMenu tabs={tabs} index={index} onChoose={show} menuOpen={menuOpen} onToggle={() => setMenuOpen(false)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  searchRow: { flexDirection: 'row', alignItems: 'center' },
  search: { width: '85%', paddingLeft: 14, paddingRight: 0, paddingVertical: 4 },
  write: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  writeMark: { width: 24, height: 24 },
  writeText: { fontSize: 10, lineHeight: 16 },
  body: { flex: 1, backgroundColor: palette.bgColor },
  top: { height: 12 },
});
