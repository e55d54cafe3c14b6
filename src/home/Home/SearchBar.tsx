import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

export function SearchBar() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 8 }]}>
      <PlainTouchable style={styles.scan} aria-label="扫一扫" onPress={() => NavigationService.navigate('Camera')}>
        <Image source={art('homeSearch1')} style={styles.scanIcon} />
      </PlainTouchable>
      <PlainTouchable role="link" style={styles.field} onPress={() => NavigationService.navigate('ProductSearch')}>
        <Image source={art('home_search_icon')} style={styles.icon} />
        <Text style={styles.text}>搜索商品、品牌</Text>
      </PlainTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  scan: { width: 40, height: 40, justifyContent: 'center' },
  scanIcon: { width: 22, height: 22 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '#F7F7F7',
  },
  icon: { width: 15, height: 15 },
  text: { fontSize: 14, color: colors.textSecondary },
});
