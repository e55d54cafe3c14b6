import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { adminApi } from '@/shell/api';
import type { PriceDecision } from '@/shell/api/admin/product';
import type { MerchantSku } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { AuditStatusEnum, PriceAuditEnum } from '@/widgets/enums';
import { markRefused, useSubmit } from '@/widgets/hooks';
import { useRecord } from '@/widgets/hooks/useRecord';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { SkuPriceCard } from '@/widgets/merchant/SkuPriceCard';
import { leaveSaved } from '@/widgets/navigation/leave';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const fields: [label: string, field: keyof MerchantSku][] = [
  ['单位', 'stockUnit'],
  ['划线价(元)', 'originalPrice'],
  ['销售价(元)', 'price'],
  ['原供货价(元)', 'costPrice'],
  ['修改供货价(元)', 'changePrice'],
  ['库存数量', 'stock'],
];

/** Passes or refuses the supply prices that a shop asks for. The audit's state is the one that the list hands over. */
export function AdminPriceEdit({ route, navigation }: ScreenProps<'AdminPriceEdit'>) {
  const { id, auditMessage } = route.params;
  const status = parseInt(String(route.params.auditStatus));
  const { value, loading, failed, reload } = useRecord(id, adminApi.getSpuEditDetail);
  // After a failed reload the prices that are known may be old.
  const skus = (!failed && value?.skuList) || [];
  // A tap on the last prices must not decide on the new ones.
  useTapShield(loading);
  const [asking, setAsking] = useState(false);

  const [decide] = useSubmit(async (decision: Omit<PriceDecision, 'spuId'>) => {
    await adminApi.auditProduct({ spuId: id, ...decision }).catch(markRefused);
    leaveSaved(navigation, '操作成功');
  }, '');

  return (
    <View style={CommonStyles.page}>
      <PagedList
        list={skus}
        loading={loading}
        failed={failed}
        onRefresh={reload}
        paddingBottom={0}
        header={<Verdict status={status} message={auditMessage} />}
        renderItem={({ item }) => (
          <SkuPriceCard
            title={item.specValues}
            titleLines={2}
            image={item.image || item.mainImage || null}
            lines={fields.map(([label, field]) => `${label}：${item[field] ?? ''}`)}
          />
        )}
      />
      {status === AuditStatusEnum.PENDING && !loading && skus.length > 0 && (
        <FooterBar line style={styles.buttons}>
          <GradientButton text="审核通过" onPress={() => decide({ type: PriceAuditEnum.PASS })} />
          <GradientButton text="审核拒绝" onPress={() => setAsking(true)} />
        </FooterBar>
      )}
      <RejectReasonSheet
        visible={asking}
        close={() => setAsking(false)}
        onSubmit={(message) => decide({ type: PriceAuditEnum.REJECT, message })}
      />
    </View>
  );
}

interface SheetProps {
  visible: boolean;
  close: () => void;
  onSubmit: (reason: string) => void;
}

const RejectReasonSheet = ({ onSubmit, ...sheet }: SheetProps) => (
  <TextPrompt
    {...sheet}
    sheet
    title="拒绝理由"
    placeholder="请输入拒绝理由"
    lines={5}
    button="立即提交"
    color={colors.office}
    onSubmit={(reason) => {
      sheet.close();
      onSubmit(reason);
    }}
  />
);

function Verdict({ status, message }: { status: number; message?: string | null }) {
  const refused = status === AuditStatusEnum.REJECT;
  if (!refused && status !== AuditStatusEnum.PASS) return null;
  return (
    <Card>
      <Text style={styles.state}>审核状态：{refused ? '拒绝' : '通过'}</Text>
      {refused && <Text style={styles.reason}>审核理由：{message}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'column', alignItems: 'stretch', gap: 8 },
  state: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  reason: { marginTop: 8, fontSize: 14, lineHeight: 20, color: colors.textSecondary },
});
