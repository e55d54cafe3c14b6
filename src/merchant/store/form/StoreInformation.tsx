import { useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { useTapShieldAfter } from '@/shell/TapShield';
import { WideButton } from '@/widgets/buttons/WideButton';
import { passes } from '@/widgets/data/validation';
import { ShopApplyAuditEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { Pending } from '@/widgets/loading/Pending';
import { kindOf, type Kind } from '../application/kinds';
import { giveWayToStatus, useAgreement, useApplication } from '../application/useApplication';
import { checksOf, draftOf, LAST_STEP, requestOf, type Draft } from './draft';
import { IdCardStep } from './IdCardStep';
import { preloadRegions } from './RegionRow';
import { AgreementStep, BusinessStep, PapersStep } from './steps';
import { namesOf, pathTo, type TreeNode } from './trees';
import { useTrades } from './useTrades';

const isSubmitted = ({ auditStatus }: ShopApply) =>
  auditStatus === ShopApplyAuditEnum.TO_AUDIT || auditStatus === ShopApplyAuditEnum.PASS;

/** The application form: four steps, each of which saves the whole record. */
export function StoreInformation({ route: { params }, navigation }: ScreenProps<'StoreInformation'>) {
  const kind = kindOf(params.shopType);
  const first = [2, 3, LAST_STEP].find((step) => step === Number(params.step)) ?? 1;
  if (!kind) return renderEmptyState(false);
  return <Application key={`${kind.shopType} ${first}`} kind={kind} first={first} navigation={navigation} />;
}

function Application({ kind, first, navigation }: { kind: Kind; first: number } & Pick<ScreenProps, 'navigation'>) {
  const { apply, barred, state } = useApplication(kind, navigation, isSubmitted);
  const [step, setStep] = useState(first);
  const title = `${step}/${LAST_STEP}${kind.formSteps[step - 1]}`;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  if (barred) return null;
  // Empty fields would overwrite what is stored.
  if (apply === undefined) return <Pending {...state} />;
  const next = () => (step < LAST_STEP ? setStep(step + 1) : giveWayToStatus(navigation));
  return <Form kind={kind} start={apply ?? {}} step={step} onSaved={next} />;
}

/** The industry goes by its present names, once these are known. */
const withIndustryName = (draft: Draft, tree?: TreeNode[]): Draft =>
  tree
    ? {
        ...draft,
        industryName: namesOf([pathTo(tree, draft.industryFirstId, 1)[0], pathTo(tree, draft.industrySecondId, 2)[1]]),
      }
    : draft;

function Form({ kind, start, step, onSaved }: { kind: Kind; start: ShopApply; step: number; onSaved: () => void }) {
  const [typed, edit] = useDraft(() => draftOf(start));
  const trades = useTrades();
  const agreement = useAgreement(kind);
  useLoad(preloadRegions, []);
  const draft = withIndustryName(typed, trades.industries.value);

  const [save] = useSubmit(async () => {
    if (!passes(...checksOf(step, draft, kind))) return;
    await api
      .editShopApply(requestOf(draft, kind, step))
      .then(onSaved, () => showToast({ title: '上传失败', icon: 'fail' }));
  }, '');
  const props = { kind, draft, edit };
  return (
    <StepPage key={step}>
      {step === 1 && <BusinessStep {...props} {...trades} />}
      {step === 2 && <PapersStep {...props} />}
      {step === 3 && <IdCardStep {...props} />}
      {step === LAST_STEP && <AgreementStep html={agreement} />}
      <WideButton text={step < LAST_STEP ? '下一步' : '我已阅读并同意签署'} onPress={save} />
    </StepPage>
  );
}

/** Each step is a page of its own: it begins at its top, and the second of two quick taps doesn't sign the next one. */
function StepPage({ children }: { children: ReactNode }) {
  useTapShieldAfter();
  return <FormPage contentContainerStyle={styles.content}>{children}</FormPage>;
}

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
