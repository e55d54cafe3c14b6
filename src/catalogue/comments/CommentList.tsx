import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { CommentStatistics } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { humanizedNum } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { specLabel } from '@/widgets/data';
import { ifKnown } from '@/widgets/data/known';
import { goodRate } from '@/widgets/goods/rows';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommentRow } from './CommentRow';

/** The reviews of a product, with their counts. */
export function CommentList({ route }: ScreenProps<'CommentList'>) {
  const { spuId } = route.params;
  return <Comments key={spuId} spuId={spuId} />;
}

/** A page of the product leaves its counts in the store; after a link there are none, or those of another product. */
function useStatistics(spuId: Id) {
  const kept = useStore((state) => state.app.commentStatistics);
  const known = String(kept.spuId) === String(spuId);
  const asked = useLoad(async () => (known ? kept : (await api.getProductDetail({ spuId }))?.commentStatistics), []);
  return known ? { ...asked, value: kept } : asked;
}

function Comments({ spuId }: { spuId: Id }) {
  const statistics = useStatistics(spuId);
  const counts: Partial<CommentStatistics> = statistics.value ?? {};
  const { total = 0, five = 0, four = 0, three = 0, two = 0, one = 0, hasImage = 0 } = counts;
  const { query, reload, list } = usePagedList(api.getCommentPage, { query: { spuId, type: 0 } });
  const { open, previewer } = usePreviewer();
  const filters: [name: string, count: number][] = [
    ['全部', total],
    ['好评', five + four],
    ['中评', three],
    ['差评', two + one],
    ['有图', hasImage],
  ];
  return (
    <View style={styles.page}>
      <View style={styles.summary}>
        <Text style={styles.total}>{ifKnown(statistics, humanizedNum(total))}条评价</Text>
        <Text style={styles.rate}>好评度{ifKnown(statistics, goodRate(five + four, total))}</Text>
      </View>
      <View style={styles.filters} role="tablist">
        {filters.map(([name, count], type) => {
          const on = type === query.type;
          return (
            <PlainTouchable
              key={type}
              role="tab"
              aria-selected={on}
              style={styles.touch}
              onPress={() => reload({ spuId, type })}
            >
              <Text style={[styles.filter, on && styles.on]}>
                {name}({ifKnown(statistics, humanizedNum(count))})
              </Text>
            </PlainTouchable>
          );
        })}
      </View>
      <PagedList
        {...list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <View style={styles.comment}>
            <CommentRow comment={item} time={item.updatedAt} preview={open}>
              {!!item.specValues && <Text style={styles.spec}>{specLabel(item.specValues)}</Text>}
            </CommentRow>
          </View>
        )}
      />
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
  },
  total: { fontSize: 16, fontWeight: '600' },
  rate: { fontSize: 14, color: palette.primaryText },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 8,
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  touch: { height: 40, justifyContent: 'center' },
  filter: {
    paddingHorizontal: 12,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    backgroundColor: palette.bgContent,
  },
  on: { color: colors.inverse, backgroundColor: '#ff4c2b' },
  comment: { marginHorizontal: 16, borderBottomWidth: 1, borderColor: palette.border },
  spec: { fontSize: 12, lineHeight: 16, color: palette.textLight },
});
