import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { art, config } from '@/shell/config';
import { desensitization } from '@/shell/format';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { UserLevelList } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ListRow } from '@/widgets/lists/ListRow';
import { RetryLine } from '@/widgets/loading/Retry';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { signOut } from '../signOut';
import { OwnAvatar } from './OwnAvatar';

const { navigate } = NavigationService;

interface Row {
  title: string;
  extra?: string;
  /** Number of its picture. */
  icon?: number;
  onPress?: () => void;
}

const sections = (nickname: string | undefined, phone: string): { title?: string; rows: Row[] }[] => [
  {
    rows: [
      { title: '昵称', extra: nickname, icon: 1, onPress: () => navigate('Nickname') },
      { title: '手机号', extra: phone, icon: 2, onPress: () => navigate('Phone') },
      { title: '修改密码', icon: 3, onPress: () => navigate('ForgetPassword') },
    ],
  },
  {
    title: '个人设置',
    rows: [
      { title: '我的足迹', icon: 4, onPress: () => navigate('Track') },
      { title: '我的收货地址', extra: '管理我的地址', icon: 5, onPress: () => navigate('AddressList') },
      { title: '我的名片', icon: 6, onPress: () => navigate('Card') },
      { title: '开票账号管理', icon: 7, onPress: () => navigate('InvoiceAccountList') },
      { title: '账户安全', icon: 8, onPress: () => navigate('Security') },
    ],
  },
  {
    title: '系统设置',
    rows: [
      { title: '帮助', icon: 9, onPress: () => navigate('Help') },
      { title: '注销', icon: 10, onPress: () => navigate('CloseUser') },
    ],
  },
  {
    title: '其他',
    rows: [
      { title: '我的收藏', onPress: () => navigate('Collection') },
      { title: '我的身份码', extra: '我的身份码', onPress: () => navigate('IdCode') },
      { title: '实名认证', onPress: () => navigate('IdCard') },
      { title: '佣金明细', onPress: () => navigate('Commission') },
      { title: '佣金转兑换余额', onPress: () => navigate('CommissionToPoint') },
      { title: '冠军排行榜', onPress: () => navigate('ChampionRanking') },
      { title: '视频列表', onPress: () => navigate('VideoList') },
      { title: '我收藏的商家', onPress: () => navigate('ShopCollectList') },
      { title: '我的预约', onPress: () => navigate('Appointment') },
      { title: '我的优惠劵', onPress: () => navigate('Coupon') },
      { title: '切换商店', onPress: () => navigate('ShopSetting') },
      { title: '用户服务协议', onPress: () => navigate('Article', { id: config.serviceAgreement }) },
      { title: '用户隐私协议', onPress: () => navigate('Article', { id: config.privacyAgreement }) },
      { title: '当前版本', extra: config.version },
    ],
  },
];

/** The settings. The top shows the user as they were when the screen opened; the rows below follow the store. */
export function Config({ navigation }: ScreenProps<'Config'>) {
  const { value: user, failed, reload } = useLoad(api.getUserDetail, []);
  const nickname = useStore((state) => state.user.detail.nickname);
  const [leave] = useSubmit(() => signOut(navigation));
  return (
    <ScrollView style={styles.page}>
      <View style={styles.user}>
        <View style={styles.texts}>
          <Text style={styles.nickname} numberOfLines={1}>
            {user?.nickname}
          </Text>
          <Text style={styles.level}>{user && UserLevelList[user.level ?? 0]}</Text>
        </View>
        <OwnAvatar size={70} />
      </View>
      {failed && <RetryLine onPress={reload} />}
      <View style={styles.panel}>
        {sections(nickname, desensitization(user?.username ?? '', 4, -3)).map(({ title, rows }, index) => (
          <Fragment key={index}>
            {title && (
              <View style={styles.section}>
                <SectionTitle title={title} />
              </View>
            )}
            {rows.map(({ icon, ...row }, place) => (
              <ListRow
                key={row.title}
                {...row}
                icon={icon && <Image source={art(`setting-icon${icon}`)} style={styles.icon} />}
                last={place === rows.length - 1}
              />
            ))}
          </Fragment>
        ))}
        <GradientButton {...ControlStyles.gradientStyle} text="退出登录" style={styles.leave} onPress={leave} />
      </View>
      <SafeEnd />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  user: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingVertical: 16 },
  texts: { flex: 1, gap: 8 },
  nickname: { fontSize: 20, lineHeight: 28, fontWeight: '600' },
  level: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  panel: {
    marginTop: 8,
    paddingTop: 8,
    paddingBottom: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.surface,
  },
  section: { marginTop: 16, paddingHorizontal: 16 },
  icon: { width: 22, height: 22 },
  leave: { height: 48, marginTop: 24, marginHorizontal: 16, borderRadius: 24 },
});
