import { View } from 'react-native';
import type { FreeOrderRewardRecord } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RewardTypeList } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { RewardIncomeStyles as styles } from './RewardIncomeStyles';
import { rewardLabel, type RewardWords } from './rewardState';

interface Props {
  record: FreeOrderRewardRecord;
  words: RewardWords;
  withShop: boolean;
}

export function RewardCard({ record, words, withShop }: Props) {
  const { shopId, shopName, spuName, rewardType, amount, freeTime, currentQueue } = record;
  const label = rewardLabel(record, words);
  return (
    <Card style={styles.body}>
      {withShop && !!shopId && (
        <PlainTouchable style={styles.infoTitleBox} onPress={() => NavigationService.navigate('Store', { id: shopId })}>
          <Text style={styles.infoTitle} numberOfLines={1}>
            {shopName}
          </Text>
          <Icon icon={caretRightIcon} size={14} color={styles.info} />
        </PlainTouchable>
      )}
      <View style={styles.bodyInfo}>
        <Text style={styles.name} numberOfLines={1}>
          {spuName || RewardTypeList[rewardType]}
        </Text>
        <Text style={[styles.status, label === words.waiting && styles.waiting]}>[{label}]</Text>
        <Text style={styles.infoValue}>¥{priceFormat(amount)}</Text>
      </View>
      <View style={styles.labelBox}>
        <Text style={styles.date}>{freeTime}</Text>
        {!!currentQueue && <Text style={styles.currentQueue}>当前排位{currentQueue}</Text>}
      </View>
    </Card>
  );
}
