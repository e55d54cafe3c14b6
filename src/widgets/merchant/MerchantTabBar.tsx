import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { PlainTouchable } from '../buttons/PlainTouchable';

/** Their captions are part of the pictures. */
const buttons = [
  { label: '首页', route: 'BusinessAdmin', plain: 'index', lit: 'index1' },
  { label: '消息', route: 'History', plain: 'message', lit: 'mes1' },
  { label: '我的', route: 'MyShop', plain: 'mine', lit: 'mine1' },
] as const;

/** The room that a page leaves at the end of its content, since the bar overlays it. */
export const TAB_BAR_ROOM = 100;

/** The foot of the merchant's home (`active` 0) and own page (2). No navigator: its buttons move through the stack. */
export function MerchantTabBar({ active }: { active: number }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="tablist" style={styles.bar}>
      {buttons.map(({ label, route, plain, lit }, index) => (
        <PlainTouchable
          key={route}
          role="tab"
          aria-label={label}
          aria-selected={index === active}
          style={[styles.button, { paddingBottom: Math.max(20, bottom) }]}
          onPress={() => NavigationService.navigate(route)}
        >
          <Image source={art(index === active ? lit : plain)} style={styles.icon} />
        </PlainTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: palette.border,
    backgroundColor: colors.surface,
  },
  button: { flex: 1, alignItems: 'center', paddingTop: 10 },
  icon: { width: 31, height: 43 },
});
