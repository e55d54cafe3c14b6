import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ShopApplyAuditEnum } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';

/** What the platform says of a submitted application. */
export function AuditCard({ apply: { auditStatus, auditMessage } }: { apply: ShopApply }) {
  switch (auditStatus) {
    case ShopApplyAuditEnum.TO_AUDIT:
      return (
        <Card style={styles.card}>
          <Text style={styles.title}>资料审核</Text>
          <Ticked text="资料已提交，正在审核中......" />
          <Text style={styles.note}>
            <Text style={styles.red}>注：</Text>请保持手机通讯畅通，我们将以短信通知或客服电话通知审核结果
          </Text>
        </Card>
      );
    case ShopApplyAuditEnum.PASS:
      return (
        <Card style={styles.card}>
          <Text style={styles.title}>审核通过</Text>
          <Ticked text="资料已提交，审核通过" />
        </Card>
      );
    case ShopApplyAuditEnum.REJECT:
      return (
        <Card style={styles.card}>
          <Text style={styles.title}>资料审核未通过</Text>
          <Text style={styles.text}>
            审核回复：<Text style={[styles.text, styles.red]}>{auditMessage}</Text>
          </Text>
        </Card>
      );
    default:
      return null;
  }
}

const Ticked = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <Image source={art('chenggong')} style={styles.tick} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tick: { width: 24, height: 24 },
  text: { fontSize: 14, lineHeight: 20 },
  note: { fontSize: 12, lineHeight: 18, color: palette.info },
  red: { color: palette.primaryText },
});
