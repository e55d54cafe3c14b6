import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { usePagedList } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { PagedList } from '@/widgets/lists/PagedList';

/** The articles of the help catalogue. */
export function Help() {
  const { list } = usePagedList(api.getArticlePageByCatalog, { query: { search: 'HELP' } });
  return (
    <PagedList
      {...list}
      renderItem={({ item }) => (
        <PlainTouchable style={styles.row} onPress={() => NavigationService.navigate('Article', { id: item.id })}>
          <Text style={styles.title}>{item.title}</Text>
          <Icon icon={caretRightIcon} size={16} color={palette.info} />
        </PlainTouchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22 },
});
