import { AfterSaleTypeEnum, ExchangeReasonOption, RefundReasonOption } from '@/widgets/enums';
import { ListRow } from '@/widgets/lists/ListRow';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';
import type { RequestForm } from '../request';

const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;

const goodsStates = [
  { value: 0, label: '未收到货' },
  { value: 1, label: '已收到货' },
];
const choices = [
  { field: 'productStatus', title: '货物状态', prompt: '请选择货物状态', options: goodsStates, types: [ONLY_REFUND] },
  {
    field: 'refundReason',
    title: '退款原因',
    prompt: '请选择售后原因',
    options: RefundReasonOption,
    types: [ONLY_REFUND, RETURN_REFUND],
  },
  {
    field: 'exchangeReason',
    title: '换货原因',
    prompt: '请选择换货原因',
    options: ExchangeReasonOption,
    types: [EXCHANGE],
  },
] as const;

/** The rows that the type of a request asks for. */
export function Choices({ form, edit }: { form: RequestForm; edit?: (change: Partial<RequestForm>) => void }) {
  const asked = choices.filter(({ types }) => types.some((type) => type === form.type));
  return asked.map(({ field, title, prompt, options }) => {
    const code = form[field];
    const label = options.find(({ value }) => value === code)?.label;
    if (!edit) return <ListRow key={field} title={title} extra={label} arrow={false} />;
    return (
      <ChoicePicker
        key={field}
        title={title}
        options={options}
        value={code}
        onChange={(value) => edit({ [field]: value })}
      >
        <ListRow title={title} extra={code === null ? prompt : label} />
      </ChoicePicker>
    );
  });
}
