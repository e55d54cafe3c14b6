import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { cameraFillIcon } from '@/widgets/icons/camera-fill';
import { Icon } from '@/widgets/icons/Icon';
import { BottomSheet } from '@/widgets/popups/BottomSheet';

const entries = ['分享', '上热门', '送礼特效', '清屏', '投屏', '播放设置', '清晰度', '举报'];

/** None of its entries does anything yet. */
export const RoomMoreMenu = (sheet: { visible: boolean; close: () => void }) => (
  <BottomSheet {...sheet} swipeAnywhere style={styles.sheet}>
    <View style={styles.grid}>
      {entries.map((label) => (
        <View key={label} style={styles.entry}>
          <Icon icon={cameraFillIcon} size={28} color={palette.textLight} />
          <Text style={styles.label}>{label}</Text>
        </View>
      ))}
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { backgroundColor: '#1a1a1a' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 16 },
  entry: { width: '25%', alignItems: 'center', gap: 8, paddingVertical: 16 },
  label: { color: '#ddd' },
});
