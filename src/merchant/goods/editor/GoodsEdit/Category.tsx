import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CategoryNode } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { useTapShieldAfter } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CategoryLevelEnum, CategoryTypeEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { PagedList } from '@/widgets/lists/PagedList';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { SheetHead } from '../../form/FormSheet';
import { ChoiceRow } from '../../form/rows';
import type { Form } from './useGoodsForm';

const levelBelow = (path: CategoryNode[]) => Math.min(path.length, CategoryLevelEnum.THIRD);

/** The row of the category, and its sheet. The sheet's path is the product's category. */
export function Category({ form: { draft, edit, flagged, loadOffer } }: { form: Form }) {
  const path = draft.categories;
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  // Each visit to a level has a list of its own.
  const [visit, setVisit] = useState(0);
  const reload = () => setVisit(visit + 1);
  const close = () => setOpen(false);

  function go(categories: CategoryNode[]) {
    edit({ categories });
    setSearch('');
    const third = categories[CategoryLevelEnum.THIRD];
    if (!third) return reload();
    close();
    // Whoever needs the new offer waits for it, instead of choosing from the previous category's.
    edit({ offer: undefined });
    void loadOffer(third.id);
  }

  return (
    <>
      <ChoiceRow
        label="商品类目"
        required
        fixed={!!draft.stored}
        flagged={flagged('categories')}
        value={path.length < 3 ? undefined : path.map(({ title }) => title).join('/')}
        onPress={() => {
          reload();
          setOpen(true);
        }}
      />
      <BottomSheet visible={open} close={close} style={styles.sheet}>
        <SheetHead title="选择商品类目" close={close} />
        <SearchBox placeholder="商品名称/关键词" value={search} onChange={setSearch} onSubmit={reload} />
        <View style={styles.path}>
          {path.map(({ id, title }, index) => (
            <Fragment key={id}>
              <PlainTouchable style={styles.step} onPress={() => go(path.slice(0, index))}>
                <Text style={[styles.text, styles.green]} numberOfLines={1}>
                  {title}
                </Text>
              </PlainTouchable>
              {index < CategoryLevelEnum.THIRD && <Icon icon={caretRightIcon} size={12} color={colors.textHint} />}
            </Fragment>
          ))}
        </View>
        <Level
          key={visit}
          path={path}
          search={search}
          onPick={(row) => go([...path.slice(0, levelBelow(path)), row])}
        />
      </BottomSheet>
    </>
  );
}

function Level({
  path,
  search,
  onPick,
}: {
  path: CategoryNode[];
  search: string;
  onPick: (row: CategoryNode) => void;
}) {
  const level = levelBelow(path);
  const query = { type: CategoryTypeEnum.BACK, level, title: search, pid: path[level - 1]?.id };
  const { list, reload } = usePagedList(api.getCategoryPage, { query });
  // The next level's rows come up under the finger.
  useTapShieldAfter();
  return (
    <PagedList
      {...list}
      onRefresh={() => void reload(query)}
      paddingBottom={0}
      renderItem={({ item }) => {
        const on = item.id === path[level]?.id;
        return (
          <PlainTouchable role="option" aria-selected={on} style={styles.row} onPress={() => onPick(item)}>
            <Text style={[styles.text, on && styles.green]}>{item.title} </Text>
            <Text style={styles.label}>{item.label}</Text>
            {on && <Image source={art('admin-active')} style={styles.check} />}
          </PlainTouchable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { height: '70%' },
  path: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  step: { maxWidth: 80, height: 40, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48, paddingHorizontal: 16 },
  text: { flexShrink: 1, fontSize: 14 },
  green: { color: colors.merchant },
  label: { flex: 1, color: colors.textHint },
  check: { width: 22, height: 22 },
});
