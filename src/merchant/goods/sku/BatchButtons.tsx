import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { useDraft } from '@/widgets/hooks/useDraft';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { GreenButton } from '../form/GreenButton';
import { noFigures, setInBatch } from '../model/matrix';
import { FigureRows } from './FigureRows';
import type { Matrix } from './matrixStore';

interface Props {
  matrix: Matrix;
  /** It stays mounted outside batch mode: the dialog keeps its texts for the next use. */
  batch: boolean;
  leave: () => void;
}

/** What the editor's foot holds in batch mode. */
export function BatchButtons({ matrix, batch, leave }: Props) {
  const [open, setOpen] = useState(false);
  const [figures, edit] = useDraft(noFigures);
  // The button that saves the product takes the place of "取消".
  useTapShield(batch);

  const close = () => setOpen(false);
  function apply() {
    matrix.set(setInBatch(matrix.rows(), figures));
    close();
    leave();
  }
  return (
    <>
      {batch && <Pair cancel={leave} confirm={() => setOpen(true)} />}
      <CenterModal visible={open} close={close} style={styles.dialog}>
        <Text style={CommonStyles.modalTitle}>批量设置</Text>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.inputs}>
          <FigureRows figures={figures} optional="costPrice" onChange={edit} />
        </ScrollView>
        <View style={styles.buttons}>
          <Pair cancel={close} confirm={apply} />
        </View>
      </CenterModal>
    </>
  );
}

const Pair = ({ cancel, confirm }: { cancel: () => void; confirm: () => void }) => (
  <>
    <PillButton text="取消" size="large" style={styles.cancel} onPress={cancel} />
    <GreenButton text="批量设置" onPress={confirm} />
  </>
);

const styles = StyleSheet.create({
  dialog: { maxHeight: '90%' },
  inputs: { paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  cancel: { flex: 1 },
});
