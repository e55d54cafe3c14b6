import type { ComponentProps } from 'react';
import { Card } from '@/widgets/layout/Card';
import { ChoicePicker } from '@/widgets/pickers/ChoicePicker';
import { ChoiceRow, Divider } from '../../form/rows';
import type { Form } from './useGoodsForm';

interface Choices<Value> {
  options: { label: string; value: Value }[];
  failed: boolean;
  reload: () => unknown;
}
export interface ShippingLists {
  units: Choices<string>;
  freights: Choices<number>;
}

/** Brand, unit and freight template. */
export function Shipping({ form, units, freights }: ShippingLists & { form: Form }) {
  const { draft, edit, flagged } = form;
  const brands = { options: draft.offer?.brands ?? [], failed: !draft.offer, reload: form.needOffer };
  const nameOf = (id: number | undefined, { options }: Choices<number>) =>
    id === undefined ? undefined : (options.find(({ value }) => value === id)?.label ?? '');
  return (
    <Card tight>
      <PickerRow
        label="品牌"
        value={nameOf(draft.brandId, brands)}
        choices={brands}
        chosen={draft.brandId}
        onChange={(brandId) => edit({ brandId })}
      />
      <Divider />
      <PickerRow
        label="单位"
        required
        fixed={draft.locked}
        flagged={flagged('unit')}
        value={draft.unit || undefined}
        choices={units}
        chosen={draft.unit}
        onChange={(unit) => edit({ unit })}
      />
      <Divider />
      <PickerRow
        label="运费模版"
        required
        flagged={flagged('freightId')}
        value={nameOf(draft.freightId, freights)}
        choices={freights}
        chosen={draft.freightId}
        onChange={(freightId) => edit({ freightId })}
      />
    </Card>
  );
}

interface PickerProps<Value> extends ComponentProps<typeof ChoiceRow> {
  choices: Choices<Value>;
  chosen?: Value;
  onChange: (value: Value) => void;
}

/** A list that couldn't be loaded is asked for again, else the whole form would have to be retyped. */
function PickerRow<Value extends string | number>({ choices, chosen, onChange, ...row }: PickerProps<Value>) {
  if (row.fixed) return <ChoiceRow {...row} />;
  return (
    <ChoicePicker
      title={row.label}
      options={choices.options}
      value={chosen}
      onOpen={() => choices.failed && choices.reload()}
      onChange={onChange}
    >
      <ChoiceRow {...row} />
    </ChoicePicker>
  );
}
