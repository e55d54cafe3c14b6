import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { DealStyles } from '../../activities/DealStyles';

export function TrialBlock({ spu }: { spu: Spu }) {
  const open = () => NavigationService.navigate('ShopSpuDetail', { spuId: spu.id });
  return (
    <Card tight style={styles.card}>
      <SectionTitle title="团购体验" />
      <View style={styles.row}>
        <PlainTouchable style={[styles.row, styles.product]} onPress={open}>
          <Image source={{ uri: spu.mainImage }} style={[DealStyles.picture, styles.picture]} />
          <View style={DealStyles.texts}>
            <Text style={styles.price}>团购体验价：{spu.minPrice}元</Text>
            <Text style={DealStyles.name} numberOfLines={2}>
              {spu.name}
            </Text>
          </View>
        </PlainTouchable>
        <GradientButton text="预约" style={styles.button} textStyle={styles.buttonText} onPress={open} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 4, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  product: { flex: 1 },
  picture: { width: 80, height: 80 },
  price: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: palette.primaryText },
  button: { width: 75 },
  buttonText: { fontSize: 14 },
});
