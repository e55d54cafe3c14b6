import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { BossInviteShop } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { inYuan } from '@/widgets/data/replies';
import { usePagedList } from '@/widgets/hooks';
import type { Column } from '@/widgets/lists/ColumnTable';
import { Avatar } from '@/widgets/media/Avatar';
import { TableList } from '../parts/TableList';

const columns: Column<BossInviteShop>[] = [
  {
    title: '商店头图',
    width: 20,
    render: ({ shopAvatar }) => <Avatar uri={shopAvatar} size={40} style={styles.avatar} />,
  },
  { title: '商店名称', width: 40, render: ({ shopName }) => shopName },
  { title: '业绩', width: 20, render: ({ performance }) => inYuan(performance) },
  { title: '佣金', width: 20, render: ({ commission }) => inYuan(commission) },
];

/** All shops that the user has recommended. */
export function BossList() {
  const { list } = usePagedList(api.getBossInviteShopPage);
  return (
    <TableList
      {...list}
      columns={columns}
      header={<View style={styles.top} />}
      onRow={({ shopId }) => NavigationService.navigate('Store', { id: shopId })}
    />
  );
}

const styles = StyleSheet.create({
  top: { height: 12 },
  avatar: { alignSelf: 'center', marginVertical: 10 },
});
