import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export function MarginWithdrawal() {
  return (
    <View style={CommonStyles.page}>
      <Card style={styles.card}>
        <Image source={art('chenggong')} style={styles.tick} />
        <Text style={styles.title}>提现申请已提交</Text>
        <Text style={styles.text}>请耐心等待，提现结果会在保证金记录中显示</Text>
        <PillButton
          size="large"
          text="查看主播保证金"
          style={styles.link}
          onPress={() => NavigationService.navigate('Margin')}
        />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingVertical: 40 },
  tick: { width: 60, height: 60 },
  title: { fontSize: 18, fontWeight: '600' },
  text: { fontSize: 14, color: palette.info },
  link: { width: 180, marginTop: 16 },
});
