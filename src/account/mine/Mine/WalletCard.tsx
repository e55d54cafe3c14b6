import { useState, type ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MineStatistics } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UNKNOWN } from '@/widgets/data/known';
import { Gradient } from '@/widgets/layout/Gradient';
import { FittedImage } from '@/widgets/media/FittedImage';

const ground = picture(`resource/mine-wallet-bac${Platform.OS === 'ios' ? '-ios' : ''}.png`);

export function WalletCard({ statistics, unknown }: { statistics: MineStatistics; unknown: boolean }) {
  const { width } = useWindowDimensions();
  const [height, setHeight] = useState(120);
  const { voucherCount, userPoint } = statistics.mineStatisticsVO ?? {};
  return (
    <View style={styles.card}>
      <View style={[styles.ground, { height }]}>
        <FittedImage uri={ground} width={width} onHeight={setHeight} />
        <PlainTouchable style={styles.touch} onPress={() => NavigationService.navigate('Mall')}>
          <Gradient colors={['#fff', '#FFCBC0']} style={styles.upgrade}>
            <Text style={styles.upgradeText}>升级会员</Text>
          </Gradient>
        </PlainTouchable>
      </View>
      <View style={styles.columns}>
        <Column label="等待免单" onPress={() => NavigationService.navigate('FreeIncome')}>
          <Figure value={unknown ? UNKNOWN : statistics.rewardQueueAmount} />
        </Column>
        <Column label="我的卡包" onPress={() => NavigationService.navigate('CardPackage')}>
          <Figure value={unknown ? UNKNOWN : voucherCount} />
        </Column>
        <Column label="我的钱包(元)" onPress={() => NavigationService.navigate('Wallet')}>
          <Figure value={unknown ? UNKNOWN : userPoint} />
        </Column>
        <Column label="好物推荐官" onPress={() => NavigationService.navigate('Team')}>
          <Image source={art('jisheng_fuzhuxi%402x')} style={styles.icon} />
        </Column>
      </View>
    </View>
  );
}

function Column({ label, onPress, children }: { label: string; onPress: () => void; children: ReactNode }) {
  return (
    <PlainTouchable style={styles.column} onPress={onPress}>
      <View style={styles.top}>{children}</View>
      <Text style={styles.label} numberOfLines={1}>
        {label}
      </Text>
    </PlainTouchable>
  );
}

/** Shown as the server sends it; a long one is written smaller. */
function Figure({ value }: { value?: number | string | null }) {
  const text = String(value ?? 0);
  return (
    <Text style={[styles.figure, text.length > 7 && styles.long]} numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 8, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.surface },
  touch: { position: 'absolute', top: 8, right: 16, height: 40, justifyContent: 'center' },
  ground: { backgroundColor: '#FF5254' },
  upgrade: { height: 28, paddingHorizontal: 12, borderRadius: 14, justifyContent: 'center' },
  upgradeText: { fontWeight: '600', color: '#D9362B' },
  columns: { flexDirection: 'row', paddingVertical: 12 },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  top: { height: 28, justifyContent: 'center' },
  figure: { fontSize: 18, fontWeight: 'bold' },
  long: { fontSize: 14 },
  icon: { width: 22, height: 22 },
  label: { color: palette.textLight },
});
