import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { IconButton } from '@/widgets/buttons/IconButton';
import { SearchEntry } from '@/widgets/forms/SearchEntry';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { shoppingCartIcon } from '@/widgets/icons/shopping-cart';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';

interface Props {
  tabs: { title: string }[];
  index: number;
  onIndexChange: (index: number) => void;
  onShare: () => void;
}

/** Overlays the page once the pictures have been scrolled away. */
export function TopBar({ onShare, ...tabs }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <IconButton icon={caretLeftIcon} size={22} aria-label="返回" onPress={NavigationService.goBack} />
        <View style={styles.search}>
          {/* A new copy: going back from it shows this product. */}
          <SearchEntry placeholder="搜索商品、品牌" onPress={() => NavigationService.push('ProductSearch')} />
        </View>
        <IconButton icon={shareNetworkIcon} size={22} aria-label="分享" onPress={onShare} />
        <IconButton
          icon={shoppingCartIcon}
          size={22}
          aria-label="购物车"
          onPress={() => NavigationService.navigate('Shop')}
        />
      </View>
      <TopTabStrip {...tabs} focusedColor="#FF6C75" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 8,
  },
  search: { width: '56%', flexDirection: 'row' },
});
