import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/shell/navigation/service';
import { Icon, type IconName } from '@/widgets/icon/Icon';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { SearchEntry } from '@/widgets/SearchEntry';
import { TopTabStrip } from '@/widgets/TopTabStrip';

interface Props {
  tabs: { title: string }[];
  index: number;
  onIndexChange: (index: number) => void;
  onShare: () => void;
}

/** Lies over the page once the pictures have been scrolled away. */
export function TopBar({ onShare, ...tabs }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <Button icon="caret-left" label="返回" onPress={() => NavigationService.goBack()} />
        <View style={styles.search}>
          {/* A new copy: who turns back from it finds this product. */}
          <SearchEntry placeholder="搜索商品、品牌" onPress={() => NavigationService.push('ProductSearch')} />
        </View>
        <Button icon="share-network" label="分享" onPress={onShare} />
        <Button icon="shopping-cart" label="购物车" onPress={() => NavigationService.navigate('Shop')} />
      </View>
      <TopTabStrip {...tabs} focusedColor="#FF6C75" />
    </View>
  );
}

const Button = ({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) => (
  <PlainTouchable style={styles.button} aria-label={label} onPress={onPress}>
    <Icon name={icon} size={22} />
  </PlainTouchable>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 8,
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  search: { width: '56%', flexDirection: 'row' },
});
