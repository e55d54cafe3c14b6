import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AddressFormStyles } from '../../address/AddressFormStyles';

const declaration = [
  '根据国家税法及发票管理的有关规定，任何单位和个人不得要求他人开具与实际经营业务情况不符的增值税专用发票，包括：',
  '一、没有购买货物或者没有接受服务，而要求他人开具；\n二、虽有购买货物或者接受服务，但要求他人开具的数量或者金额与实际情况不符。',
  '上述行为均属于虚开增值税专用发票。',
  '申请人已充分了解上述规定，并确认仅就实际购买的商品或者服务申请开具增值税专用发票。如有违反，由申请人自行承担相应的法律后果。',
];

/** A special VAT invoice needs the applicant's word that the business is real. */
export function ConsentRow({ given, onChange }: { given: boolean; onChange: (given: boolean) => void }) {
  const [reading, setReading] = useState(false);
  const toggle = () => onChange(!given);
  return (
    <View style={styles.row}>
      <RoundCheckBox size={24} aria-label="同意《增票资质确认书》" check={given} onPress={toggle} />
      <Text style={[AddressFormStyles.checkText, styles.text]} onPress={toggle}>
        我已阅读并同意
      </Text>
      <PlainTouchable role="link" onPress={() => setReading(true)}>
        <Text style={[AddressFormStyles.checkText, { color: palette.primary }]}>《增票资质确认书》</Text>
      </PlainTouchable>
      <BottomSheet swipeAnywhere visible={reading} close={() => setReading(false)} style={styles.sheet}>
        <Text style={CommonStyles.modalTitle}>申请开具增值税专用发票确认书</Text>
        <SheetList style={styles.list}>
          {declaration.map((paragraph) => (
            <Text key={paragraph} style={styles.paragraph}>
              {paragraph}
            </Text>
          ))}
        </SheetList>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 6 },
  text: { paddingLeft: 8 },
  sheet: { height: '60%' },
  list: { flex: 1 },
  paragraph: { marginHorizontal: 20, marginBottom: 12, fontSize: 14, lineHeight: 24 },
});
