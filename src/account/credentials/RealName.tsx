import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art, config } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { desensitization } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { failedCheck, ValidationPatterns } from '@/widgets/data/validation';
import { RealNameStatus } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The first step towards live selling: legal name and ID number, with the consent to the deposit rules. */
export function RealName({ route }: ScreenProps<'RealName'>) {
  const { value: info, ...state } = useLoad(api.getUserInfo, []);
  const [typed, edit] = useDraft<{ realName?: string; idCard?: string }>({});
  const [agreed, setAgreed] = useState(false);
  const [rulesOpen, setRulesOpen] = useState(false);
  const [done, setDone] = useState(false);

  const stored = info?.idCard ? info : undefined;
  const realName = typed.realName ?? stored?.realName ?? '';
  const idCard = typed.idCard ?? stored?.idCard ?? '';
  const { status } = route.params;
  const verified = done || (status === undefined ? !!stored : Number(status) === RealNameStatus.YES);

  const [submit] = useSubmit(async () => {
    const message = failedCheck(
      [
        [agreed, '请阅读并同意《KIVO电商保证金规则》'],
        [realName.trim().length >= 2, '请填写真实姓名'],
        [ValidationPatterns.IDcard.test(idCard), '请填写正确的身份证号'],
      ],
      'last',
    );
    if (message) return showToast({ title: message, icon: 'fail' });
    await api.updateUserIdCardAndRealName({ realName, idCard });
    showToast({ title: '成功', icon: 'success' });
    setDone(true);
  }, '');

  // Waits for the server's reply, unless `status` already says that name and ID number haven't been given.
  if (info === undefined && Number(status) !== RealNameStatus.NO) return <Pending {...state} />;
  if (verified)
    return (
      <View style={CommonStyles.page}>
        <Card style={styles.done}>
          <Image source={art('chenggong%402x')} style={styles.tick} />
          <Text style={styles.doneTitle}>实名认证已完成</Text>
          <Text style={styles.line}>真实姓名：{realName.charAt(0).padEnd(realName.length, '*')}</Text>
          <Text style={styles.line}>身份证号：{desensitization(idCard, 1, -1)}</Text>
        </Card>
      </View>
    );

  return (
    <FormPage>
      <Text style={styles.tip}>认证信息将用于开直播，收益提现等，与账号唯一绑定，我们会对信息进行严格保密</Text>
      <View style={CommonStyles.bg}>
        <InputRow
          label="真实姓名"
          placeholder="请输入您的真实姓名"
          clearable
          value={realName}
          onChange={(text) => edit({ realName: text })}
        />
        <InputRow
          label="身份证号"
          placeholder="请输入您的身份证号"
          clearable
          last
          value={idCard}
          onChange={(text) => edit({ idCard: text })}
        />
      </View>
      <View style={styles.consent}>
        <RoundCheckBox
          aria-label="已阅读并同意《KIVO电商保证金规则》"
          check={agreed}
          size={18}
          onPress={() => setAgreed(!agreed)}
        />
        <Text style={styles.consentText} onPress={() => setAgreed(!agreed)}>
          已阅读并同意
          <Text role="link" style={styles.rules} onPress={() => setRulesOpen(true)}>
            《KIVO电商保证金规则》
          </Text>
        </Text>
      </View>
      <GradientButton
        text="同意协议并认证"
        gradientStart={palette.gradientStart4}
        gradientEnd={palette.gradientEnd4}
        style={styles.button}
        onPress={submit}
      />
      <ArticleSheet
        visible={rulesOpen}
        close={() => setRulesOpen(false)}
        title="KIVO电商保证金规则"
        id={config.realNameRule}
        place="bottom"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  tip: { marginHorizontal: 16, marginVertical: 12, fontSize: 12, lineHeight: 18, color: palette.textLight },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8, marginHorizontal: 16 },
  consentText: { fontSize: 14, lineHeight: 40 },
  rules: { fontSize: 14, color: '#183B7D' },
  button: { height: 44, borderRadius: 22, marginTop: 16, marginHorizontal: 16 },
  done: { alignItems: 'center', gap: 12, paddingVertical: 24 },
  tick: { width: 60, height: 60 },
  doneTitle: { fontSize: 18, fontWeight: '600', marginBottom: 8 },
  line: { fontSize: 14, color: palette.info },
});
