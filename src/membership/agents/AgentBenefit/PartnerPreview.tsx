import { api } from '@/shell/api';
import type { AgentArea } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { usePagedList } from '@/widgets/hooks';
import { Section } from '../../parts/Section';
import { ShortTable } from '../../parts/ShortTable';
import { AreaTabs, partnerColumns } from '../Partners';

const title = (
  <Section title="区域合伙人" link="查看全部" onPress={() => NavigationService.navigate('AgentAreaList')} />
);

/** The newest partners of one district at a time. */
export function PartnerPreview({ areas }: { areas: AgentArea[] }) {
  const { list, rows, query, loading, hasMore, next, reload } = usePagedList(api.getAreaPartnerPage, {
    query: { area: areas[0]?.locationId },
    pageSize: 5,
  });
  return (
    <>
      {areas.length > 0 && <AreaTabs areas={areas} area={query.area} onChange={(area) => reload({ area })} />}
      {title}
      <ShortTable
        columns={partnerColumns}
        rows={rows}
        loading={loading}
        onMore={hasMore && next}
        onRetry={list.failed && !rows.length && list.onRefresh}
      />
    </>
  );
}

/** Holds the preview's place while the districts are unknown. */
export function NoPartners({ loading, onRetry }: { loading: boolean; onRetry: () => void }) {
  return (
    <>
      {title}
      <ShortTable columns={partnerColumns} rows={[]} loading={loading} onRetry={onRetry} />
    </>
  );
}
