import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { confirmed, showNotice } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { forgetOperator, signOut } from '../signOut';

const effects = [
  '您的账号将无法登录与使用',
  '您的账号信息将会永久清除且无法恢复',
  '您的收益与团队成员将永久清除且无法恢复',
  '您的账号所关联的订单将无法查询与找回',
  '您所绑定的手机号码将无法再次注册阿禾',
];

const warning = '确定要注销账户吗？注销后，账户将无法找回，账户内的资产将清空。请将资产妥善处置后，再注销！';

/** Closes the account for good. */
export function CloseUser({ navigation }: ScreenProps<'CloseUser'>) {
  const [close] = useSubmit(async () => {
    await api.closeUser();
    // Not only with the sign-out: the app may be ended before the notice is closed.
    await forgetOperator();
    showNotice('注销成功', () => void signOut(navigation));
  });
  const ask = async () => (await confirmed(warning, { title: '警告' })) && close();

  return (
    <View style={CommonStyles.page}>
      <ScrollView>
        <Text style={styles.note}>如果您是误操作,请点【暂不注销】</Text>
        <Card style={styles.card}>
          <Text role="heading" style={styles.title}>
            注销提示
          </Text>
          <Text style={styles.text}>请您认真阅读账号注销后的影响</Text>
          {effects.map((effect, index) => (
            <Text key={effect} style={[styles.text, index === effects.length - 1 && styles.red]}>
              . {effect}
            </Text>
          ))}
        </Card>
      </ScrollView>
      <FooterBar padding={12}>
        <GradientButton
          text="注销账号"
          gradientStart="#c2c2c2"
          gradientEnd="#c2c2c2"
          style={styles.button}
          onPress={ask}
        />
        <GradientButton
          {...ControlStyles.gradientStyle}
          text="暂不注销"
          style={styles.button}
          onPress={NavigationService.goBack}
        />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { marginVertical: 16, fontSize: 14, lineHeight: 20, textAlign: 'center', color: palette.info },
  card: { marginTop: 0, gap: 12 },
  title: { fontSize: 18, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 22 },
  red: { color: palette.gradientEnd3 },
  button: { flex: 1 },
});
