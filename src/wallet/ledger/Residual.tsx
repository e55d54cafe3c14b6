import { View } from 'react-native';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { PillButton } from '@/widgets/buttons/PillButton';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AmountCard } from '../parts/AmountCard';

/** The exchange balance, with the ways to its ledger and to the mall that sells against it. */
export function Residual() {
  const cardPoint = useStore(({ user }) => user.detail.cardPoint);
  return (
    <View style={CommonStyles.page}>
      <AmountCard
        caption="¥兑换余额"
        amount={priceFormat(cardPoint)}
        button={{ text: '兑换商城', hint: '兑换商城任选', onPress: () => NavigationService.navigate('Mall') }}
      >
        <PillButton text="余额明细" size="small" onPress={() => NavigationService.navigate('Balance')} />
      </AmountCard>
    </View>
  );
}
