import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const entries = [
  { title: '手机号码', subtitle: '手机绑定，让账户更安全', to: 'Phone' },
  { title: '我的身份码', subtitle: '实名认证，让账户更安全', to: 'IdCard' },
  { title: '银行卡', subtitle: '绑定银行卡，用于收入提现', to: 'BankCard' },
  { title: '安全密码', subtitle: '提现支付时需验证，保障账户安全', to: 'PayPassword' },
] as const;

export function Security() {
  const { value: user, failed, reload } = useLoad(api.getUserDetail, []);
  return (
    <ScrollView style={CommonStyles.page}>
      <View style={styles.band}>
        <Image source={art('account_security_icon%402x')} style={styles.shield} />
        <Text style={styles.slogan}>让账户更安全</Text>
      </View>
      <Card style={styles.card}>
        {entries.map(({ title, subtitle, to }, index) => (
          <PlainTouchable
            key={to}
            style={[styles.row, index > 0 && styles.line]}
            onPress={() => NavigationService.navigate(to)}
          >
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.subtitle}>{subtitle}</Text>
            </View>
            {to === 'Phone' && (
              <>
                <Image source={art('account_lock_icon%402x')} style={styles.lock} />
                <Text style={styles.phone}>{user?.username}</Text>
              </>
            )}
            <Icon icon={caretRightIcon} size={16} color={palette.info} />
          </PlainTouchable>
        ))}
      </Card>
      {failed && <RetryLine onPress={reload} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 12, paddingVertical: 24, backgroundColor: '#59BD8A' },
  shield: { width: 55, height: 65.5 },
  slogan: { fontSize: 18, fontWeight: 'bold', color: colors.inverse },
  card: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 72 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 16, fontWeight: 'bold' },
  subtitle: { fontSize: 12, lineHeight: 16, color: palette.textLight },
  lock: { width: 20, height: 20 },
  phone: { fontSize: 14 },
});
