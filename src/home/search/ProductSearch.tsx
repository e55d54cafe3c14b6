import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { SpuTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { Icon } from '@/widgets/icon/Icon';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { SearchBox } from '@/widgets/SearchBox';
import { restoreHistory } from './history';
import { Keywords } from './Keywords';

/** Where a keyword is typed or picked; the product list searches for it. */
export function ProductSearch({ route: { params } }: ScreenProps<'ProductSearch'>) {
  const { top } = useSafeAreaInsets();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const { searchHistory, hotSearchList } = useStore((state) => state.app);
  const [text, setText] = useState('');
  const { type = SpuTypeEnum.ORDINARY, searchValue } = params;

  useEffect(() => void restoreHistory(), []);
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
      void keepOnServer(content);
    }
    NavigationService.navigate('ProductList', { ...(content && { searchValue: content }), type: Number(type) });
  }
  const [clear] = useSubmit(async () => {
    if (await isSignedIn()) await api.clearSearchHistory();
    dispatch(AppActions.updateSearchHistory([]));
    await storage.remove({ key: 'searchHistory' });
  });

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.bar}>
        <PlainTouchable style={styles.back} aria-label="返回" onPress={NavigationService.goBack}>
          <Icon name="caret-left" size={18} color={palette.textLight} />
        </PlainTouchable>
        <View style={styles.field}>
          <SearchBox ref={field} value={text} onChange={setText} onSubmit={search} placeholder="请输入搜索关键词" />
        </View>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.lists}>
        {searchHistory.length > 0 && (
          <Keywords title="最近搜索" list={searchHistory} onPress={search} onClear={clear} />
        )}
        <Keywords title="热门搜索" list={hotSearchList} onPress={search} />
      </ScrollView>
    </View>
  );
}
