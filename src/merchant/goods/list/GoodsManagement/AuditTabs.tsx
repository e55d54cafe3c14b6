import { StyleSheet, View } from 'react-native';
import type { AuditCounts } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { AuditStatusEnum } from '@/widgets/enums';
import { caretDownIcon } from '@/widgets/icons/caret-down';
import { caretUpIcon } from '@/widgets/icons/caret-up';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';

export const auditTabs = (counts?: AuditCounts) => [
  { title: '全部', label: counts?.totalCount ?? 0, status: undefined },
  { title: '待审核', label: counts?.waitAuditCount ?? 0, status: AuditStatusEnum.PENDING },
  { title: '审核通过', label: counts?.passCount ?? 0, status: AuditStatusEnum.PASS },
  { title: '审核拒绝', label: counts?.refuseCount ?? 0, status: AuditStatusEnum.REJECT },
];

interface Props {
  tabs: ReturnType<typeof auditTabs>;
  index: number;
  onChange: (index: number) => void;
  /** The menu that lists the tabs once more is open. */
  menu: boolean;
  setMenu: (open: boolean) => void;
}

export function AuditTabs({ tabs, index, onChange, menu, setMenu }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.strip}>
        <TopTabStrip
          scrollEnabled
          tabs={tabs}
          index={index}
          onIndexChange={onChange}
          focusedColor={colors.merchant}
          disFocusedColor={palette.text}
          tabStyle={styles.tab}
          labelStyle={styles.caption}
        />
        {menu && (
          <View style={styles.cover}>
            <Text style={styles.caption}>请选择商品状态</Text>
          </View>
        )}
      </View>
      <IconButton
        icon={menu ? caretUpIcon : caretDownIcon}
        size={18}
        color={palette.text}
        style={styles.button}
        aria-label="商品状态"
        aria-expanded={menu}
        onPress={() => setMenu(!menu)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  strip: { width: '85%' },
  tab: { minWidth: 79, paddingTop: 4, paddingHorizontal: 6 },
  cover: { ...StyleSheet.absoluteFill, paddingLeft: 16, justifyContent: 'center', backgroundColor: colors.surface },
  caption: { fontSize: 14 },
  button: { width: '15%' },
});
