import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import type { LotteryPrize } from '@/shell/api/app/lottery';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PrizeTypeEnum } from '@/widgets/enums';
import { CenterModal } from '@/widgets/popups/CenterModal';

const CREDITED = '余额已经到账，请注意查收';
const remarks: Record<number, string> = {
  [PrizeTypeEnum.PRIZE]: '请点击中奖记录选择收货地址',
  [PrizeTypeEnum.COIN]: CREDITED,
  [PrizeTypeEnum.LUCKY]: CREDITED,
};

export function PrizePopup({ prize, close }: { prize: LotteryPrize | null; close: () => void }) {
  const remark = prize && remarks[prize.prizeType];
  return (
    <CenterModal visible={!!prize} close={close} style={styles.panel}>
      <Image source={{ uri: prize?.prizeImage }} style={styles.picture} />
      <Text style={styles.title}>恭喜您抽中</Text>
      <Text style={[styles.title, styles.name]}>{prize?.prizeName}</Text>
      {!!remark && <Text style={styles.remark}>备注:{remark}</Text>}
      <PillButton filled text=" 确定" size="large" color={palette.text} style={styles.button} onPress={close} />
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  panel: { width: 228, maxHeight: '90%', alignItems: 'center', gap: 6, padding: 16, paddingTop: 24, borderRadius: 20 },
  picture: { width: 150, height: 155, marginBottom: 8, borderRadius: 10 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  name: { color: palette.primaryText },
  remark: { textAlign: 'center', color: palette.textLight },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
