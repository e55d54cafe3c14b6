import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { handHeartFillIcon } from '@/widgets/icons/hand-heart-fill';
import { Icon } from '@/widgets/icons/Icon';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props {
  visible: boolean;
  close: () => void;
  onPaid: () => void;
  onAsk: () => void;
}

export function FriendPaySheet({ visible, close, onPaid, onAsk }: Props) {
  return (
    <CenterModal visible={visible} close={close} style={styles.box}>
      <Text style={styles.title}>待付款订单创建成功</Text>
      <Text style={styles.text}>请邀请好友代付</Text>
      <View style={styles.picture}>
        <Icon icon={handHeartFillIcon} size={72} color={palette.primary} />
      </View>
      <View style={styles.buttons}>
        <PlainTouchable style={[CommonStyles.btpButton, styles.paid]} onPress={onPaid}>
          <Text style={styles.paidText}>已完成支付</Text>
        </PlainTouchable>
        <GradientButton text="邀请好友代付" style={styles.ask} textStyle={styles.askText} onPress={onAsk} />
      </View>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 24, paddingHorizontal: 16, alignItems: 'center' },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, color: palette.textLight },
  picture: {
    width: 120,
    height: 120,
    marginVertical: 24,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFECEE',
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 12 },
  paid: { flex: 1, paddingHorizontal: 0 },
  paidText: { fontSize: 14, color: palette.primary },
  ask: { flex: 1 },
  askText: { fontSize: 14 },
});
