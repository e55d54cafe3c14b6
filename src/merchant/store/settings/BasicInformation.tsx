import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { phoneCheck } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { OneFieldForm } from '@/widgets/forms/OneFieldForm';
import { Notice } from '../parts/formParts';
import { useSetting } from './useSetting';

/** Changes the shop's after-sale phone. */
export function BasicInformation(props: ScreenProps<'BasicInformation'>) {
  const { afterSalePhone: start, id } = props.route.params;
  const form = useSetting(props, {
    start,
    check: phoneCheck,
    save: (afterSalePhone) => api.editShopAfterSalePhone({ afterSalePhone, id }),
  });
  return (
    <FormPage>
      <Notice text="消费者和平台可与您联系解决售后问题" />
      <OneFieldForm {...form} label="手机号码" type="number" placeholder="请输入11位手机号码" button="确认修改" />
    </FormPage>
  );
}
