import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { isSignedIn } from '@/shell/session';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store, useStore } from '@/shell/store';
import { SpuTypeEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { useSubmit } from '@/widgets/hooks';
import { BackBar } from '@/widgets/layout/BackBar';
import { keepInAccount, restoreHistory } from './history';
import { Keywords } from './Keywords';

/** The hot words come with the home page, which a link to the search has passed by. */
async function loadHotWords() {
  if (store.getState().app.hotSearchList.length) return;
  const info = await api.getHomeInfo().catch(() => null);
  if (info) dispatch(AppActions.updateHotSearchList(info.hotSearch ?? ''));
}

/** Where a keyword is typed or picked; the product list searches for it. */
export function ProductSearch({ route: { params } }: ScreenProps<'ProductSearch'>) {
  const field = useRef<{ focus: () => void }>(null);
  const { searchHistory, hotSearchList } = useStore((state) => state.app);
  const [text, setText] = useState('');
  const { type = SpuTypeEnum.ORDINARY, searchValue } = params;

  useEffect(() => {
    void restoreHistory();
    void loadHotWords();
  }, []);
  useFocusEffect(
    useCallback(() => {
      if (searchValue) setText(searchValue);
      field.current?.focus();
    }, [searchValue]),
  );

  function search(content: string) {
    if (content) {
      setText(content);
      dispatch(AppActions.addSearchHistory({ content }));
      void keepInAccount(content);
    }
    NavigationService.navigate('ProductList', { ...(content && { searchValue: content }), type: Number(type) });
  }
  const [clear] = useSubmit(async () => {
    if (await isSignedIn()) await api.clearSearchHistory();
    dispatch(AppActions.updateSearchHistory([]));
    await storage.remove({ key: 'searchHistory' });
  });

  return (
    <View style={styles.page}>
      <BackBar>
        <SearchBox
          ref={field}
          style={styles.field}
          value={text}
          onChange={setText}
          onSubmit={search}
          placeholder="请输入搜索关键词"
        />
      </BackBar>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.lists}>
        {searchHistory.length > 0 && (
          <Keywords title="最近搜索" list={searchHistory} onPress={search} onClear={() => void clear()} />
        )}
        <Keywords title="热门搜索" list={hotSearchList} onPress={search} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  field: { flex: 1, paddingHorizontal: 0, paddingVertical: 0 },
  lists: { paddingHorizontal: 16, paddingBottom: 24, gap: 8 },
});
