import { View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BargainRecordDetail } from '@/shell/api/app/marketing';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { specLabel } from '@/widgets/data';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { DealStyles as styles } from './DealStyles';

/** The bargains that the user has started. */
export function BargainList() {
  const { list } = usePagedList(api.getBargainRecordPage);
  return (
    <View style={CommonStyles.page}>
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <Row record={item} />} />
    </View>
  );
}

function Row({ record }: { record: BargainRecordDetail }) {
  return (
    <Card tight style={styles.row} onPress={() => NavigationService.navigate('BargainHome', { id: record.id })}>
      <Image source={{ uri: record.mainImage }} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {record.spuName}
        </Text>
        <Text style={styles.light} numberOfLines={1}>
          {specLabel(record.specValues)}
        </Text>
        <Text style={styles.prices}>
          已砍￥{record.bargainAmount} | 最多可砍￥{record.maxBargainAmount}
        </Text>
        <View style={styles.bottom}>
          <PriceLabel price={record.skuPrice} />
          <Text style={styles.light}>x{record.count}</Text>
        </View>
        <Text style={styles.light}>{record.createdAt}</Text>
      </View>
    </Card>
  );
}
