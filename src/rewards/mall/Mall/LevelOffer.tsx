import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { HomeInfo } from '@/shell/api/app/home';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { Regional } from '@/widgets/enums';
import { LevelPackages } from '@/widgets/goods/LevelPackages';
import { buyLevelPackage } from '@/widgets/goods/packagesOnSale';
import { useSubmit } from '@/widgets/hooks';

export function LevelOffer({ info }: { info: HomeInfo | undefined }) {
  const [level, setLevel] = useState<number>(Regional.VIP);
  const [buy] = useSubmit(() => buyLevelPackage(info, level));
  if (![info?.memberSpu, info?.partnerSpu, info?.shareholderSpu].some((spu) => spu?.id)) return null;
  return (
    <>
      <LevelPackages info={info} chosen={level} onChange={setLevel} />
      <GradientButton
        text="立即支付"
        gradientStart={palette.gradientStart3}
        gradientEnd={palette.gradientEnd3}
        style={styles.button}
        onPress={() => buy()}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 14 } });
