import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import goodsPicture from '@/asset/img/live/common/chanpin.png';
import trafficPicture from '@/asset/img/live/common/liuliang-mianxing.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { WideButton } from '@/widgets/buttons/WideButton';
import { ifKnown } from '@/widgets/data/known';
import { RealNameStatus } from '@/widgets/enums';
import { markChanged, useLoad } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ShadowCard } from '@/widgets/layout/ShadowCard';
import { RetryLine } from '@/widgets/loading/Retry';
import { ACCENT } from './look';

const shadow = { shadowWidth: 10, shadowRadius: 10, shadowOpacity: 0.05 };
const promises = [
  { title: '流量不愁', picture: trafficPicture, text: '面向平台内日活用户，超多流量机会等你挖掘' },
  {
    title: '货品无忧',
    picture: goodsPicture,
    text: '提供品牌旗舰店/专卖店.档口/柜台，产业带/工厂等优质 货源，海量货品让你无忧',
  },
];

/** The two steps to become an anchor. The server grants the rights with the deposit: nothing is sent from here. */
export function Authority() {
  const info = useLoad(() => api.getUserInfo(), [], { onFocus: true });
  const [justPaid, setJustPaid] = useState(false);
  const deposit = useLoad(() => api.paidAnchorDeposit(), [], { onFocus: !justPaid });
  const named = !!info.value?.idCard;
  const paid = justPaid || !!deposit.value?.anchorLevel;
  const complete = named && paid;
  function askAgain() {
    if (!named) void info.reload();
    if (!paid) void deposit.reload();
  }

  const checkName = () =>
    NavigationService.navigate('RealName', { status: named ? RealNameStatus.YES : RealNameStatus.NO });
  function pay() {
    if (!named) showToast({ title: '请先完成实名认证', icon: 'fail' });
    else NavigationService.navigate('MarginPay', { returnData: () => setJustPaid(true) });
  }
  function apply() {
    showToast({ title: '权限申请已提交', icon: 'success' });
    markChanged();
    NavigationService.goBack();
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={styles.heading}>您仅需完成以下步骤，即可拥有KIVO海量源头货源 开启带货之路</Text>
        {((info.failed && !named) || (deposit.failed && !paid)) && <RetryLine onPress={askAgain} />}
        <ShadowCard {...shadow} style={styles.card}>
          <View style={styles.row}>
            <Text style={[styles.title, styles.wide]}>带货权限申请</Text>
            <Text style={{ color: complete ? ACCENT : palette.textLight }}>
              {complete ? '已完成' : ifKnown(named ? deposit : info, '未完成')}
            </Text>
          </View>
          <Step
            icon="anchor-real-name"
            title="实名认证"
            todo={named ? undefined : ifKnown(info, '去认证')}
            onPress={checkName}
          />
          <Step
            icon="anchor-deposit"
            title="主播保证金"
            amount="¥1000"
            todo={paid ? undefined : ifKnown(deposit, '去充值')}
            onPress={complete ? undefined : pay}
          />
          <View style={styles.point}>
            <Text style={styles.name}>获得权益</Text>
            <Text style={styles.text}>
              申请成功后可在商品橱窗，直播中添加kivo旗下所有产品,可登陆后台进行橱窗管理，推广数据查看，直播间中控等操作
            </Text>
          </View>
        </ShadowCard>
        <ShadowCard {...shadow} style={styles.card}>
          <Text style={styles.title}>成为网红带货直播为时不晚</Text>
          {promises.map(({ title, picture, text }) => (
            <View key={title} style={styles.point}>
              <View style={styles.row}>
                <Image source={picture} style={styles.mark} />
                <Text style={styles.name}>{title}</Text>
              </View>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </ShadowCard>
      </ScrollView>
      <FooterBar padding={12}>
        <WideButton
          inRow
          text="带货权限申请"
          color={complete ? ACCENT : palette.text}
          onPress={complete ? apply : undefined}
        />
      </FooterBar>
    </>
  );
}

interface StepProps {
  icon: string;
  title: string;
  amount?: string;
  /** What the badge says until the step is done. */
  todo?: string;
  onPress?: () => void;
}

function Step({ icon, title, amount, todo, onPress }: StepProps) {
  return (
    <PlainTouchable style={[styles.row, styles.step]} onPress={onPress}>
      <Image source={art(icon)} style={styles.mark} />
      <Text style={styles.name}>{title}</Text>
      <Text style={[styles.amount, styles.wide]}>{amount}</Text>
      <Text style={[styles.badge, todo ? styles.todo : styles.done]}>{todo ?? '已完成'}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  heading: { fontSize: 18, lineHeight: 28, fontWeight: '600' },
  card: { padding: 14, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  title: { fontSize: 16, fontWeight: '600' },
  step: { height: 56, paddingHorizontal: 12, borderRadius: 10, backgroundColor: palette.bgColor },
  mark: { width: 24, height: 24 },
  name: { fontSize: 14, fontWeight: '500' },
  amount: { fontSize: 14, fontWeight: 'bold' },
  badge: { paddingHorizontal: 12, borderRadius: 14, overflow: 'hidden', lineHeight: 28 },
  todo: { color: colors.inverse, backgroundColor: ACCENT },
  done: { color: ACCENT, backgroundColor: '#E9F0E0' },
  point: { gap: 4 },
  text: { lineHeight: 20, color: palette.info },
});
