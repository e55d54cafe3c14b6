import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantOrderQuery } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { caretDownIcon } from '@/widgets/icons/caret-down';
import { caretUpIcon } from '@/widgets/icons/caret-up';
import { funnelIcon } from '@/widgets/icons/funnel';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { expressMode, modeOfShop, orderListTitle, storeMode, type OrderMode } from '@/widgets/orders/orderModes';
import { StatusMenu } from '@/widgets/popups/StatusMenu';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { filtersOf, noChoices } from './filters';
import { FilterSheet } from './FilterSheet';
import { OrderCard } from './OrderCard';

const PAGE = 20;
const SEARCH_PAGE = 10;

/** The orders that were placed with the shop. */
export function BusinessOrderList({ route, navigation }: ScreenProps<'BusinessOrderList'>) {
  const { shopType, type, userId } = route.params;
  useLayoutEffect(() => navigation.setOptions({ title: orderListTitle(type) }), [navigation, type]);
  const mode = modeOfShop(shopType) ?? expressMode;
  const activityType = parseInt(String(type)) || undefined;
  const scope = { orderType: mode.orderType, ...(mode === storeMode && { activityType, userId }) };
  return <Orders key={JSON.stringify(scope)} mode={mode} scope={scope} />;
}

function Orders({ mode, scope }: { mode: OrderMode; scope: Partial<MerchantOrderQuery> }) {
  const [tab, setTab] = useState(0);
  const [tradeNo, setTradeNo] = useState('');
  const [choices, setChoices] = useState(noChoices);
  const [open, setOpen] = useState<'menu' | 'sheet'>();
  const close = () => setOpen(undefined);
  const { list, reload } = usePagedList(api.getShopOrderPage, { query: scope, pageSize: PAGE });

  /** Takes the current search text and choices; later pages keep them. */
  const load = (pageSize: number, shown = { tab, choices }) =>
    void reload({ ...scope, status: mode.tabs[shown.tab]?.status, tradeNo, ...filtersOf(shown.choices) }, pageSize);
  useRefreshFlag(() => load(PAGE));

  const chooseTab = (index: number) => {
    setTab(index);
    load(PAGE, { tab: index, choices });
  };
  const applyChoices = () => {
    close();
    load(SEARCH_PAGE);
  };
  const pull = () => {
    setChoices(noChoices);
    load(PAGE, { tab, choices: noChoices });
  };

  return (
    <View style={CommonStyles.page}>
      <View style={styles.bar}>
        <SearchBox
          placeholder="输入订单编号"
          style={styles.search}
          value={tradeNo}
          onChange={setTradeNo}
          onSubmit={() => load(SEARCH_PAGE)}
        />
        <IconButton
          icon={funnelIcon}
          size={20}
          color={Object.values(choices).some(Boolean) ? colors.merchant : palette.text}
          aria-label="筛选"
          onPress={() => setOpen('sheet')}
        />
      </View>
      <View style={styles.bar}>
        <View style={styles.fill}>
          <TopTabStrip
            scrollEnabled
            tabs={mode.tabs}
            index={tab}
            focusedColor={colors.merchant}
            disFocusedColor={palette.text}
            labelStyle={styles.tabTitle}
            tabStyle={styles.tab}
            onIndexChange={chooseTab}
          />
          {open === 'menu' && <Text style={styles.menuTitle}>请选择订单状态</Text>}
        </View>
        <IconButton
          icon={open === 'menu' ? caretUpIcon : caretDownIcon}
          size={16}
          aria-label="订单状态"
          aria-expanded={open === 'menu'}
          onPress={() => setOpen(open ? undefined : 'menu')}
        />
      </View>
      <View style={styles.fill}>
        <PagedList
          {...list}
          paddingBottom={0}
          onRefresh={pull}
          renderItem={({ item }) => <OrderCard order={item} mode={mode} />}
        />
        <StatusMenu
          options={mode.tabs.map(({ title }, value) => ({ label: title, value }))}
          value={tab}
          color={colors.merchant}
          open={open === 'menu'}
          close={close}
          onChange={chooseTab}
        />
      </View>
      <FilterSheet
        visible={open === 'sheet'}
        close={close}
        choices={choices}
        onChange={setChoices}
        onDone={applyChoices}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', paddingRight: 4, backgroundColor: colors.surface },
  search: { flex: 1, paddingRight: 4, paddingBottom: 4 },
  tab: { paddingHorizontal: 8 },
  tabTitle: { fontSize: 14 },
  menuTitle: {
    ...StyleSheet.absoluteFill,
    paddingLeft: 16,
    fontSize: 14,
    lineHeight: 44,
    backgroundColor: colors.surface,
  },
});
