import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { TeamLineTabs, type Line } from '../levels';

/** The choice between the member line and the partner line. */
export function LineTabs({ line, onChange }: { line: Line; onChange: (line: Line) => void }) {
  return <TopTabStrip tabs={TeamLineTabs} index={line} onIndexChange={(_, tab) => onChange(tab.line)} />;
}
