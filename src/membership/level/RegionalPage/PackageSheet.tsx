import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { HomeInfo } from '@/shell/api/app/home';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { LevelPackages } from '@/widgets/goods/LevelPackages';
import { buyLevelPackage, packageOf } from '@/widgets/goods/packagesOnSale';
import { useSubmit } from '@/widgets/hooks';
import { Gradient } from '@/widgets/layout/Gradient';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props {
  info: HomeInfo | undefined;
  visible: boolean;
  close: () => void;
}

/** Keeps the choice while it is closed. */
export function PackageSheet({ info, visible, close }: Props) {
  const [levelActive, setLevelActive] = useState<number>();
  const [doSubmit] = useSubmit(async () => {
    if (await buyLevelPackage(info, levelActive)) close();
  });
  return (
    <BottomSheet visible={visible} close={close}>
      <Text role="heading" style={CommonStyles.modalTitle}>
        选择会员
      </Text>
      <PlainTouchable aria-label="关闭" style={[CommonStyles.center, styles.close]} onPress={close}>
        <Image source={art('close-icon')} style={styles.cross} />
      </PlainTouchable>
      <LevelPackages info={info} chosen={levelActive} onChange={setLevelActive} />
      <PlainTouchable style={styles.bar} onPress={doSubmit}>
        <View style={styles.sum}>
          <Text style={styles.label}>
            合计：<Text style={styles.total}>{packageOf(info, levelActive)?.price ?? 0}</Text>
          </Text>
        </View>
        <Gradient colors={[palette.gradientStart3, palette.gradientEnd3]} style={[CommonStyles.center, styles.pay]}>
          <Text style={styles.payText}>立即支付</Text>
        </Gradient>
      </PlainTouchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 6, right: 6, width: 44, height: 44 },
  cross: { width: 12, height: 12 },
  bar: {
    flexDirection: 'row',
    height: 48,
    marginHorizontal: 14,
    marginVertical: 24,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#2F2B33',
  },
  sum: { flex: 1, paddingLeft: 24, justifyContent: 'center' },
  label: { fontSize: 14, color: colors.inverse },
  total: { fontSize: 20, fontWeight: '600', color: '#FFDB8A' },
  pay: { width: 128 },
  payText: { fontSize: 16, fontWeight: '600', color: colors.inverse },
});
