import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { FormPage } from '@/widgets/forms/FormPage';
import { OneFieldForm } from '@/widgets/forms/OneFieldForm';
import { useSetting } from './useSetting';

const MOST_CHARACTERS = 30;

export function ShopName(props: ScreenProps<'ShopName'>) {
  const { shopName: start, id } = props.route.params;
  const form = useSetting(props, {
    start,
    check: (name) => [name.length >= 2, '请填写合适昵称'],
    save: (shopName) => api.editShopNickname({ shopName, id }),
  });
  return (
    <FormPage>
      <OneFieldForm
        {...form}
        placeholder="请输入店铺名称"
        multiline
        maxLength={MOST_CHARACTERS}
        clearable={false}
        style={styles.area}
        extra={<Text style={styles.count}>{`${form.value.length}/${MOST_CHARACTERS}`}</Text>}
        button="保存修改"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  area: { height: 140 },
  count: { position: 'absolute', right: 16, bottom: 12, fontSize: 12, color: palette.textLight },
});
