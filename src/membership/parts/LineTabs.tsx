import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { TeamLineTabs, type LevelLine } from '../levels';

/** The choice between the member line and the partner line. */
export function LineTabs({ line, onChange }: { line: LevelLine; onChange: (line: LevelLine) => void }) {
  return <TopTabStrip tabs={TeamLineTabs} index={line} onIndexChange={(_, tab) => onChange(tab.line)} />;
}
