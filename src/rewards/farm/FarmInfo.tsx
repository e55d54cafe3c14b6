import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { FarmTypeEnum } from '@/widgets/enums/farm';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ListRow } from '@/widgets/lists/ListRow';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { avatarOf } from './pictures';

const kg = (amount: number | null | undefined) => (amount == null ? '' : `${amount}kg`);
const openLedger = (type: number) => NavigationService.navigate('Detail', { type });

/** The player's figures in both games. */
export function FarmInfo() {
  const { nickname, avatar } = useStore(({ user }) => user.detail);
  const { value, failed, reload } = useLoad(() => api.getCowDetail(), []);
  useRefreshFlag(reload);
  const { cowLevel, historyMilk, treeLevel, growth, grass, water, fertilizer } = value?.farmUser ?? {};
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={FarmInfoStyles.page}>
        {failed && <RetryLine onPress={reload} />}
        <Card style={[CommonStyles.between, FarmInfoStyles.player]}>
          <Text style={FarmInfoStyles.nickname} numberOfLines={1}>
            {nickname}
          </Text>
          <Image source={avatarOf(avatar)} style={FarmInfoStyles.avatar} />
        </Card>
        <Card style={FarmInfoStyles.rows}>
          <ListRow arrow={false} title={`牧场等级 L${cowLevel ?? ''}`} extra={`累计牛奶值${kg(historyMilk)}`} />
          <ListRow last arrow={false} title={`果园等级 L${treeLevel ?? ''}`} extra={`累计成长值${kg(growth)}`} />
        </Card>
        <Card style={FarmInfoStyles.rows}>
          <ListRow arrow={false} title="草料 " extra={kg(grass)} />
          <ListRow arrow={false} title="水能量 " extra={kg(water)} />
          <ListRow last arrow={false} title="饲料 " extra={kg(fertilizer)} />
        </Card>
        <Card style={FarmInfoStyles.rows}>
          <ListRow title="我的兑换商品和订单 " onPress={() => NavigationService.navigate('ChangeList')} />
          <ListRow title="草料明细 " onPress={() => openLedger(FarmTypeEnum.COW)} />
          <ListRow last title="水能量明细 " onPress={() => openLedger(FarmTypeEnum.TREE)} />
        </Card>
      </ScrollView>
      <FooterBar>
        <GradientButton text="返回" style={FarmInfoStyles.back} onPress={NavigationService.goBack} />
      </FooterBar>
    </View>
  );
}

const FarmInfoStyles = StyleSheet.create({
  page: { paddingBottom: 12 },
  player: { height: 100, gap: 16 },
  nickname: { flex: 1, fontSize: 20, fontWeight: '600' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
  rows: { padding: 0 },
  back: { flex: 1 },
});
