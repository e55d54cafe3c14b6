import { useRef, useState } from 'react';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { getAreas } from '@/widgets/data/areas';
import { AreaLevelEnum } from '@/widgets/enums';
import type { Edit } from '@/widgets/hooks/useDraft';
import { ListRow } from '@/widgets/lists/ListRow';
import { AreaPicker } from '@/widgets/pickers/AreaPicker';
import { UNCHOSEN, type Draft } from './draft';

const [BEIJING, BEIJING_CITY] = [110000, 110100];

/** So that the wheels are filled when they open. */
export const preloadRegions = () =>
  getAreas(AreaLevelEnum.CITY, BEIJING).then(() => getAreas(AreaLevelEnum.AREA, BEIJING_CITY));

const hasNoDistricts = (city: Id) =>
  getAreas(AreaLevelEnum.AREA, city).then(
    (districts) => !districts.length,
    () => false,
  );

/** Records a region once it is whole: down to a district, or to a city that has none. */
export function RegionRow({ title, draft, edit }: { title: string; draft: Draft; edit: Edit<Draft> }) {
  const [turned, setTurned] = useState(() => [draft.province, draft.city, draft.area].flatMap((code) => code || []));
  const latest = useRef(turned);

  async function take(codes: Id[], labels: string[]) {
    setTurned((latest.current = codes));
    const [province, city, area] = codes;
    const whole = area !== undefined || (city !== undefined && (await hasNoDistricts(city)));
    if (!whole || latest.current !== codes) return;
    if (labels.includes('')) showToast({ title: '请重新选择', icon: 'fail' });
    else edit({ province, city, area, mergerName: labels.join(' ') });
  }
  return (
    <AreaPicker depth={3} value={turned} onChange={take}>
      <ListRow title={title} extra={draft.mergerName || UNCHOSEN} last />
    </AreaPicker>
  );
}
