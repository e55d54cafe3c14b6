import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductDetailReply, SpuFeature } from '@/shell/api/app/product';
import type { Id } from '@/shell/api/endpoint';
import { showModal } from '@/shell/dialogs';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { parseJson, soldCount } from '@/widgets/data';
import { ActivityEnum, ServicesList } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { freightLabel } from './rules';

interface Props {
  detail: ProductDetailReply;
  /** Where the buyer lives. */
  province?: Id;
  onChoose: () => void;
}

/** What belongs to the purchase: variants, delivery, guarantees. */
export function ServicePanel({ detail, province, onChoose }: Props) {
  const { spu, activity, freight } = detail;
  const delivery = freightLabel(freight, province);
  const services = (parseJson<SpuFeature>(spu.feature, {}).services ?? []).flatMap(
    (index) => ServicesList[index] ?? [],
  );
  return (
    <Card tight spacing={8}>
      {activity?.activityType === ActivityEnum.BARGAIN && (
        <Row name="砍价" text="查看我发起的所有砍价" onPress={() => NavigationService.navigate('BargainList')} />
      )}
      <Row name="选择" text="请选择规格" onPress={onChoose} />
      {!!delivery && (
        <Row name="发货" text={delivery}>
          <Text style={styles.sales}>销量: {humanizedNum(soldCount(spu))}</Text>
        </Row>
      )}
      {services.length > 0 && (
        <Row
          name="保障"
          text={services.join(' ')}
          onPress={() => showModal({ title: '保障', content: services.join(','), showCancel: false })}
        />
      )}
    </Card>
  );
}

function Row({
  name,
  text,
  onPress,
  children,
}: {
  name: string;
  text: string;
  onPress?: () => void;
  children?: ReactNode;
}) {
  const content = (
    <>
      <Text style={styles.name}>{name}</Text>
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
      {children}
      {onPress && <Icon icon={caretRightIcon} size={14} color={palette.textLighter} />}
    </>
  );
  return onPress ? (
    <PlainTouchable style={styles.row} onPress={onPress}>
      {content}
    </PlainTouchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 44 },
  name: { fontSize: 14, color: palette.textLight },
  text: { flex: 1, fontSize: 14 },
  sales: { fontSize: 12, color: palette.textLight },
});
