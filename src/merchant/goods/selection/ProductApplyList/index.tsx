import { StyleSheet, View } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { config } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { selectionColors } from '../look';
import { OfferCard } from './OfferCard';
import { useOffers } from './useOffers';

/** The products that a supplier offers for the selection, each made from one picture. */
export function ProductApplyList({ route: { params } }: ScreenProps<'ProductApplyList'>) {
  const { offers, loading, failed, reload, add, edit, remove, send } = useOffers(params?.id);
  const button = { size: 'large', color: selectionColors.action, style: styles.button } as const;
  return (
    <View style={CommonStyles.page}>
      <PlainTouchable style={styles.strip} onPress={() => copyText(config.sampleAddress)}>
        <Text style={styles.address}>如果显示审核通过请寄样，请寄至:{config.sampleAddress}</Text>
        <Text style={styles.copy}>复制地址</Text>
      </PlainTouchable>
      <PagedList
        hideEnd
        automaticallyAdjustKeyboardInsets
        list={offers}
        loading={loading}
        failed={failed}
        onRefresh={failed ? reload : undefined}
        paddingBottom={0}
        marginBottom={12}
        renderItem={({ item, index }) => (
          <OfferCard offer={item} onChange={(change) => edit(index, change)} onDelete={() => remove(index)} />
        )}
      />
      <FooterBar>
        <PillButton {...button} text="添加商品图片" onPress={add} />
        <PillButton {...button} filled text="全部提交" onPress={send} />
      </FooterBar>
    </View>
  );
}

const orange = '#FB622C';

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '#FFF3EC',
  },
  address: { flex: 1, lineHeight: 18, color: orange },
  copy: { paddingHorizontal: 8, borderWidth: 1, borderColor: orange, borderRadius: 12, lineHeight: 22, color: orange },
  button: { flex: 1 },
});
