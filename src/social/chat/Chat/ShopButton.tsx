import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { NewShopTypeEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';

export function ShopButton({ id }: { id: Id }) {
  const [open] = useSubmit(async () => {
    const shop = await api.getShop({ id });
    if (NavigationService.current() !== 'Chat') return;
    NavigationService.navigate(shop?.type === NewShopTypeEnum.BUSINESS ? 'ShopDetail' : 'Store', { id });
  });
  return (
    <PlainTouchable style={styles.touch} onPress={() => open()}>
      <Text style={styles.pill}>店铺</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { height: 40, paddingHorizontal: 12, justifyContent: 'center' },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 13,
    overflow: 'hidden',
    lineHeight: 26,
    color: colors.inverse,
    backgroundColor: palette.primaryChat,
  },
});
