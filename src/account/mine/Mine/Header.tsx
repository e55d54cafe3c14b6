import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import defaultAvatar from '@/asset/img/app/default-avatar.jpeg';
import type { MineStatistics } from '@/shell/api/app/user';
import { picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { AllIdentityTypeMap, UserLevelList } from '@/widgets/enums';
import { Gradient } from '@/widgets/Gradient';
import { Icon } from '@/widgets/icon/Icon';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { OwnAvatar } from '../OwnAvatar';
import { Badge } from './Badge';
import { IdentitySheet } from './IdentitySheet';

const { navigate } = NavigationService;

export function Header({ statistics }: { statistics: MineStatistics }) {
  const { top } = useSafeAreaInsets();
  const signedIn = useStore((state) => !!state.user.detail.id);
  return (
    <Gradient down colors={['#FFD9D3', palette.bgColor]} style={{ paddingTop: top }}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          我的
        </Text>
        {signedIn && <Shortcuts unread={statistics.unreadNum ?? 0} />}
      </View>
      {signedIn ? <User statistics={statistics} /> : <Visitor />}
    </Gradient>
  );
}

function Shortcuts({ unread }: { unread: number }) {
  const shortcut = (label: string, icon: string, to: 'SignIn' | 'History' | 'Config', count = 0) => (
    <PlainTouchable style={styles.shortcut} aria-label={label} onPress={() => navigate(to)}>
      <View>
        <Image source={{ uri: picture(`resource/kivo/${icon}`) }} style={styles.shortcutIcon} />
        <Badge count={count >= 100 ? '99+' : count} size={18} />
      </View>
    </PlainTouchable>
  );
  return (
    <View style={styles.shortcuts}>
      {shortcut('签到', 'qiandao%402x.png', 'SignIn')}
      {shortcut('消息', 'xiaoxi%402x.png', 'History', unread)}
      {shortcut('设置', 'mine_order_shezhi.png', 'Config')}
    </View>
  );
}

function Visitor() {
  return (
    <PlainTouchable style={styles.visitor} onPress={() => navigate('Login')}>
      <Image source={defaultAvatar} style={styles.visitorAvatar} />
      <Text style={styles.signIn}>登录 / 注册</Text>
    </PlainTouchable>
  );
}

function User({ statistics }: { statistics: MineStatistics }) {
  const { detail, isShop, isClerk } = useStore((state) => state.user);
  const [choosing, setChoosing] = useState(false);
  const { superior, mineStatisticsVO } = statistics;
  const identity = detail.currentIdentity ?? null;
  const role = identity === null ? UserLevelList[detail.level ?? 0] : AllIdentityTypeMap[identity];
  return (
    <View style={styles.user}>
      <View style={styles.who}>
        <OwnAvatar size={60} />
        <View style={styles.names}>
          <View style={styles.row}>
            <PlainTouchable style={styles.touch} onPress={() => navigate('Nickname')}>
              <Text style={styles.nickname} numberOfLines={1}>
                {detail.nickname}
              </Text>
            </PlainTouchable>
            <View style={styles.superior}>
              {superior && (
                <PlainTouchable style={styles.touch} onPress={() => navigate('Card', { userId: superior.id })}>
                  <Text style={styles.quiet} numberOfLines={1}>
                    推荐人：{superior.nickname}
                  </Text>
                </PlainTouchable>
              )}
            </View>
            <PlainTouchable style={[styles.touch, styles.home]} onPress={() => navigate('HomePage')}>
              <Text style={styles.quiet}>个人主页</Text>
              <Icon name="caret-right" size={12} color={palette.info} />
            </PlainTouchable>
          </View>
          <View style={[styles.row, styles.roles]}>
            {identity !== null && <Text style={[styles.quiet, styles.whole]}>当前身份： </Text>}
            <Text style={[styles.chip, styles.level]}>{role}</Text>
            {isShop && <Text style={styles.chip}>店主</Text>}
            {isClerk && <Text style={styles.chip}>店员</Text>}
            <PlainTouchable style={styles.touch} onPress={() => setChoosing(true)}>
              <Text style={styles.switch}>切换身份</Text>
            </PlainTouchable>
          </View>
        </View>
      </View>
      <View style={[styles.row, styles.counters]}>
        <PlainTouchable style={styles.touch} onPress={() => navigate('Collection')}>
          <Text>收藏：{mineStatisticsVO?.collection ?? 0}</Text>
        </PlainTouchable>
        <PlainTouchable style={styles.touch} onPress={() => navigate('Track')}>
          <Text>足迹：{mineStatisticsVO?.tracks ?? 0}</Text>
        </PlainTouchable>
        <PlainTouchable style={styles.touch} onPress={() => navigate('ShopCollectList')}>
          <Text style={styles.chip}>关注店铺</Text>
        </PlainTouchable>
        <PlainTouchable style={[styles.touch, styles.invite]} onPress={() => navigate('Invite')}>
          <View style={styles.code}>
            <Image source={{ uri: picture('resource/kivo/qrcode-icon.png') }} style={styles.codeIcon} />
            <Text style={styles.codeText}>直推码</Text>
          </View>
        </PlainTouchable>
      </View>
      <IdentitySheet visible={choosing} close={() => setChoosing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { height: 48, justifyContent: 'center' },
  title: { textAlign: 'center', fontSize: 18, fontWeight: '600' },
  shortcuts: { position: 'absolute', right: 8, flexDirection: 'row' },
  shortcut: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  shortcutIcon: { width: 24, height: 24 },
  visitor: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  visitorAvatar: { width: 60, height: 60, borderRadius: 30 },
  signIn: { fontSize: 18, fontWeight: '600' },

  user: { paddingHorizontal: 16, paddingTop: 8 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  touch: { height: 40, justifyContent: 'center' },
  nickname: { maxWidth: 90, fontSize: 16, fontWeight: '600' },
  superior: { flex: 1 },
  quiet: { color: palette.info },
  home: { flexDirection: 'row', alignItems: 'center' },
  roles: { gap: 4 },
  // Browsers would else break a text to make it fit.
  whole: { flexShrink: 0 },
  chip: {
    flexShrink: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 10,
    color: palette.primaryText,
    backgroundColor: '#fff',
  },
  level: { color: '#fff', backgroundColor: palette.primary },
  switch: { marginLeft: 4, color: palette.primaryText },
  counters: { gap: 16 },
  invite: { marginLeft: 'auto' },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#fff',
  },
  codeIcon: { width: 14, height: 14 },
  codeText: { color: palette.primaryText },
});
