import { View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CommissionRecord } from '@/shell/api/app/user';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { CommissionStatusList, UserCommissionTypeList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { flatSheet } from '@/widgets/styles/flatSheet';
import { directPushTypes } from './directPush';

/** Every commission that the user was credited, with whom it came from. */
export const Commission = () => <CommissionList />;

export const DirectCommission = () => <CommissionList types={directPushTypes} />;

function CommissionList({ types }: { types?: number[] }) {
  const { list } = usePagedList(api.getCommissionPage, { query: { types } });
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.bg}
      paddingBottom={0}
      renderItem={({ item }) => <Row record={item} />}
    />
  );
}

function Row({ record }: { record: CommissionRecord }) {
  const styles = CommissionListStyles;
  return (
    <View style={styles.commissionItem}>
      <Image source={{ uri: record.subordinateAvatar }} resizeMode="stretch" style={styles.avatar} />
      <View style={styles.infoLeft}>
        <Text style={styles.name} numberOfLines={2}>
          {UserCommissionTypeList[record.type]} {CommissionStatusList[record.status]}
        </Text>
        <Text style={styles.infoItem} numberOfLines={1}>
          来自：{record.subordinateNickname}
        </Text>
        <Text style={styles.infoItem}>{record.createdAt}</Text>
      </View>
      <Text style={styles.rightLabel}>+ ￥{record.commission ?? 0}</Text>
    </View>
  );
}

const CommissionListStyles = flatSheet({
  commissionItem: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  avatar: { width: 50, height: 50, borderRadius: 4, borderWidth: 1, borderColor: palette.border },
  infoLeft: { flex: 1 },
  name: { marginBottom: 2, fontSize: 14, lineHeight: 20 },
  infoItem: { lineHeight: 18, color: palette.textLight },
  rightLabel: { fontSize: 20, lineHeight: 50, fontWeight: '500', textAlign: 'right', fontVariant: ['tabular-nums'] },
});
