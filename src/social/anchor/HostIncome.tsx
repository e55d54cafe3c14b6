import { StyleSheet, View } from 'react-native';
import { Text } from '@/shell/text';
import { ChipTabs } from '@/widgets/layout/ChipTabs';
import { PagedList } from '@/widgets/lists/PagedList';
import { InviteShareSheetStyles } from '@/widgets/styles/InviteShareSheetStyles';

const ranges = ['全部', '今天', '昨天', '近7天', '近30天'].map((label, index) => ({ label, value: index || '' }));

/** The server keeps no anchor's income yet: the page shows what the list will look like. */
export function HostIncome() {
  return (
    <PagedList
      header={
        <>
          <ChipTabs list={ranges} active="" />
          <View style={[InviteShareSheetStyles.revenueHead, styles.head]}>
            {['加入时间', '姓名', '身份'].map((title) => (
              <Text key={title} style={InviteShareSheetStyles.revenueHeadText}>
                {title}
              </Text>
            ))}
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({ head: { marginHorizontal: 10 } });
