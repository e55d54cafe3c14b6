import { StyleSheet } from 'react-native';
import { shareMiniProgram } from '@/platform/wechat';
import { api } from '@/shell/api';
import type { BargainRecordDetail } from '@/shell/api/app/marketing';
import { confirmed } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ActivityEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { toCheckout } from '@/widgets/navigation/checkout';
import { openDeal } from '../deals';

const first = { gradientStart: '#FF7A5C', gradientEnd: '#FF2A41' };
const second = { gradientStart: '#FFC05C', gradientEnd: '#FF8A1F' };

interface Props {
  record: BargainRecordDetail;
  running: boolean;
  onCut: () => void;
}

/** What the owner of a bargain can do with it, and what everybody else can. */
export function RecordButtons({ record, running, onCut }: Props) {
  const { id, spuId, skuId, count, activityId } = record;
  const user = useStore((state) => state.user.detail);

  const [invite] = useSubmit(() =>
    shareMiniProgram({
      title: `${record.nickname}邀请您为他砍一刀【${record.spuName}】`,
      path: `pages/home/bargainHome?id=${id}${user.inviteCode ? `&inviteCode=${user.inviteCode}` : ''}`,
      thumbImageUrl: record.mainImage,
    }),
  );
  const [cut] = useSubmit(async () => {
    const amount = await api.createBargainDetail({ bargainRecordId: id });
    await confirmed(`您已帮助好友成功砍价，砍价金额￥${amount}`, { showCancel: false });
    onCut();
  });
  const buy = () => toCheckout([{ spuId, skuId, count: count || 1, activityType: ActivityEnum.BARGAIN, activityId }]);
  const more = (
    <GradientButton {...second} text="查看更多砍价商品" onPress={() => NavigationService.navigate('Bargain')} />
  );

  // The checkout would sell at the full price by now.
  if (!running)
    return (
      <>
        <Text style={styles.over}>{record.status ? '已下单，砍价优惠已使用' : '砍价已结束'}</Text>
        {more}
      </>
    );
  if (user.id && user.id === record.userId)
    return (
      <>
        <GradientButton {...first} text="喊好友砍一刀" onPress={invite} />
        <GradientButton {...second} text="立即购买" onPress={buy} />
      </>
    );
  if (!record.hasBargain) return <GradientButton {...first} text="帮好友砍一刀" onPress={cut} />;
  return (
    <>
      <GradientButton
        {...first}
        text="已帮助好友砍价，我也要参与"
        onPress={() => openDeal(ActivityEnum.BARGAIN, record)}
      />
      {more}
    </>
  );
}

const styles = StyleSheet.create({ over: { fontSize: 14, lineHeight: 24, textAlign: 'center', color: palette.info } });
