import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { AnchorWindowItem } from '@/shell/api/app/anchor';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { ProductEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { GoodsGrid } from '@/widgets/goods/GoodsGrid';
import { feedRow } from '@/widgets/goods/rows';
import { usePagedList } from '@/widgets/hooks';

const tileOf = (row: AnchorWindowItem) => ({ ...row.spu, ...feedRow(row) });

const open = ({ spuId, spuType }: Pick<AnchorWindowItem, 'spuId' | 'spuType'>) =>
  NavigationService.push(spuType === ProductEnum.SHOP ? 'ShopSpuDetail' : 'ProductDetail', { spuId });

/** The goods that a user presents. */
export function WindowPage({ route }: ScreenProps<'WindowPage'>) {
  const { userId } = route.params;
  return <Showcase key={userId} anchorId={userId} />;
}

function Showcase({ anchorId }: { anchorId: Id }) {
  const [title, setTitle] = useState('');
  const goods = usePagedList(api.getAnchorWindowsPage, { query: { anchorId }, prepare: (page) => page.map(tileOf) });
  return (
    <GoodsGrid
      {...goods.list}
      onRefresh={() => void goods.reload({ anchorId, title })}
      header={
        <SearchBox
          placeholder="请输入搜索关键词"
          style={styles.search}
          value={title}
          onChange={setTitle}
          onSubmit={(name) => void goods.reload({ anchorId, title, name })}
        />
      }
      renderItem={({ item, index }) => (
        <GoodsCard goods={item} spuId={item.spuId} index={index} onPress={() => open(item)} />
      )}
    />
  );
}

const styles = StyleSheet.create({ search: { paddingBottom: 20 } });
