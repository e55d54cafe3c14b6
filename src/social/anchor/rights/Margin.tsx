import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import tipGround from '@/asset/img/live/common/tip-bg.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { AnchorDepositInfo } from '@/shell/api/app/anchor';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { config } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { priceFormat } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { WideButton } from '@/widgets/buttons/WideButton';
import { RefundStatusEnum } from '@/widgets/enums';
import { markChanged, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { ShadowCard } from '@/widgets/layout/ShadowCard';
import { RetryLine } from '@/widgets/loading/Retry';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { ACCENT } from './look';

/** The deposit that an anchor keeps with the platform, and the way to get it back. */
export function Margin({ navigation }: ScreenProps<'Margin'>) {
  const { value: deposit, failed, reload, set } = useLoad(() => api.paidAnchorDeposit(), []);
  useRefreshFlag(reload);
  const depositId = deposit?.anchorDepositId;
  const refunding = deposit?.refundStatus === RefundStatusEnum.APPLY_REFUND;

  const [rules, setRules] = useState<string>();
  const [showRules] = useSubmit(async () =>
    setRules((await api.getArticle({ id: config.realNameRule }))?.content ?? ''),
  );
  const [refund, asking] = useSubmit(async (id: Id) => {
    await api.refundDeposit({ id });
    set({ ...deposit, refundStatus: RefundStatusEnum.APPLY_REFUND });
    markChanged();
    if (navigation.isFocused()) NavigationService.navigate('MarginWithdrawal');
    else showToast({ title: '提现申请已提交', icon: 'success' });
  });

  return (
    <View style={styles.page}>
      <View>
        {refunding ? <Refunding /> : <Held deposit={deposit} />}
        {failed && <RetryLine onPress={reload} />}
      </View>
      <View style={styles.foot}>
        <PlainTouchable onPress={showRules}>
          <Text style={styles.rules}>《KIVO电商保证金规则》</Text>
        </PlainTouchable>
        {!!depositId && (
          <View style={styles.row}>
            <WideButton
              inRow
              text="提现保证金"
              color={refunding ? '#D1D1D1' : palette.text}
              busy={asking}
              onPress={refunding ? undefined : () => refund(depositId)}
            />
          </View>
        )}
      </View>
      <ArticleSheet
        place="center"
        title="KIVO电商保证金规则"
        html={rules ?? ''}
        visible={rules !== undefined}
        close={() => setRules(undefined)}
      />
    </View>
  );
}

function Held({ deposit }: { deposit: AnchorDepositInfo | null | undefined }) {
  return (
    <View style={styles.top}>
      <ShadowCard shadowWidth={10} shadowRadius={10} style={styles.card}>
        <View style={styles.tip}>
          <Image source={tipGround} resizeMode="stretch" style={styles.tipGround} />
          <Text style={styles.tipText}>应缴总额¥1000.00</Text>
        </View>
        <Text style={styles.quiet}>保障金金额</Text>
        <Text style={styles.large}>{deposit === undefined ? '' : priceFormat(deposit?.amount)}</Text>
      </ShadowCard>
      {deposit?.anchorLevel ? (
        <Text style={styles.quiet}>您的保证金余额已满足应缴额，带货功能可正常使用</Text>
      ) : (
        <View style={styles.row}>
          <WideButton inRow text="立即充值" color={ACCENT} onPress={() => NavigationService.navigate('Authority')} />
        </View>
      )}
    </View>
  );
}

function Refunding() {
  return (
    <View style={styles.top}>
      <View style={styles.card}>
        <Text style={styles.large}>退保中</Text>
        <Text style={styles.quiet}>您的主播保证金正在全额退保中</Text>
      </View>
      <Text style={styles.notice}>
        主播保证金全额退保中，商品功能分享已关闭，橱窗仅自己
        可见，提现完成后橱窗将自动关闭，款项预计自提日起7个工作日内到账。
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', padding: 16, paddingBottom: 100 },
  top: { gap: 24 },
  card: { height: 176, alignItems: 'center', justifyContent: 'center', gap: 8 },
  tip: { position: 'absolute', top: 0, right: 0, width: 150, borderTopRightRadius: 10, overflow: 'hidden' },
  tipGround: { position: 'absolute', width: 150, height: 28 },
  tipText: { lineHeight: 28, textAlign: 'center', color: colors.inverse },
  quiet: { fontSize: 14, textAlign: 'center', color: palette.info },
  large: { height: 56, fontSize: 44, lineHeight: 56, fontWeight: 'bold' },
  notice: {
    padding: 16,
    borderRadius: 10,
    fontSize: 14,
    lineHeight: 22,
    color: colors.textSecondary,
    backgroundColor: palette.bgColor,
  },
  foot: { gap: 8 },
  row: { flexDirection: 'row' },
  rules: { fontSize: 14, lineHeight: 40, textAlign: 'center', color: '#183B7D' },
});
