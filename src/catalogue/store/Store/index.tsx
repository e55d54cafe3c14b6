import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TenantInfo } from '@/shell/api/app/product';
import type { StoreDetail } from '@/shell/api/app/store';
import type { Id } from '@/shell/api/endpoint';
import { showModal } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { AppActions, dispatch } from '@/shell/store';
import { CustomPageRenderer } from '@/widgets/blocks/CustomPageRenderer';
import { readBlocks } from '@/widgets/blocks/readBlocks';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { parseJson } from '@/widgets/data';
import { SpuTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { PriceSheet } from '../../ProductList/PriceSheet';
import { Products } from '../../ProductList/ProductListBody';
import { SortBar } from '../../ProductList/SortBar';
import { unsorted, useProducts } from '../../ProductList/useProducts';
import { setFollowing, useStoreDetail } from '../useStoreDetail';
import { StoreBar, type StoreView } from './StoreBar';
import { StoreHeader } from './StoreHeader';
import { StoreSkeleton } from './StoreSkeleton';

/** The home page of an online store. */
export function Store({ route: { params } }: ScreenProps<'Store'>) {
  const tenantId = Number(params.id) ? params.id! : 1;
  return <StorePage key={`${tenantId} ${params.active}`} tenantId={tenantId} opensOn={params.active ?? 'recommend'} />;
}

function askToSignIn(id: Id) {
  showModal({
    title: '温馨提示',
    content: '请登录！',
    showCancel: false,
    success() {
      dispatch(AppActions.updateNextPath({ path: 'Store', params: { id } }));
      NavigationService.navigate('Login');
    },
  });
}

function StorePage({ tenantId, opensOn }: { tenantId: Id; opensOn: StoreView }) {
  const { value: detail, ...state } = useStoreDetail(tenantId);
  const tenant = detail?.tenantInfoVO;
  // The bar's highlight follows taps on the bar alone; a search changes only the view.
  const [view, setView] = useState(opensOn);
  const [lit, setLit] = useState<StoreView>('recommend');

  const [follow] = useSubmit(async (id: Id, hasFollowed: boolean) => {
    if (!(await isSignedIn())) return askToSignIn(id);
    await setFollowing(id, hasFollowed);
    state.change((now) => ({ ...now, hasFollowed }));
  });
  return (
    <View style={styles.page}>
      {detail && tenant ? (
        <StoreProductTab
          detail={detail}
          tenant={tenant}
          view={view}
          onSearch={() => setView('product')}
          onFollow={() => follow(tenant.id, !detail.hasFollowed)}
        />
      ) : (
        <View style={styles.page}>
          <Pending {...state} skeleton={<StoreSkeleton />} emptyText="暂无店铺信息" />
          <RoundBackButton />
        </View>
      )}
      <StoreBar
        tenantId={tenantId}
        lit={lit}
        onChoose={(chosen) => {
          setLit(chosen);
          setView(chosen);
        }}
      />
    </View>
  );
}

const types = [SpuTypeEnum.NORMAL, SpuTypeEnum.ORDINARY, SpuTypeEnum.COMMISSION];

interface Props {
  detail: StoreDetail;
  tenant: TenantInfo;
  view: StoreView;
  onSearch: () => void;
  onFollow: () => void;
}

/** The store's products; everything above them is the header of their list. */
function StoreProductTab({ detail, tenant, view, onSearch, onFollow }: Props) {
  const { filter, bar, list, sheet } = useProducts({ tenantId: tenant.id, types, frontCategoryId: null });
  const [text, setText] = useState('');
  const page = detail.recommendCustomPage;
  const blocks = useMemo(() => readBlocks(page?.customPageDataList), [page]);
  const { display } = parseJson<{ display?: unknown }>(tenant.feature, {});
  const recommends = !!page || (Array.isArray(display) && display.includes('recommend'));

  function search(name: string) {
    onSearch();
    filter({ ...unsorted, name });
  }
  const header = (
    <>
      <StoreHeader
        detail={detail}
        tenant={tenant}
        search={{ value: text, onChange: setText, onSubmit: search }}
        onFollow={onFollow}
      />
      {recommends && view === 'recommend' && (
        <CustomPageRenderer tableData={blocks} customPage={page?.customPage ?? undefined} />
      )}
      <SortBar {...bar} />
    </>
  );
  return (
    <>
      <Products
        {...list}
        header={header}
        onRefresh={() => filter({ ...unsorted, name: undefined, minPrice: undefined, maxPrice: undefined })}
        contentContainerStyle={styles.rows}
      />
      <PriceSheet {...sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  rows: { paddingBottom: 40 },
});
