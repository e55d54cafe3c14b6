import { Platform, StyleSheet, View } from 'react-native';
import type { UserIdentity } from '@/shell/api/app/user';
import { showModal } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { UserLevelEnum } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { WalletIcon } from './WalletIcon';

const { MEMBER_L4, PARTNER_L4 } = UserLevelEnum;
const { navigate } = NavigationService;

function openAward(identity?: UserIdentity | null) {
  if (identity?.partnerLevel === PARTNER_L4 || identity?.memberLevel === MEMBER_L4) return navigate('Award');
  showModal({
    title: '温馨提示',
    content: '您当前还不是钻石会员或董事，不可以查看晋级奖励哦~ 加油成为钻石会员或董事吧，亿起为梦想燃烧！',
    confirmColor: palette.walletPrimary,
  });
}

export function IncomeMenu({ identity }: { identity?: UserIdentity | null }) {
  const level = useStore(({ user }) => user.detail.level ?? 0);
  const entries = [
    { title: '好物推荐官', icon: 'wallet3', size: 20, open: () => navigate('Team') },
    { title: '直推团队', icon: 'wallect-icon1', open: () => navigate('FriendPage') },
    { title: '晋级分红', icon: 'wallect-icon2', open: () => navigate('Dividend') },
    { title: '晋级奖励', icon: 'wallect-icon3', open: () => openAward(identity) },
    { title: '运营中心', icon: 'wallect-icon7', open: () => navigate('DirectorIncome'), hidden: level <= PARTNER_L4 },
    { title: '老板推荐', icon: 'wallet5', size: 20, open: () => navigate('Boss') },
    { title: '区域收入', icon: 'wallect-icon6', open: () => navigate('AgentBenefit') },
    { title: '冠军奖励', icon: 'wallet6', size: 20, open: () => navigate('ChampionRanking') },
    { title: '我的免单', icon: 'wallect-icon4', open: () => navigate('FreeIncome') },
    { title: '主播收入', icon: 'wallect-icon5', open: () => navigate('HostIncome'), hidden: Platform.OS !== 'android' },
  ].filter(({ hidden }) => !hidden);
  return (
    <Card style={styles.card}>
      {entries.map(({ title, icon, size = 30, open }, index) => (
        <ListRow
          key={title}
          title={title}
          icon={
            <View style={styles.icon}>
              <WalletIcon name={icon} size={size} />
            </View>
          }
          last={index === entries.length - 1}
          onPress={open}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  icon: { width: 30, alignItems: 'center' },
});
