import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RemarkFlagList } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { flagFillIcon } from '@/widgets/icons/flag-fill';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { leaveSaved } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

type Props = ScreenProps<'OrderRemark'>;

const LONGEST = 500;
const flagColors = ['#F53F3F', '#FF9F2E', '#07C160', '#2F7CF6', '#9B51E0'];

interface Typed {
  remark?: string;
  flag?: number;
}
const withTyped = (stored: Pick<Props['route']['params'], 'remark' | 'flag'>, typed: Typed) => ({
  remark: typed.remark ?? stored.remark ?? '',
  flag: typed.flag ?? (stored.flag == null ? undefined : Number(stored.flag)),
});

/** The shop's own note on an order, and a colour to mark it with. */
export const OrderRemark = (props: Props) => <RemarkForm key={props.route.params.id} {...props} />;

function RemarkForm({ route: { params }, navigation }: Props) {
  const load = async () => (await api.getOrderDetailForShop({ orderId: params.id })) ?? params;
  const { value: stored = params } = useLoad(load, []);
  const [typed, edit] = useDraft<Typed>({});
  const { remark, flag } = withTyped(stored, typed);
  const [submit] = useSubmit(async () => {
    // Both are saved together: a new colour must not clear the note that a colleague has written meanwhile.
    await api.editOrderRemark({ ...params.order, id: params.id, ...withTyped(await load(), typed) });
    leaveSaved(navigation, '修改成功');
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FormPage>
        <Card style={styles.card}>
          <Text style={styles.title}>订单标记（选填）</Text>
          <View role="radiogroup" style={styles.flags}>
            {RemarkFlagList.map((label, index) => (
              <PlainTouchable
                key={label}
                role="radio"
                aria-checked={index === flag}
                style={[styles.flag, index === flag && styles.chosen]}
                onPress={() => edit({ flag: index })}
              >
                <Icon icon={flagFillIcon} size={16} color={flagColors[index]} />
                <Text>{label}</Text>
              </PlainTouchable>
            ))}
          </View>
        </Card>
        <Card style={styles.card}>
          <Text style={styles.title}>备注信息</Text>
          <TextInput
            multiline
            aria-label="备注信息"
            placeholder="请输入备注信息"
            maxLength={LONGEST}
            style={styles.area}
            value={remark}
            onChangeText={(text) => edit({ remark: text })}
          />
          <Text style={styles.count}>
            {remark.length}/{LONGEST}
          </Text>
        </Card>
      </FormPage>
      <FooterBar line>
        <GradientButton
          text="提交"
          gradientStart={palette.gradientEnd4}
          gradientEnd={palette.gradientStart4}
          style={styles.button}
          onPress={submit}
        />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  flags: { flexDirection: 'row', gap: 8 },
  flag: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 40,
    borderRadius: 6,
    backgroundColor: '#F8F6F7',
  },
  chosen: { backgroundColor: colors.merchantLight },
  area: { height: 110, padding: 0, fontSize: 14, lineHeight: 22, textAlignVertical: 'top' },
  count: { textAlign: 'right', color: palette.textLight },
  button: { flex: 1 },
});
