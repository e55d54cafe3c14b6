import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BossInviteShop } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { usePagedList } from '@/widgets/hooks';
import type { Column } from '@/widgets/lists/ColumnTable';
import { TableList } from '../parts/TableList';
import { yuan } from '../replies';

const columns: Column<BossInviteShop>[] = [
  {
    title: '商店头图',
    width: 20,
    render: ({ shopAvatar }) => <Image source={{ uri: shopAvatar }} style={styles.avatar} />,
  },
  { title: '商店名称', width: 40, render: ({ shopName }) => shopName },
  { title: '业绩', width: 20, render: ({ performance }) => yuan(performance) },
  { title: '佣金', width: 20, render: ({ commission }) => yuan(commission) },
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
  avatar: {
    alignSelf: 'center',
    width: 40,
    height: 40,
    marginVertical: 10,
    borderRadius: 20,
    backgroundColor: palette.bgContent,
  },
});
