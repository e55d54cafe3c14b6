import { useState } from 'react';
import type { UserAddress } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { areaLabels, getAreas } from '@/widgets/data/areas';
import { AreaLevelEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';

const noStreet = { value: 100000000, label: '暂不选择' };

/** The four areas of an address. A new district brings its first street. */
export function useArea(address?: UserAddress) {
  const [codes, setCodes] = useState<Id[]>(
    address ? [address.province, address.city, address.area] : [110000, 110100, 110101],
  );
  const [picked, pickStreet] = useState<Id | undefined>(address?.street);
  const district = codes[2];

  const labels = useLoad(() => areaLabels(codes), [codes.join()]);
  const below = useLoad(
    async () => (district === undefined ? undefined : await getAreas(AreaLevelEnum.STREET, district)),
    [district],
  );
  const { value: names = [] } = labels;
  const { value: streets } = below;
  const options = streets && [noStreet, ...streets];
  const street = options?.find(
    ({ value }) => String(value) === String(picked ?? streets?.[0]?.value ?? noStreet.value),
  );
  const complete = names.length === 3 && names.every(Boolean);

  return {
    codes,
    names: complete ? names.join(' ') : '',
    setCodes(next: Id[]) {
      setCodes(next);
      pickStreet(undefined);
    },
    failed: labels.failed || below.failed,
    reload() {
      void labels.reload();
      void below.reload();
    },
    streets: options ?? [],
    street,
    pickStreet,
    /** What the address says of its areas; undefined while one of them is missing or not known by name. */
    result:
      complete && street
        ? {
            province: Number(codes[0]),
            city: Number(codes[1]),
            area: Number(codes[2]),
            street: Number(street.value),
            mergerName: [...names, street.value === noStreet.value ? '' : street.label].join(),
          }
        : undefined,
  };
}
