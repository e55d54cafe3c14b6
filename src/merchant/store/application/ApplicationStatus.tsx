import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { WideButton } from '@/widgets/buttons/WideButton';
import { passes } from '@/widgets/data/validation';
import { ShopApplyAuditEnum } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Group } from '../parts/formParts';
import { AuditCard } from './AuditCard';
import { enteredSteps, kindOf, type Kind } from './kinds';
import { StepLine } from './StepLine';

const { EDIT, TO_AUDIT, REJECT, PASS } = ShopApplyAuditEnum;
/** The last of the three steps that each state has reached. */
const progress: Record<string, number> = { [EDIT]: 0, [TO_AUDIT]: 1, [REJECT]: 1, [PASS]: 2 };
const UNREACHED = '#dcdcdc';

/** How far the user's application has come. It is submitted from here. */
export function ApplicationStatus() {
  const { value: apply, change, ...state } = useLoad(() => api.getShopApply(), [], { onFocus: true });
  const [submit, busy] = useSubmit(async (loaded: ShopApply) => {
    if (!passes([enteredSteps(loaded).every(Boolean), '请先完成相关信息录入'])) return;
    const submitted = { ...loaded, auditStatus: TO_AUDIT };
    await api.editShopApply(submitted).then(
      () => change(() => submitted),
      () => showToast({ title: '提交失败', icon: 'fail' }),
    );
  });

  const kind = kindOf(apply?.shopType);
  // A submit sends the whole record: one from before the last visit to the form would undo what was changed there.
  if (!apply || !kind || state.failed) return <Pending {...state} emptyText="您还没有提交入驻申请" />;
  const disabled = state.loading || busy;
  const correct = () => NavigationService.navigate('StoreInformation', { shopType: kind.shopType });
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <Overview apply={apply} kind={kind} />
      {apply.auditStatus === EDIT && (
        <WideButton text="确认并提交审核" disabled={disabled} onPress={() => submit(apply)} />
      )}
      <AuditCard apply={apply} />
      {apply.auditStatus === REJECT && (
        <>
          <WideButton text="立即提交" disabled={disabled} onPress={() => submit(apply)} />
          <WideButton text="去修改" disabled={disabled} spacing={14} onPress={correct} />
        </>
      )}
      <SafeEnd />
    </ScrollView>
  );
}

function Overview({ apply, kind: { shopType, word, steps } }: { apply: ShopApply; kind: Kind }) {
  const reached = progress[`${apply.auditStatus}`] ?? -1;
  const entered = enteredSteps(apply);
  const open = (step: number) => () => NavigationService.navigate('StoreInformation', { step, shopType });
  return (
    <Group>
      <View style={styles.head}>
        <Image source={art('new-logo')} style={styles.logo} />
        <Text style={styles.name} numberOfLines={2}>
          {apply.tenantName || '入驻商家名称'}
        </Text>
      </View>
      <StepLine
        steps={steps.map((label, index) => ({
          label,
          mark: <View style={[styles.dot, index <= reached && styles.reached]} />,
          color: index <= reached ? palette.primary : UNREACHED,
        }))}
      />
      <Text style={styles.heading}>只需完成以下步骤，即可申请入驻</Text>
      {[`${word}信息`, '资质信息', '法人信息', '合作协议'].map((title, index) => (
        <ListRow
          key={title}
          title={title}
          extra={entered[index] ? '已录入' : index < 3 ? '待录入去填写' : '待录入去确认'}
          last={index === 3}
          onPress={reached === 0 && !entered[index] ? open(index + 1) : undefined}
        />
      ))}
    </Group>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  logo: { width: 50, height: 50, borderRadius: 25 },
  name: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: '600' },
  dot: {
    width: 16,
    height: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: UNREACHED,
    backgroundColor: colors.surface,
  },
  reached: { borderColor: palette.primary, backgroundColor: palette.primary },
  heading: { marginHorizontal: 16, marginTop: 24, marginBottom: 4, fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
