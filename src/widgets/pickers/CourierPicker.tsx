import type { ReactNode } from 'react';
import { getCouriers } from '../data/couriers';
import { useLoad } from '../hooks/useLoad';
import { ChoicePicker } from './ChoicePicker';

interface Props {
  /** The courier's code. */
  value?: string | null;
  onChange: (code: string) => void;
  /** Renders what opens the picker. The name is absent while no known courier is chosen. */
  children: (name: string | undefined) => ReactNode;
}

/** Chooses a courier company. A list that didn't come is asked for again at the next opening. */
export function CourierPicker({ value, onChange, children }: Props) {
  const { value: couriers = [], loading, reload } = useLoad(getCouriers, []);
  return (
    <ChoicePicker
      title="快递公司"
      options={couriers}
      value={value}
      onChange={onChange}
      onOpen={() => {
        if (!loading && !couriers.length) void reload();
      }}
    >
      {children(couriers.find((courier) => courier.value === value)?.label)}
    </ChoicePicker>
  );
}
