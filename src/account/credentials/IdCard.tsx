import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { Text } from '@/shell/text';
import { FormButton } from '@/widgets/buttons/FormButton';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { infoIcon } from '@/widgets/icons/info';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The legal name and ID number, which can be given once. */
export function IdCard({ navigation }: ScreenProps<'IdCard'>) {
  const { value: info, ...state } = useLoad(api.getUserInfo, [], { onFocus: true });
  const [realName, setRealName] = useState('');
  const [idCard, setIdCard] = useState('');
  const stored = info?.idCard ? info : undefined;

  const [submit] = useSubmit(async () => {
    const { IDcard } = ValidationPatterns;
    if (!passes([realName.trim().length >= 2, '请填写真实姓名'], [IDcard.test(idCard), '请填写正确的身份证号'])) return;
    await api.updateUserIdCardAndRealName({ realName, idCard });
    showToast({ title: '成功', icon: 'success' });
    void loadUser();
    leave(navigation);
  }, '');

  // Only the server's reply says whether name and ID number have been given.
  if (info === undefined) return <Pending {...state} />;
  return (
    <FormPage>
      <View style={styles.warning}>
        <Icon icon={infoIcon} size={16} color={palette.primary} />
        <Text style={styles.warningText}>请务必填写真实信息，您的信息我们将严格保密</Text>
      </View>
      <View style={CommonStyles.bg}>
        <InputRow
          label="真实姓名"
          placeholder="请输入"
          clearable
          editable={!stored}
          value={stored?.realName ?? realName}
          onChange={setRealName}
        />
        <InputRow
          label="身份证号"
          placeholder="请输入"
          clearable
          last
          editable={!stored}
          value={stored?.idCard ?? idCard}
          onChange={setIdCard}
        />
      </View>
      <View style={styles.notice}>
        <Text style={styles.noticeTitle}>温馨提示</Text>
        <Text style={styles.noticeText}>
          身份信息只能填写一次，且不可修改，所以请谨慎填写。若填写错误或身份信息变更，请联系客服修改。
        </Text>
      </View>
      {!stored && <FormButton text="确定" onPress={submit} />}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '#fff0f0',
  },
  warningText: { flex: 1, fontSize: 12, lineHeight: 16, color: palette.primary },
  notice: { gap: 8, margin: 16 },
  noticeTitle: { fontSize: 14, fontWeight: 'bold' },
  noticeText: { fontSize: 12, lineHeight: 20, color: palette.textLight },
});
