import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad } from '@/widgets/hooks';
import { arrowClockwiseIcon } from '@/widgets/icons/arrow-clockwise';
import { Icon } from '@/widgets/icons/Icon';
import { Pending } from '@/widgets/loading/Pending';
import { QrCode } from '@/widgets/sharing/QrCode';

/** The code that a shop's owner scans to take the user in as a clerk. */
export function IdCode() {
  const { value: code, ...state } = useLoad(api.getStaffCode, []);
  const nickname = useStore((state) => state.user.detail.nickname);
  if (!code && !state.loading) return <Pending {...state} failed />;
  return (
    <View style={styles.page}>
      <View style={styles.code}>{!!code && <QrCode value={code} size={200} />}</View>
      <View style={styles.row}>
        <Text style={styles.nickname} numberOfLines={1}>
          {nickname}
        </Text>
        <PlainTouchable style={styles.refresh} onPress={state.reload}>
          <Icon icon={arrowClockwiseIcon} size={16} color={palette.primaryText} />
          <Text style={styles.refreshText}>刷新</Text>
        </PlainTouchable>
      </View>
      <Text style={styles.note}>二维码有效时间5分钟</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 100, backgroundColor: colors.surface },
  code: { height: 200 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 40, marginTop: 50, paddingHorizontal: 24 },
  nickname: { flexShrink: 1, fontSize: 16, fontWeight: '600' },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 40 },
  refreshText: { fontSize: 14, color: palette.primaryText },
  note: { marginTop: 50, fontSize: 14, color: palette.textLight },
});
