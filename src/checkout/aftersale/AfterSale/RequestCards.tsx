import { StyleSheet, View } from 'react-native';
import { DecimalMath } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { addressLabel } from '@/widgets/data';
import { AfterSaleTypeEnum } from '@/widgets/enums';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { InputRow } from '@/widgets/forms/InputRow';
import { Stepper } from '@/widgets/forms/Stepper';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { AfterSalePictures } from '@/widgets/orders/AfterSalePictures';
import type { Bought } from '../../parts/handedLine';
import { LineBrief } from '../../parts/LineBrief';
import { isRefund, mostOf, wordFor, type RequestForm } from '../request';
import { Choices } from './Choices';

interface Props extends Bought {
  form: RequestForm;
  /** Absent where the request is only shown. */
  edit?: (change: Partial<RequestForm>) => void;
}

export function RequestCards({ form, line, address, edit }: Props) {
  const { type, count, amount, remark, pictures } = form;
  const receiver = [addressLabel(address.mergerName, address.address, 2), address.name, address.phone];
  // A buyer who returns only some of the pieces is not offered the freight, but may still ask for it.
  const recount = (next: number) => edit?.({ count: next, amount: String(DecimalMath.mul(line.price, next)) });
  return (
    <>
      <Card style={styles.goods}>
        <LineBrief line={line} size={90} />
      </Card>
      {isRefund(type) && (
        <Card style={styles.rows}>
          <InputRow
            last
            label="退款金额"
            placeholder="输入"
            type="digit"
            editable={!!edit}
            style={styles.amount}
            value={amount}
            onChange={(text) => edit?.({ amount: text })}
          />
          <Text style={[styles.note, styles.most]}>
            最多￥{mostOf(line, count)}(包含运费￥{line.totalFreight ?? 0})
          </Text>
        </Card>
      )}
      <Card style={styles.rows}>
        <Choices form={form} edit={edit} />
        {edit ? (
          <InputRow
            last
            multiline
            label={`${wordFor(type)}说明`}
            placeholder="选填"
            value={remark}
            onChange={(text) => edit({ remark: text })}
          />
        ) : (
          <View style={styles.remarkRow}>
            <Text style={styles.title}>{wordFor(type)}说明</Text>
            <Text style={styles.remark}>{remark}</Text>
          </View>
        )}
      </Card>
      <Card style={styles.rows}>
        <ListRow
          last
          arrow={false}
          title="售后数量"
          extra={edit ? <Stepper value={count} max={line.count} onChange={recount} /> : count}
        />
      </Card>
      {type === AfterSaleTypeEnum.EXCHANGE && (
        <Card style={styles.block}>
          <Text style={styles.title}>收货地址</Text>
          <Text style={styles.address}>{receiver.join(' ')}</Text>
          <Text style={styles.note}>如果需要更换收货地址，请与客服沟通</Text>
        </Card>
      )}
      <Card style={styles.block}>
        <Text style={styles.title}>
          上传凭证:<Text style={styles.note}>(补充描述,有助于商家更好解决售后问题)</Text>
        </Text>
        {edit ? (
          <ImageUploader
            max={3}
            imageList={pictures}
            onImageUpload={(urls) => edit({ pictures: [...pictures, ...urls] })}
            onDeleteImage={(index) => edit({ pictures: pictures.filter((_, other) => other !== index) })}
          />
        ) : (
          pictures.length > 0 && <AfterSalePictures urls={pictures} size={90} />
        )}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  goods: { padding: 12 },
  rows: { padding: 0 },
  block: { gap: 12 },
  title: { fontSize: 16, lineHeight: 22 },
  note: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  amount: { fontSize: 20, fontWeight: 'bold', textAlign: 'right', color: palette.primaryText },
  most: { marginTop: -4, paddingHorizontal: 16, paddingBottom: 12, textAlign: 'right' },
  remarkRow: { flexDirection: 'row', gap: 12, padding: 16 },
  remark: { flex: 1, fontSize: 14, lineHeight: 22, textAlign: 'right', color: palette.info },
  address: { fontSize: 14, lineHeight: 20 },
});
