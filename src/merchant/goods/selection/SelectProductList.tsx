import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { SelectionApply } from '@/shell/api/app/selection';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitTime } from '@/widgets/data';
import { ProductApplyEnum, ProductApplyList } from '@/widgets/enums';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { SwipeCard } from '@/widgets/lists/SwipeCard';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { blueButton, look, selectionColors } from './look';

/** All of the user's applications for the platform's selection. */
export function SelectProductList() {
  const { list, reload } = usePagedList(api.getMySelectionApplyPage);
  useRefreshFlag(reload);

  const [remove] = useSubmit(async (id: number) => {
    if (!(await confirmed('确认删除吗？'))) return;
    await api.deleteSelectionApply({ id });
    showToast({ title: '删除成功', icon: 'success' });
    void reload();
  });

  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <SwipeCard onDelete={() => remove(item.id)}>
            <Summary application={item} />
          </SwipeCard>
        )}
      />
      <FooterBar>
        <GradientButton
          {...blueButton}
          text="新增选品申请"
          style={look.footerButton}
          onPress={() => NavigationService.navigate('SelectProductApply')}
        />
      </FooterBar>
    </View>
  );
}

function Summary({ application: { id, company, name, updatedAt, auditStatus } }: { application: SelectionApply }) {
  const lines = { 公司名称: company, 对接人: name, 提交日期: splitTime(updatedAt).date };
  return (
    <PlainTouchable style={styles.summary} onPress={() => NavigationService.navigate('SelectProductApply', { id })}>
      {Object.entries(lines).map(([label, value]) => (
        <View key={label} style={styles.line}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value} numberOfLines={1}>
            {value}
          </Text>
        </View>
      ))}
      <Text style={styles.state}>
        审核状态：
        <Text
          style={{
            fontSize: 14,
            color: auditStatus === ProductApplyEnum.PASS ? selectionColors.good : selectionColors.bad,
          }}
        >
          {ProductApplyList[auditStatus]}
        </Text>
      </Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 8, padding: 16 },
  line: { flexDirection: 'row' },
  label: { width: 76, fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
  state: { fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
