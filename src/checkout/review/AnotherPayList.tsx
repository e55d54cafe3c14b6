import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AnotherPayRecord } from '@/shell/api/app/afterPurchase';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { AnotherPayList as statusLabels } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The orders that others have asked the user to pay for. */
export function AnotherPayList() {
  const { list } = usePagedList(api.getAnotherPayOrderPage);
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      renderItem={({ item }) => <Request record={item} />}
    />
  );
}

const Request = ({ record }: { record: AnotherPayRecord }) => (
  <View style={CommonStyles.bg}>
    <View style={styles.row}>
      <Avatar uri={record.orderUserAvatar} size={60} />
      <View style={styles.texts}>
        <View style={CommonStyles.between}>
          <Text style={styles.name} numberOfLines={1}>
            {record.orderUserNickname}
          </Text>
          <Text style={styles.status}>{statusLabels[record.status]}</Text>
        </View>
        <Text style={styles.invitation} numberOfLines={2}>
          邀请您为他代付【{record.remark}】
        </Text>
        <View style={CommonStyles.between}>
          <Text style={styles.light}>{record.createdAt}</Text>
          <Text style={styles.price}>￥{record.orderTotalAmount}</Text>
        </View>
        {record.refundAmount > 0 && <Text style={[styles.light, styles.refund]}>已退款：￥{record.refundAmount}</Text>}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '90%',
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  texts: { flex: 1, gap: 4 },
  name: { flex: 1, marginRight: 8, fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  status: { fontSize: 14, lineHeight: 22, color: palette.primaryText },
  invitation: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
  light: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  price: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  refund: { textAlign: 'right' },
});
