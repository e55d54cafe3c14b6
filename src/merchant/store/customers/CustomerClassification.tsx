import { StyleSheet, View } from 'react-native';
import { dialPhone } from '@/platform/phone';
import { api } from '@/shell/api';
import type { CustomerRemark } from '@/shell/api/app/staff';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ClassificationList } from '@/widgets/enums';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { phoneFillIcon } from '@/widgets/icons/phone-fill';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { SwipeCard } from '@/widgets/lists/SwipeCard';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const tabs = [{ title: '全部', type: null }, ...ClassificationList.map((title, type) => ({ title, type }))];

/** The customer book of the current shop, by class. */
export function CustomerClassification() {
  const shopId = useStore(({ user }) => user.detail.shopId);
  return <CustomerBook key={shopId} shopId={shopId} />;
}

function CustomerBook({ shopId }: { shopId?: number }) {
  const { list, query, reload } = usePagedList(api.getCustomerPage, { query: { shopId, type: null } });
  useRefreshFlag(reload);

  const [remove] = useSubmit(async (id: number) => {
    if (!(await confirmed('确定删除当前客户?'))) return;
    await api.deleteCustomerRemark({ id });
    showToast({ title: '操作成功', icon: 'success' });
    void reload();
  });

  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={tabs}
        index={tabs.findIndex(({ type }) => type === query.type)}
        style={CommonStyles.bg}
        tabStyle={styles.tab}
        onIndexChange={(_, { type }) => reload({ shopId, type })}
      />
      <PagedList
        {...list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <SwipeCard onDelete={() => remove(item.id)}>
            <Customer customer={item} />
          </SwipeCard>
        )}
      />
      <FooterBar>
        <GradientButton text="添加客户" style={styles.add} onPress={() => NavigationService.navigate('CustomerEdit')} />
      </FooterBar>
    </View>
  );
}

function Customer({ customer }: { customer: CustomerRemark }) {
  const { id, name, phone, type, yearConsumptionAmount, monthConsumptionAmount } = customer;
  return (
    <View style={CommonStyles.between}>
      <PlainTouchable style={styles.facts} onPress={() => NavigationService.navigate('CustomerEdit', { id })}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.line}>
          <Text style={styles.bold}>{phone}</Text>
          <Text style={[styles.bold, CommonStyles.primaryColor]}>{ClassificationList[type]}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.amount}>年消费：{yearConsumptionAmount}</Text>
          <Text style={styles.amount}>月消费：{monthConsumptionAmount}</Text>
        </View>
      </PlainTouchable>
      <IconButton
        icon={phoneFillIcon}
        size={22}
        color={palette.primary}
        aria-label={`呼叫${name}`}
        style={styles.call}
        onPress={() => dialPhone(phone)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { height: 50 },
  add: { flex: 1, height: 44, borderRadius: 22 },
  facts: { flex: 1, gap: 4, padding: 16 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20 },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  amount: { lineHeight: 18, color: palette.textLight },
  call: { width: 64, height: 48, borderLeftWidth: 1, borderColor: palette.border },
});
