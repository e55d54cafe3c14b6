import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import type { MineStatistics } from '@/shell/api/app/user';
import { picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Badge } from '@/widgets/indicators/Badge';
import { Gradient } from '@/widgets/layout/Gradient';
import { Avatar } from '@/widgets/media/Avatar';
import { User } from './User';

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
      <Avatar size={60} orDefault bare />
      <Text style={styles.signIn}>登录 / 注册</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  titleRow: { height: 48, justifyContent: 'center' },
  title: { textAlign: 'center', fontSize: 18, fontWeight: '600' },
  shortcuts: { position: 'absolute', right: 8, flexDirection: 'row' },
  shortcut: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  shortcutIcon: { width: 24, height: 24 },
  visitor: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  signIn: { fontSize: 18, fontWeight: '600' },
});
