import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';

interface Props<Tab> {
  tabs: Tab[];
  index: number;
  onChange: (index: number, tab: Tab) => void;
}

/** The choice of a level above a table; nothing while there is no level to choose. */
export function LevelTabs<Tab extends { title: string }>({ tabs, index, onChange }: Props<Tab>) {
  if (tabs.length === 0) return null;
  return (
    <TopTabStrip
      tabs={tabs}
      index={index}
      onIndexChange={onChange}
      focusedColor={palette.text}
      indicatorColor={palette.walletPrimary}
      labelStyle={styles.label}
      tabStyle={styles.tab}
      style={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { marginBottom: 8 },
  tab: { minHeight: 40 },
  label: { fontSize: 14 },
});
