import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { api } from '@/shell/api';
import { config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch } from '@/shell/store';
import { PayLoginTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { EntryCard, type Entry } from '@/widgets/layout/EntryCard';
import { contactPlatform } from '@/widgets/navigation/contact';

const { navigate } = NavigationService;

const draw: Entry[] =
  Platform.OS === 'ios'
    ? []
    : [{ label: '幸运抽奖', icon: 'mine_order_choujiang.png', onPress: () => navigate('NineLottery') }];

const common: Entry[] = [
  { label: '收藏夹', icon: 'mine_order_collect.png', onPress: () => navigate('Collection') },
  { label: '我的发票', icon: 'mine_order_fapiao.png', onPress: () => navigate('MyInvoice') },
  { label: '我的代付', icon: 'mine_order_daifu.png', onPress: () => navigate('AnotherPayList') },
  ...draw,
  { label: '推广工具', icon: 'mine_order_tuiguang.png', onPress: () => navigate('NavPlus', { type: 'invite' }) },
  { label: '邀请关注', icon: 'invite-icon.png', onPress: () => navigate('InviteAttention') },
  { label: '会场', icon: 'haibao%402x.png', onPress: () => navigate('NavPlus', { type: 'venue' }) },
  { label: '运营后台', icon: 'jisheng_fuzhuxi%402x.png', onPress: () => navigate('AdminHome') },
];

export function MenuCards() {
  const navigation = useNavigation();
  // The merchant centre requires a second sign-in.
  const [enterShop] = useSubmit(async () => {
    const signedIn = await api.isPayLogin({ type: PayLoginTypeEnum.SHOP });
    if (!navigation.isFocused()) return;
    if (signedIn) return navigate('BusinessAdmin');
    dispatch(AppActions.updateNextPath('BusinessAdmin'));
    navigate('BusinessLogin', { loginType: PayLoginTypeEnum.SHOP });
  });
  const [contactService] = useSubmit(contactPlatform);
  return (
    <>
      <EntryCard title="常用功能" entries={common} />
      <EntryCard
        title="合作体系"
        entries={[
          {
            label: '我要合作',
            icon: 'mine_order_hezuo.png',
            onPress: () => navigate('NavPlus', { type: 'cooperation' }),
          },
          { label: '门店系统', icon: 'mine_order_shangjia.png', onPress: enterShop },
          { label: '商家系统', icon: 'mine_order_changjia.png', onPress: enterShop },
          { label: '选品报名', icon: 'hire.png', onPress: () => navigate('SelectProductApply') },
          {
            label: '公司简介',
            icon: 'mine-company-info.png',
            width: 25,
            height: 20,
            onPress: () => navigate('CustomPage', { id: config.aboutKivo }),
          },
        ]}
      />
      <EntryCard
        title="更多服务"
        entries={[
          {
            label: '关于阿禾',
            icon: 'mine_order_kivo.png',
            width: 42,
            height: 15,
            onPress: () => navigate('AboutKivo'),
          },
          { label: '我的设置', icon: 'mine_order_shezhi.png', onPress: () => navigate('Config') },
          {
            label: '隐私协议',
            icon: 'mine_order_yingsi.png',
            onPress: () => navigate('Article', { id: config.privacyAgreement }),
          },
          { label: '官方客服', icon: 'mine_service_icon%402x.png', onPress: contactService },
        ]}
      />
    </>
  );
}
