import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { adminApi } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { FormPage } from '@/widgets/forms/FormPage';
import { useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { leaveSaved } from '@/widgets/navigation/leave';
import { AuthFormStyles } from '@/widgets/styles/AuthFormStyles';

type Props = ScreenProps<'AdminConfigEdit'>;

/** Changes the value of one distribution setting, and sends its row back whole. */
export const AdminConfigEdit = (props: Props) => <Editor key={props.route.params.id} {...props} />;

function Editor({ route: { params: setting }, navigation }: Props) {
  const [value, setValue] = useState(setting.value);
  const [save] = useSubmit(async () => {
    await adminApi.modifyKivoConfig({ ...setting, value });
    leaveSaved(navigation, '修改成功');
  }, '');
  return (
    <FormPage>
      <Card>
        <Text style={styles.title}>{setting.remark}</Text>
        <TextInput
          multiline
          aria-label="配置值"
          placeholder="请输入配置值"
          style={styles.area}
          value={String(value ?? '')}
          onChangeText={setValue}
        />
      </Card>
      <GradientButton text="保存修改" style={AuthFormStyles.btn3} onPress={() => save()} />
    </FormPage>
  );
}

const LINE = 22;

const styles = StyleSheet.create({
  title: { marginBottom: 12, fontSize: 16, lineHeight: LINE, fontWeight: '600' },
  area: {
    height: 5 * LINE + 24,
    padding: 12,
    borderRadius: 6,
    fontSize: 16,
    lineHeight: LINE,
    textAlignVertical: 'top',
    backgroundColor: palette.bgColor,
  },
});
