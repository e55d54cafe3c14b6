import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { shareMiniProgram } from '@/platform/wechat';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { store } from '@/shell/store';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { BannerSceneEnum } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Retry } from '@/widgets/loading/Retry';
import { Carousel } from '@/widgets/media/Carousel';
import { Board } from './Board';
import { PrizePopup } from './PrizePopup';
import { useLottery } from './useLottery';

/** Apple requires these rules. */
const rules = [
  '幸运抽奖活动规则',
  '1、点击抽奖会消耗一定数量积分，具体由抽奖活动中定义。',
  '2、抽奖由各项奖品共同组成，每项奖品会有一定概率抽中，当所有奖品被抽完时，活动终止。',
  '3、Apple不以任何方式参与此抽奖活动。',
];

function shareLottery() {
  const { inviteCode } = store.getState().user.detail;
  const path = `pages/packageOne/nineLottery${inviteCode ? `?inviteCode=${inviteCode}` : ''}`;
  return shareMiniProgram({ title: '积分抽奖', path });
}

export function NineLottery() {
  const { board, popup, failed, reload } = useLottery();
  const [share] = useSubmit(shareLottery);
  return (
    <ScrollView style={styles.page}>
      <LotteryBanners />
      {failed ? <Retry style={styles.retry} onPress={reload} /> : <Board {...board} />}
      <View style={styles.buttons}>
        <PillButton
          text="分享好友"
          size="large"
          color={palette.primaryText}
          style={styles.button}
          onPress={() => share()}
        />
        <PillButton
          filled
          text="中奖记录"
          size="large"
          style={styles.button}
          onPress={() => NavigationService.navigate('LotteryList')}
        />
      </View>
      {Platform.OS === 'ios' && <Text style={styles.rules}>{rules.join('\n')}</Text>}
      <PrizePopup {...popup} />
    </ScrollView>
  );
}

function LotteryBanners() {
  const height = Math.round(useWindowDimensions().width / 2.3);
  const { value, loading } = useLoad(() => api.getBanner({ scene: BannerSceneEnum.LOTTERY }), []);
  // Reserves the banners' height, so that the board doesn't move when they arrive.
  if (!value?.length) return loading && <View style={{ height }} />;
  const pages = value.map(({ id, image }) => <Image key={id} source={{ uri: image }} style={{ height }} />);
  return <Carousel loop autoplay={5000} start={2} height={height} pages={pages} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#FFF5F2' },
  retry: { paddingBottom: 160 },
  buttons: { flexDirection: 'row', gap: 12, padding: 18 },
  button: { flex: 1 },
  rules: { marginHorizontal: 50, marginBottom: 32, lineHeight: 20, color: colors.textSecondary },
});
