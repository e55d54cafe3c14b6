import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { BusinessCard, BusinessCardFields } from '@/shell/api/app/user';
import { art } from '@/shell/config';
import { confirmed } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { InputRow } from '@/widgets/forms/InputRow';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';

/** Also those without a control: what isn't sent back is cleared. */
const fields = [
  'id',
  'name',
  'phone',
  'wechat',
  'weChatQr',
  'email',
  'address',
  'mergerName',
  'latitude',
  'longitude',
  'description',
  'company',
  'job',
  'imageList',
] as const;
const formOf = (card: BusinessCard): BusinessCardFields =>
  Object.fromEntries(fields.map((field) => [field, card[field] ?? '']));

/** Edits the user's own name card; without an `id` it starts a first one. */
export function CreateCard({ route }: ScreenProps<'CreateCard'>) {
  return route.params.id ? <SavedCard /> : <CardForm card={{}} />;
}

function SavedCard() {
  const userId = useStore((state) => state.user.detail.id);
  const { value, ...state } = useLoad(async () => (userId ? api.getMyBusinessCard({ userId }) : null), [userId]);
  return value ? <CardForm card={value} /> : <Pending {...state} />;
}

function CardForm({ card }: { card: BusinessCard }) {
  const navigation = useNavigation();
  const [form, edit] = useDraft(() => formOf(card));
  const text = (field: 'name' | 'phone' | 'wechat' | 'email' | 'address' | 'mergerName' | 'description') => ({
    value: form[field] ?? '',
    onChange: (value: string) => edit({ [field]: value }),
  });

  const pickPlace = () =>
    NavigationService.navigate('SelectAddress', {
      returnData: ({ poiname, latlng }) => edit({ mergerName: poiname, latitude: latlng.lat, longitude: latlng.lng }),
    });

  const [save] = useSubmit(async () => {
    const isNumber = ValidationPatterns.phoneNo.test(form.phone ?? '');
    if (!passes([form.name?.trim(), '请输入姓名'], [isNumber, '请输入正确的手机号码'])) return;
    await api.editBusinessCard(form);
    markChanged();
    await confirmed('修改成功');
    leave(navigation);
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FormPage>
        <Card style={styles.card}>
          <InputRow label="姓名" placeholder="姓名" {...text('name')} />
          <InputRow label="手机号码" placeholder="请输入" {...text('phone')} />
          <InputRow label="微信" placeholder="微信" autoCapitalize="none" {...text('wechat')} />
          <View style={styles.code}>
            <Text style={ControlStyles.inputStyle.text}>微信二维码</Text>
            <ImageUploader
              max={1}
              size={72}
              imageList={form.weChatQr ? [form.weChatQr] : []}
              onImageUpload={([weChatQr]) => edit({ weChatQr })}
              onDeleteImage={() => edit({ weChatQr: '' })}
            />
          </View>
          <InputRow
            label="电子邮箱"
            placeholder="邮箱"
            autoCapitalize="none"
            keyboardType="email-address"
            {...text('email')}
          />
          <InputRow label="公司" placeholder="公司" {...text('address')} />
          <InputRow label="地址" placeholder="地址" {...text('mergerName')} extra={<Locate onPress={pickPlace} />} />
          <InputRow label="个人签名" placeholder="请输入个人签名" last {...text('description')} />
        </Card>
      </FormPage>
      <FooterBar>
        <PillButton text="保存" size="large" filled color={palette.text} style={styles.save} onPress={save} />
      </FooterBar>
    </View>
  );
}

function Locate({ onPress }: { onPress: () => void }) {
  return (
    <PlainTouchable style={styles.locate} onPress={onPress}>
      <Image source={art('store_detail_location%402x')} style={styles.pin} />
      <Text style={styles.locateText}>定位</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 24, padding: 0 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  locate: { width: 44, height: 48, marginRight: -8, alignItems: 'center', justifyContent: 'center' },
  pin: { width: 20, height: 20 },
  locateText: { fontSize: 10, color: palette.info },
  save: { flex: 1 },
});
