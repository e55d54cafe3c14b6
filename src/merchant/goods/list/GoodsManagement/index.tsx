import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AuditCounts, MerchantSpuRow } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { confirmed, showToast } from '@/shell/dialogs';
import { humanizedNum } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { useTapShield } from '@/shell/TapShield';
import { HiddenEnum, SpuTypeMap } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList, useRefreshFlag, useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { ManagedGoodsCard } from '@/widgets/merchant/ManagedGoodsCard';
import { StatusMenu } from '@/widgets/popups/StatusMenu';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { GreenButton } from '../../form/GreenButton';
import { ActionSheet, CardActions } from './actions';
import { AuditTabs, auditTabs } from './AuditTabs';

/** The shop's own goods, and the way to all that can be done with one. */
export function GoodsManagement({ route: { params }, navigation }: ScreenProps<'GoodsManagement'>) {
  const type = params.type === undefined ? undefined : Number(params.type);
  const title = SpuTypeMap[type ?? -1] ?? '商品管理';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <Goods key={type} type={type} />;
}

function Goods({ type }: { type?: Id }) {
  const [tab, setTab] = useState(0);
  const [name, setName] = useState('');
  const [menu, setMenu] = useState(false);
  const [chosen, setChosen] = useState<MerchantSpuRow>();
  const goods = usePagedList(api.getMerchantSpuPage, { query: { type } });

  const [counts, setCounts] = useState<AuditCounts>();
  if (goods.extra?.extra && goods.extra.extra !== counts) setCounts(goods.extra.extra);
  const tabs = auditTabs(counts);

  // Stable: a change that is answered late reloads the tab that is displayed by then.
  const { reload } = useStableCallbacks({
    reload: (index: number = tab) => void goods.reload({ type, name, auditStatus: tabs[index]?.status }),
  });
  useRefreshFlag(reload);
  function showTab(index: number) {
    setTab(index);
    reload(index);
  }

  const [turnShelf, turning] = useSubmit(async (row: MerchantSpuRow) => {
    // The server only toggles: what somebody else has just taken off would be back on sale.
    const { spu = row } = (await api.getSpuEditDetail({ id: row.id })) ?? {};
    if (!spu.hidden === !row.hidden) await api.editProductHidden({ id: row.id });
    showToast({ title: '修改成功', icon: 'success' });
    const hidden = row.hidden ? HiddenEnum.SHELVES : HiddenEnum.MERCHANTS;
    setChosen((now) => (now?.id === row.id ? { ...now, hidden } : now));
    reload();
  });
  // The opposite button takes the place of the one that was tapped.
  useTapShield(turning);
  const [remove] = useSubmit(async ({ id }: MerchantSpuRow) => {
    const dialog = { title: '正在删除', confirmText: '删除', confirmColor: '#f76072' };
    if (!(await confirmed('删除后将无法恢复，确认删除', dialog))) return;
    await api.deleteProduct({ id });
    showToast({ title: '删除成功', icon: 'success' });
    reload();
  });

  return (
    <View style={CommonStyles.page}>
      <View style={CommonStyles.bg}>
        <SearchBox placeholder="搜索商品名称" value={name} onChange={setName} onSubmit={() => reload()} />
        <AuditTabs tabs={tabs} index={tab} onChange={showTab} menu={menu} setMenu={setMenu} />
      </View>
      <View style={styles.body}>
        <PagedList
          {...goods.list}
          onRefresh={() => reload()}
          paddingBottom={0}
          renderItem={({ item }) => (
            <ManagedGoodsCard
              spu={item}
              note={`销量${humanizedNum(item.sales)}｜库存${humanizedNum(item.totalStock)}｜暂无评价`}
            >
              <CardActions row={item} type={type} turnShelf={turnShelf} onMore={() => setChosen(item)} />
            </ManagedGoodsCard>
          )}
        />
        <FooterBar style={styles.foot}>
          <GreenButton text="发布商品" onPress={() => NavigationService.navigate('GoodsEdit', { type })} />
        </FooterBar>
        <StatusMenu
          options={tabs.map(({ title, label }, value) => ({ label: `${title} ${label}`, value }))}
          value={tab}
          onChange={showTab}
          open={menu}
          close={() => setMenu(false)}
          color={colors.merchant}
        />
      </View>
      <ActionSheet row={chosen} close={() => setChosen(undefined)} turnShelf={turnShelf} remove={remove} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 }, foot: { paddingHorizontal: 20 } });
