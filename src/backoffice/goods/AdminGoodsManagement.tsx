import { memo, useLayoutEffect, useRef, useState } from 'react';
import { adminApi } from '@/shell/api';
import type { AdminSpuRow } from '@/shell/api/admin/product';
import { colors } from '@/shell/colors';
import { showToast } from '@/shell/dialogs';
import { humanizedNum } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { useTapShield } from '@/shell/TapShield';
import { PillButton } from '@/widgets/buttons/PillButton';
import { AuditStatusEnum, HiddenEnum, SpuTypeMap } from '@/widgets/enums';
import { usePagedList, useRefreshFlag, useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { GoodsActions, ManagedGoodsCard } from '@/widgets/merchant/ManagedGoodsCard';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { openOrdersOfShop, openShopCard } from '../navigation';
import { ListSearch } from '../parts/ListSearch';

type Props = ScreenProps<'AdminGoodsManagement'>;

const tabs = [
  { title: '全部' },
  { title: '待审核', auditStatus: AuditStatusEnum.PENDING },
  { title: '审核通过', auditStatus: AuditStatusEnum.PASS },
  { title: '审核拒绝', auditStatus: AuditStatusEnum.REJECT },
];

/** The platform's goods, or those of one type or one shop. */
export function AdminGoodsManagement({ route, navigation }: Props) {
  const { type, tenantId } = route.params;
  const title = SpuTypeMap[type ?? ''] ?? '商品管理';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return <Goods key={`${type} ${tenantId}`} type={type} tenantId={tenantId} />;
}

function Goods(scope: Props['route']['params']) {
  const { list, query, reload } = usePagedList(adminApi.getSpuPage, { query: scope });
  const typed = useRef('');
  // Every load from page 1 takes the search text along, submitted or not; further pages keep that text.
  const { restart } = useStableCallbacks({
    restart: (change?: { auditStatus?: number }) => void reload({ ...query, ...change, name: typed.current }),
  });
  useRefreshFlag(restart);

  const [sorting, setSorting] = useState<AdminSpuRow>();
  const [shelve, shelving] = useSubmit(async ({ id }: AdminSpuRow, hidden: number) => {
    await adminApi.batchOfflineProduct({ spuIds: [id], hidden });
    showToast({ title: '修改成功', icon: 'success' });
    restart();
  });
  // Else a second tap would meet the opposite button, or that of another product.
  useTapShield(shelving);
  const [sort] = useSubmit(async ({ id, sorts }: AdminSpuRow, text: string) => {
    await adminApi.editSpuSort({ id, sorts: text === String(sorts) ? sorts : text });
    showToast({ title: '操作成功', icon: 'success' });
    setSorting(undefined);
    restart();
  }, '');

  return (
    <>
      <PagedList
        {...list}
        onRefresh={() => restart()}
        wrapStyle={CommonStyles.page}
        paddingBottom={0}
        header={
          <>
            <ListSearch
              placeholder="搜索商品名称"
              onType={(text) => (typed.current = text)}
              onSubmit={() => restart()}
            />
            <TopTabStrip
              tabs={tabs}
              index={tabs.findIndex(({ auditStatus }) => auditStatus === query.auditStatus)}
              focusedColor="#000"
              indicatorColor={colors.office}
              style={CommonStyles.bg}
              onIndexChange={(_, { auditStatus }) => restart({ auditStatus })}
            />
          </>
        }
        renderItem={({ item }) => <Product spu={item} onShelve={shelve} onSort={setSorting} />}
      />
      <TextPrompt
        sheet
        visible={!!sorting}
        close={() => setSorting(undefined)}
        title="设置商品排序"
        label="商品排序"
        placeholder="请输入商品排序"
        keyboardType="numeric"
        value={String(sorting?.sorts ?? '')}
        button="立即提交"
        color={colors.office}
        onSubmit={(text) => sorting && sort(sorting, text)}
      />
    </>
  );
}

interface ProductProps {
  spu: AdminSpuRow;
  onShelve: (spu: AdminSpuRow, hidden: number) => void;
  onSort: (spu: AdminSpuRow) => void;
}

const Product = memo(function Product({ spu, onShelve, onSort }: ProductProps) {
  const { id, hidden, auditStatus, auditMessage } = spu;
  const open = () => NavigationService.navigate('ProductDetail', { spuId: id });
  const pending = auditStatus === AuditStatusEnum.PENDING;
  return (
    <ManagedGoodsCard
      bold
      spu={spu}
      size={120}
      note={spu.description}
      footnote={`总库存：${humanizedNum(spu.totalStock)}\u3000累计销量：${humanizedNum(spu.sales)}`}
      onPress={open}
    >
      <GoodsActions>
        <PillButton size="small" text="查看" onPress={open} />
        {hidden === HiddenEnum.MERCHANTS && (
          <PillButton size="small" text="上架" onPress={() => onShelve(spu, HiddenEnum.SHELVES)} />
        )}
        {/* The merchant's code, not the platform's: so the shop can put the product back. */}
        {hidden === HiddenEnum.SHELVES && (
          <PillButton size="small" text="下架" onPress={() => onShelve(spu, HiddenEnum.MERCHANTS)} />
        )}
        <PillButton size="small" text="排序" onPress={() => onSort(spu)} />
        <PillButton size="small" text="联系商铺" onPress={() => openShopCard(spu.shopId)} />
        <PillButton size="small" text="查看订单列表" onPress={() => openOrdersOfShop(spu.tenantId)} />
        <PillButton
          size="small"
          text={pending ? '审核价格' : '查看审核价格'}
          color={pending ? colors.office : undefined}
          onPress={() => NavigationService.navigate('AdminPriceEdit', { id, auditStatus, auditMessage })}
        />
      </GoodsActions>
    </ManagedGoodsCard>
  );
});
