import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AddressFeature, UserAddress } from '@/shell/api/app/order';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { parseJson } from '@/widgets/data';
import { failedCheck } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { SwitchRow } from '@/widgets/forms/SwitchRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { ListRow } from '@/widgets/lists/ListRow';
import { Retry } from '@/widgets/loading/Retry';
import { leaveSaved } from '@/widgets/navigation/leave';
import { AreaPicker } from '@/widgets/pickers/AreaPicker';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';
import { ControlStyles } from '@/widgets/styles/ControlStyles';
import { AddressFormStyles } from './AddressFormStyles';
import { TagRow } from './TagRow';
import { useArea } from './useArea';

/** Creates an address, or changes the one with the `id`. */
export function Address({ route, navigation }: ScreenProps<'Address'>) {
  const { id } = route.params;
  const { value, loading, reload } = useLoad(async () => (id ? await api.getUserAddress({ id }) : undefined), [id]);
  if (loading) return <FormPage />;
  // An empty form would save the address as another one.
  if (id && !value)
    return (
      <FormPage>
        <Retry onPress={reload} />
      </FormPage>
    );
  return <AddressForm address={value} navigation={navigation} />;
}

const genders = [
  { value: '0', label: '女士' },
  { value: '1', label: '先生' },
];

function AddressForm({ address, navigation }: Pick<ScreenProps<'Address'>, 'navigation'> & { address?: UserAddress }) {
  const [form, edit] = useDraft(() => {
    const { gender = '', tag } = parseJson<AddressFeature>(address?.feature, {});
    const { name = '', phone = '', address: detail = '', main } = address ?? {};
    return { name, phone, address: detail, main: main === 1, gender, tag };
  });
  const area = useArea(address);

  const [save] = useSubmit(async () => {
    const { phone, gender, tag } = form;
    const [name, detail] = [form.name.trim(), form.address.trim()];
    const failed = failedCheck(
      [
        [area.result, '请选择省市区街道'],
        [detail, '请填写详细地址'],
        [name.length >= 2, '请填写正确的姓名'],
        [/^\d{11}$/.test(phone), '请填写正确的手机号'],
      ],
      'last',
    );
    if (failed || !area.result) return showToast({ title: failed!, icon: 'fail' });
    await api.editUserAddress({
      ...form,
      ...area.result,
      name,
      address: detail,
      id: address?.id,
      main: form.main ? 1 : 0,
      feature: JSON.stringify({ gender, tag }),
    });
    leaveSaved(navigation);
  }, '');

  return (
    <FormPage contentContainerStyle={styles.page}>
      <View style={AddressFormStyles.itemWrap}>
        <InputRow label="收货人" placeholder="收货人姓名" value={form.name} onChange={(name) => edit({ name })} />
        <ListRow
          title="性别"
          arrow={false}
          extra={
            <View style={styles.genders}>
              {genders.map(({ value, label }) => (
                <View key={value} style={styles.gender}>
                  <RoundCheckBox
                    size={24}
                    aria-label={label}
                    check={form.gender === value}
                    onPress={() => edit({ gender: value })}
                  />
                  <Text style={AddressFormStyles.checkText} onPress={() => edit({ gender: value })}>
                    {label}
                  </Text>
                </View>
              ))}
            </View>
          }
        />
        <AreaPicker depth={3} value={area.codes} onChange={area.setCodes}>
          <ListRow title="选择地址" extra={area.names} />
        </AreaPicker>
        {area.failed ? (
          <ListRow title="选择街道" extra="加载失败，点击重试" arrow={false} onPress={area.reload} />
        ) : (
          <ChoicePicker
            live
            title="选择街道"
            options={area.streets}
            value={area.street?.value}
            onChange={area.pickStreet}
          >
            <ListRow title="选择街道" extra={area.street?.label} />
          </ChoicePicker>
        )}
        <InputRow
          label="手机号"
          placeholder="收货人手机号"
          type="phone"
          value={form.phone}
          onChange={(phone) => edit({ phone })}
        />
        <InputRow
          last
          multiline
          blurOnSubmit
          label="详细地址"
          placeholder="街道、门牌等"
          style={styles.address}
          value={form.address}
          onChange={(text) => edit({ address: text })}
        />
      </View>
      <View style={AddressFormStyles.itemWrap}>
        <TagRow tag={form.tag} onChange={(tag) => edit({ tag })} />
      </View>
      <View style={AddressFormStyles.itemWrap}>
        <SwitchRow title="设为默认地址" value={form.main} onChange={(main) => edit({ main })} />
      </View>
      <GradientButton
        {...ControlStyles.gradientStyle}
        text={address ? '保存' : '确定'}
        style={styles.save}
        onPress={save}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  genders: { flexDirection: 'row', gap: 24 },
  gender: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Two lines.
  address: { height: 74 },
  save: { height: 44, marginTop: 12, borderRadius: 22 },
});
