import { api } from '@/shell/api';
import type { AgentArea } from '@/shell/api/app/user';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { TableList } from '../parts/TableList';
import { AreaTabs, partnerColumns } from './Partners';

const all: AgentArea = { cityAndAreaName: '全部', locationId: '' };

/** All partners of the user's districts. */
export function AgentAreaList() {
  const { value, loading, failed, reload } = useLoad(() => api.getAreaHomeStatistics(), []);
  const areas = value?.userAgentLevelList;
  if (areas?.length) return <PartnerList areas={[all, ...areas]} />;
  return <TableList columns={partnerColumns} loading={loading} failed={failed} onRefresh={() => failed && reload()} />;
}

function PartnerList({ areas }: { areas: AgentArea[] }) {
  const { list, query, reload } = usePagedList(api.getAreaPartnerPage, { query: { area: all.locationId } });
  return (
    <TableList
      {...list}
      columns={partnerColumns}
      onRefresh={() => reload(query, 10)}
      header={<AreaTabs areas={areas} area={query.area} onChange={(area) => reload({ area }, 5)} />}
    />
  );
}
