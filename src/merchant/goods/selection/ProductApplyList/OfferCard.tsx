import { StyleSheet, View, type TextInputProps } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { selectionColors } from '../look';
import { REFUSED, type Offer } from './offers';

interface Props {
  offer: Offer;
  onChange: (change: Partial<Offer>) => void;
  onDelete: () => void;
}

export const OfferCard = ({ offer, onChange, onDelete }: Props) => (
  <Card tight>
    <View style={styles.offer}>
      <Image source={{ uri: offer.mainImage }} style={styles.picture} />
      <View style={styles.fields}>
        <Field
          label="供货价"
          keyboardType="decimal-pad"
          value={offer.supplyPrice}
          onChangeText={(supplyPrice) => onChange({ supplyPrice })}
        />
        <Field
          label="库存"
          keyboardType="number-pad"
          value={offer.stock}
          onChangeText={(stock) => onChange({ stock })}
        />
      </View>
    </View>
    <View style={styles.foot}>
      <PlainTouchable style={styles.delete} onPress={onDelete}>
        <Text style={styles.grey}>删除</Text>
      </PlainTouchable>
      <Text>
        审核状态：
        <Text style={{ color: offer.status === REFUSED ? selectionColors.bad : selectionColors.good }}>
          {offer.statusLabel || '默认'}
        </Text>
      </Text>
    </View>
  </Card>
);

const Field = ({ label, ...input }: { label: string } & TextInputProps) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}：</Text>
    <TextInput {...input} aria-label={label} style={styles.input} />
  </View>
);

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12 },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  fields: { flex: 1, gap: 4 },
  field: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 60, fontSize: 14 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 16,
    backgroundColor: palette.bgColor,
  },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  delete: { height: 40, paddingHorizontal: 12, justifyContent: 'center' },
  grey: { color: palette.textLight },
});
