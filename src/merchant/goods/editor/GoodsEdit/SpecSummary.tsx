import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { useSubmit } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Label } from '../../form/rows';
import { buildMatrix, chosenSpecs } from '../../model/matrix';
import type { Matrix } from '../../sku/matrixStore';
import type { Form } from './useGoodsForm';

/** The chosen values of each specification; leads to the picker. */
export function SpecSummary({ form, matrix }: { form: Form; matrix: Matrix }) {
  const { draft, edit, editOffer } = form;
  const navigation = useNavigation();
  const chosen = chosenSpecs(draft.offer?.specs ?? []);

  const [openPicker] = useSubmit(async () => {
    const offer = await form.needOffer();
    if (!offer || !navigation.isFocused()) return;
    NavigationService.navigate('GoodsSku', {
      specList: offer.specs,
      onChange: (specs) => editOffer({ specs }),
      returnData(specs) {
        edit({ isSkuChange: true });
        matrix.set(buildMatrix(specs));
      },
    });
  });

  return (
    <Card style={styles.card} onPress={draft.locked ? undefined : openPicker}>
      <View style={CommonStyles.between}>
        <Label label="商品规格" flagged={form.flagged('matrix') && !chosen.length} />
        {!draft.locked && <Icon icon={caretRightIcon} size={16} color={colors.textHint} />}
      </View>
      {chosen.map(({ name, option }) => (
        <Text key={name} style={styles.line}>
          {`${name}:${option.join()},`}
        </Text>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 12, paddingVertical: 14 },
  line: { lineHeight: 18, color: colors.textHint },
});
