import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

/** The areas on sale in a province, or in one of its cities. */
export function AreaPage({ province, city, children }: { province?: string; city?: string; children: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.heading}>
        {province}
        {!!city && <Text style={styles.city}> &gt; {city}</Text>}
      </Text>
      <Text role="heading" style={styles.subheading}>
        可售区域
      </Text>
      {children}
    </ScrollView>
  );
}

export const AreaTiles = ({ children }: { children: ReactNode }) => <View style={styles.tiles}>{children}</View>;

const marks = { picked: 'agent-add', listed: 'agent-sub' };

interface TileProps extends TouchableOpacityProps {
  label: string;
  /** "listed" is a picked one as the panel of the choice shows it. */
  state?: 'free' | 'picked' | 'owned' | 'listed';
}

/** One of four in a row. */
export function AreaTile({ label, state = 'free', ...touch }: TileProps) {
  const owned = state === 'owned';
  return (
    <PlainTouchable {...touch} disabled={owned} style={styles.place}>
      <View style={[styles.tile, looks[state]]}>
        <Text style={[styles.label, state === 'picked' && styles.red, owned && styles.faint]} numberOfLines={1}>
          {label}
        </Text>
        {(state === 'picked' || state === 'listed') && <Image source={art(marks[state])} style={styles.mark} />}
      </View>
      <View style={[styles.under, state === 'listed' && styles.close]}>
        {owned && (
          <>
            <Image source={art('agent-has')} style={styles.ownerMark} />
            <Text style={styles.owner}>该区已有主人</Text>
          </>
        )}
      </View>
    </PlainTouchable>
  );
}

const looks = StyleSheet.create({
  free: { borderColor: palette.bgContent, backgroundColor: palette.bgContent },
  picked: { borderColor: palette.primaryText, backgroundColor: '#FFF0F1' },
  owned: { borderColor: '#FAFAFA', backgroundColor: '#FAFAFA' },
  listed: { borderColor: colors.outline, backgroundColor: colors.surface },
});

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  heading: { marginTop: 8, marginHorizontal: 16, fontSize: 20, lineHeight: 28, fontWeight: '600' },
  city: { fontSize: 16, fontWeight: '400' },
  subheading: { marginTop: 12, marginHorizontal: 16, fontSize: 14, lineHeight: 40, color: palette.info },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
  place: { width: '25%', paddingHorizontal: 4 },
  tile: { height: 36, paddingHorizontal: 2, borderWidth: 1, borderRadius: 6, justifyContent: 'center' },
  label: { fontSize: 14, textAlign: 'center' },
  red: { color: palette.primaryText },
  faint: { opacity: 0.25 },
  mark: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 15,
    height: 15,
    borderRadius: 8,
    backgroundColor: colors.inverse,
  },
  under: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, height: 18 },
  close: { height: 10 },
  ownerMark: { width: 10, height: 10 },
  owner: { fontSize: 10, color: palette.textLighter },
});
