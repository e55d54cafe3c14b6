import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { showModal } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { rememberTry } from '@/widgets/data/rememberTry';
import { useRefocus, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { leaveSaved } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { GreenButton } from '../../form/GreenButton';
import type { Draft } from '../../model/draft';
import { loadMatrix, withPresentFigures, type SkuRow } from '../../model/matrix';
import { faultsOf, requestOf, withPresentFields } from '../../model/save';
import type { ServiceRate } from '../../model/useServiceRate';
import { BatchButtons } from '../../sku/BatchButtons';
import { createMatrix, useMatrix } from '../../sku/matrixStore';
import { MatrixToolbar } from '../../sku/MatrixToolbar';
import { SkuCard } from '../../sku/SkuCard';
import { Basics } from './Basics';
import { Settings } from './Settings';
import { Shipping, type ShippingLists } from './Shipping';
import { SpecSummary } from './SpecSummary';
import { useGoodsForm } from './useGoodsForm';

interface Props extends ShippingLists {
  first: () => Draft;
  serviceRate: ServiceRate;
}

/** One list: its rows are the variants, and the rest of the form stands above and below them. */
export function Editor({ first, serviceRate, ...lists }: Props) {
  const navigation = useNavigation();
  const form = useGoodsForm(first);
  const { draft } = form;
  const { locked, stored } = draft;
  const [matrix] = useState(() => createMatrix(loadMatrix(stored?.skuList ?? [], locked)));
  const count = useMatrix(matrix, (rows) => rows.length);
  const places = useMemo(() => Array.from({ length: count }, (_, index) => index), [count]);
  const [batch, setBatch] = useState(false);

  const tried = useRef<{ draft: Draft; rows: SkuRow[] }[]>([]);
  // Saved while the picker was in front: a form that stayed open would publish its product a second time.
  const saved = useRef(false);
  useRefocus(() => {
    if (saved.current) NavigationService.goBack();
  });

  const [save] = useSubmit(async () => {
    const rate = await serviceRate.need();
    const rows = matrix.rows();
    const faults = faultsOf(draft, rows, rate);
    form.setFlags(faults.map(({ flag }) => flag));
    if (faults.length) return showModal({ title: '温馨提示', content: faults.at(-1)!.message });
    const present = stored && (await api.getSpuEditDetail({ id: stored.spu.id }));
    const triedDrafts = tried.current.map((one) => one.draft);
    const triedRows = tried.current.flatMap((one) => one.rows);
    const request = requestOf(
      withPresentFields(draft, triedDrafts, present),
      withPresentFigures(rows, triedRows, present?.skuList ?? []),
    );
    await api.editSpuAndSku(request).catch(rememberTry(tried.current, { draft, rows }));
    saved.current = true;
    leaveSaved(navigation, stored ? '编辑商品成功' : '创建商品成功');
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FlatList
        data={places}
        keyExtractor={String}
        renderItem={({ index }) => (
          <SkuCard matrix={matrix} index={index} batch={batch} locked={locked} flagged={form.flagged('figures')} />
        )}
        ListHeaderComponent={
          <>
            <Basics form={form} />
            <Settings form={form} />
            {draft.categories.length >= 3 && <SpecSummary form={form} matrix={matrix} />}
            {count > 0 && !locked && (
              <MatrixToolbar matrix={matrix} serviceRate={serviceRate} batch={batch} setBatch={setBatch} />
            )}
          </>
        }
        ListFooterComponent={<Shipping form={form} {...lists} />}
        initialNumToRender={6}
        windowSize={5}
        // Android would take the keyboard from an input that it clips.
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
      />
      <FooterBar line>
        <BatchButtons matrix={matrix} batch={batch} leave={() => setBatch(false)} />
        {!batch && <GreenButton text={stored ? '编辑商品' : '发布商品'} onPress={save} />}
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });
