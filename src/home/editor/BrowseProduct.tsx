import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import type { Spu } from '@/shell/api/app/product';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { ChoiceCard } from './ChoiceCard';

const MOST = 3;

/** Picks the products that a post links to. What is chosen stays chosen through a search. */
export function BrowseProduct({ route, navigation }: ScreenProps<'BrowseProduct'>) {
  const { bottom } = useSafeAreaInsets();
  const { rows, list, reload } = usePagedList(api.getSpuPage);
  const [text, setText] = useState('');
  const [chosen, setChosen] = useState<Spu[]>([]);
  const isChosen = (spu: Spu) => chosen.some(({ id }) => id === spu.id);

  function toggle(spu: Spu) {
    if (isChosen(spu)) setChosen(chosen.filter(({ id }) => id !== spu.id));
    else if (chosen.length < MOST) setChosen([...chosen, spu]);
    else showToast({ title: '不能超过三件', icon: 'fail' });
  }
  function confirm() {
    // In the order of the list; those of an earlier search come first.
    const place = (spu: Spu) => rows.findIndex(({ id }) => id === spu.id);
    navigation.goBack();
    route.params.returnData?.([...chosen].sort((a, b) => place(a) - place(b)));
  }
  return (
    <View style={styles.page}>
      <PagedList
        {...list}
        header={
          <SearchBox
            placeholder="请输入搜索关键词"
            value={text}
            onChange={setText}
            onSubmit={(name) => reload({ name })}
          />
        }
        onRefresh={() => {
          setChosen([]);
          void reload({});
        }}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <ChoiceCard spu={item} index={index} chosen={isChosen(item)} onToggle={() => toggle(item)} />
        )}
        paddingBottom={0}
        marginBottom={80}
      />
      <GradientButton
        text={chosen.length ? `确认添加（${chosen.length}）` : '确认添加'}
        gradientStart={palette.gradientBrowseStart}
        gradientEnd={palette.gradientBrowseEnd}
        style={[styles.confirm, { bottom: bottom + 20 }]}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  confirm: { position: 'absolute', left: 20, right: 20 },
});
