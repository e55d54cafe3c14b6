import { StyleSheet } from 'react-native';
import type { AgentArea, AreaPartner } from '@/shell/api/app/user';
import type { Id } from '@/shell/api/endpoint';
import { palette } from '@/shell/palette';
import { AllIdentityTypeMap } from '@/widgets/enums';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import type { Column } from '@/widgets/lists/ColumnTable';
import { JoinTime } from '../parts/JoinTime';

interface TabsProps {
  areas: AgentArea[];
  area: Id | undefined;
  onChange: (area: Id) => void;
}

export function AreaTabs({ areas, area, onChange }: TabsProps) {
  return (
    <TopTabStrip
      scrollEnabled
      tabs={areas.map(({ cityAndAreaName, locationId }) => ({ title: cityAndAreaName, locationId }))}
      index={areas.findIndex(({ locationId }) => locationId === area)}
      focusedColor={palette.text}
      indicatorColor="transparent"
      tabStyle={styles.tab}
      onIndexChange={(_, { locationId }) => locationId !== area && onChange(locationId)}
    />
  );
}

export const partnerColumns: Column<AreaPartner>[] = [
  { title: '加入时间', width: 33.3, render: ({ createdAt }) => <JoinTime text={createdAt} /> },
  { title: '姓名', width: 33.3, render: ({ partnerName }) => partnerName },
  { title: '身份', width: 33.3, render: ({ type }) => AllIdentityTypeMap[type ?? -1] },
];

const styles = StyleSheet.create({ tab: { minHeight: 40 } });
