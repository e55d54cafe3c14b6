import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ProgressBar } from '@/widgets/indicators/ProgressBar';

/** Opens a product as part of a flash sale or a bargain. */
export const openDeal = (activityType: string, { spuId, activityId }: { spuId: number; activityId: number }) =>
  NavigationService.navigate('ProductDetail', { spuId, activityId, activityType });

/** How much of a deal is gone. */
export const DealProgress = ({ progress, text }: { progress?: number; text: string }) => (
  <View style={styles.row}>
    <ProgressBar progress={progress} boxStyle={styles.track} itemStyle={styles.bar} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { width: '50%', height: 8, backgroundColor: '#FFE3E5' },
  bar: { height: 8, backgroundColor: palette.starPrimary },
  text: { lineHeight: 18, color: palette.textLight },
});
