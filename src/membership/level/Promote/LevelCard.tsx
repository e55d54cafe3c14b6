import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Gradient } from '@/widgets/layout/Gradient';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelName } from '../../levels';
import { StepTrack } from '../../parts/StepTrack';

const GOLD = '#FFDFA6';

/** The user's overall level; the date and the ladder under it are those of one line. */
export function LevelCard({ level, expiry, children }: { level: number; expiry?: string; children: ReactNode }) {
  return (
    <Gradient colors={['#4B4552', '#26232B']} style={styles.card}>
      <View style={[CommonStyles.between, styles.inset]}>
        <Text style={styles.small}>当前等级</Text>
        <Image source={art('model_vip_icon%402x')} style={styles.badge} />
      </View>
      <View style={[CommonStyles.between, styles.inset]}>
        <Text style={styles.level}>{levelName(level)}</Text>
        <PlainTouchable style={styles.link} onPress={() => NavigationService.navigate('PromoteDetail')}>
          <Text style={styles.gold}>晋升详情</Text>
          <Icon icon={caretRightIcon} size={12} color={GOLD} />
        </PlainTouchable>
      </View>
      <Text style={[styles.small, styles.inset, styles.expiry]}>{expiry}</Text>
      {children}
    </Gradient>
  );
}

/** `active` is a level's code. */
export function PromoteLevelBar({ list, active }: { list: { title: string; level: number }[]; active: number }) {
  return (
    <StepTrack
      style={[styles.bar, styles.inset]}
      active={list.findIndex(({ level }) => level === active) + 1}
      captions={list.map(({ title, level }) => (
        <Text key={level} style={[styles.small, styles.step, level === active && styles.gold]}>
          {title}
        </Text>
      ))}
    />
  );
}

const styles = StyleSheet.create({
  card: { height: 165, marginHorizontal: 14, marginTop: 12, paddingTop: 12, borderRadius: 10 },
  inset: { marginHorizontal: 16 },
  small: { lineHeight: 16, color: 'rgba(255, 255, 255, 0.7)' },
  gold: { color: GOLD },
  badge: { width: 65, height: 27 },
  level: { fontSize: 24, lineHeight: 34, fontWeight: '600', color: GOLD },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 40, paddingLeft: 16 },
  expiry: { height: 20 },
  bar: { height: 50, marginTop: 10 },
  step: { marginTop: 12 },
});
