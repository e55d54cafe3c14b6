import { StyleSheet, View } from 'react-native';
import type { AddressFeature, UserAddress } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { addressLabel, parseJson } from '@/widgets/data';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { pencilSimpleIcon } from '@/widgets/icons/pencil-simple';
import { trashIcon } from '@/widgets/icons/trash';
import { Gradient } from '@/widgets/layout/Gradient';
import { ControlStyles } from '@/widgets/styles/ControlStyles';

interface Props {
  address: UserAddress;
  check: boolean;
  /** Absent where the addresses are only looked after. */
  onPick?: () => void;
  onRemove: () => void;
}

export function AddressRow({ address, check, onPick, onRemove }: Props) {
  const { id, name, phone, main, mergerName } = address;
  const { tag } = parseJson<AddressFeature>(address.feature, {});
  const label = addressLabel(mergerName, address.address);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {onPick && <RoundCheckBox size={24} check={check} aria-label={`选择${label}`} onPress={onPick} />}
        <PlainTouchable style={styles.texts} disabled={!onPick} onPress={onPick}>
          <View style={styles.receiver}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.phone}>{phone}</Text>
            {main === 1 && <Text style={styles.main}>默认</Text>}
            {!!tag && (
              <Gradient colors={ControlStyles.gradientStyle.gradientColor} style={styles.tag}>
                <Text style={styles.tagText} numberOfLines={1}>
                  {tag}
                </Text>
              </Gradient>
            )}
          </View>
          <Text style={styles.address}>{label}</Text>
        </PlainTouchable>
      </View>
      <View style={styles.actions}>
        <IconButton icon={trashIcon} color={palette.info} aria-label="删除" onPress={onRemove} />
        <View style={styles.rule} />
        <IconButton
          icon={pencilSimpleIcon}
          color={palette.info}
          aria-label="编辑"
          onPress={() => NavigationService.navigate('Address', { id })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, paddingBottom: 4, borderRadius: 10, backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  receiver: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  phone: { flexShrink: 0, fontSize: 14, lineHeight: 22 },
  main: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: palette.primaryText,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: palette.primaryText,
  },
  tag: { flexShrink: 1, paddingHorizontal: 6, borderRadius: 4 },
  tagText: { fontSize: 10, lineHeight: 18, color: colors.inverse },
  address: { fontSize: 14, lineHeight: 20, color: palette.info },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4, marginRight: -10 },
  rule: { width: 1, height: 16, backgroundColor: palette.border },
});
