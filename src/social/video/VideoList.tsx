import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import playPicture from '@/asset/img/app/play.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ShortVideo } from '@/shell/api/app/video';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { magnifyingGlassIcon } from '@/widgets/icons/magnifying-glass';
import { ChipTabs } from '@/widgets/layout/ChipTabs';
import { PagedList } from '@/widgets/lists/PagedList';
import { Views } from './Views';

const VideoCatalogOption = [
  { value: null, label: '全部' },
  { value: 'RECOMMEND', label: '为你推荐' },
  { value: 'ACTIVITY', label: '内部活动' },
  { value: 'AD', label: '宣传片' },
  { value: 'PRODUCT', label: '产品介绍' },
  { value: 'MONEY', label: '一起赚钱' },
];

/** The platform's own films. Chip and search narrow the list together, for as long as they are in sight. */
export function VideoList() {
  const videos = usePagedList(api.getVideoPage);
  const { catalog, title } = videos.query;
  const [searching, setSearching] = useState(false);
  const [text, setText] = useState('');

  function toggleSearch() {
    setSearching(!searching);
    setText('');
    if (title) void videos.reload({ catalog });
  }
  return (
    <PagedList
      {...videos.list}
      paddingBottom={0}
      header={
        <>
          <View style={styles.filters}>
            <View style={styles.wide}>
              <ChipTabs
                list={VideoCatalogOption}
                active={catalog ?? null}
                onChange={({ value }) => void videos.reload({ catalog: value, title: text })}
              />
            </View>
            <IconButton
              icon={magnifyingGlassIcon}
              aria-label="搜索"
              aria-expanded={searching}
              style={styles.search}
              onPress={toggleSearch}
            />
          </View>
          {searching && (
            <SearchBox
              autoFocus
              placeholder="请输入搜索关键词"
              value={text}
              onChange={setText}
              onSubmit={() => void videos.reload({ catalog, title: text })}
            />
          )}
        </>
      }
      renderItem={({ item }) => <Row {...item} />}
    />
  );
}

function Row({ id, mainImage, title, description, views }: ShortVideo) {
  return (
    <PlainTouchable style={styles.row} onPress={() => NavigationService.navigate('VideoDetail', { id })}>
      <View>
        <Image source={{ uri: mainImage ?? undefined }} style={styles.cover} />
        <Image source={playPicture} style={styles.play} />
      </View>
      <View style={styles.wide}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <View style={styles.rest}>
          <Text style={styles.description} numberOfLines={2}>
            {description}
          </Text>
        </View>
        <Views count={views} />
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', alignItems: 'flex-end' },
  wide: { flex: 1 },
  search: { marginBottom: 2 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 8 },
  cover: { width: 140, height: 100, borderRadius: 12, backgroundColor: palette.bgContent },
  play: { position: 'absolute', left: 55, top: 35, width: 30, height: 30 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  rest: { flexGrow: 1, paddingTop: 2 },
  description: { lineHeight: 18, color: colors.textSecondary },
});
