import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { useTapShieldAfter } from '@/shell/TapShield';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon } from '../icons/Icon';
import { plusIcon } from '../icons/plus';
import { xCircleFillIcon } from '../icons/x-circle-fill';

interface AddTileProps {
  size: number;
  label: string;
  dashed?: boolean;
  onPress: () => void;
  /** Rendered instead of the plus sign. */
  children?: ReactNode;
}

/** The tile by which a form's picture or video field takes in another file. */
export function AddTile({ size, label, dashed, onPress, children }: AddTileProps) {
  return (
    <PlainTouchable aria-label={label} onPress={onPress}>
      {children ?? (
        <View style={[styles.tile, styles.add, dashed && styles.dashed, { width: size, height: size }]}>
          <Icon icon={plusIcon} size={30} color={palette.textLighter} />
        </View>
      )}
    </PlainTouchable>
  );
}

interface AttachedProps {
  size: number;
  /** Of the delete badge. */
  label: string;
  onDelete: () => void;
  children: ReactNode;
}

/** A file that the form holds, with the badge that removes it. */
export function Attached({ size, label, onDelete, children }: AttachedProps) {
  // The next file moves into its place, with its badge under the finger.
  useTapShieldAfter();
  return (
    <View style={[styles.tile, { width: size, height: size }]}>
      {children}
      <PlainTouchable style={styles.badge} aria-label={label} onPress={onDelete}>
        <View style={styles.cross}>
          <Icon icon={xCircleFillIcon} size={16} color={palette.textLight} />
        </View>
      </PlainTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { marginRight: 10, marginBottom: 10 },
  add: { alignItems: 'center', justifyContent: 'center', borderRadius: 6, backgroundColor: palette.bgColor },
  dashed: { borderWidth: 1, borderStyle: 'dashed', borderColor: '#ccc' },
  badge: { position: 'absolute', right: 0, top: 0, width: 32, height: 32, alignItems: 'flex-end' },
  cross: { margin: 2, borderRadius: 8, backgroundColor: colors.inverse },
});
