import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { VenueButton, VenueCard } from './VenueCard';

/** The venues that the user hosts. */
export function VenueMyList() {
  const { list, reload } = usePagedList(api.getMyMeetingPage);
  useRefreshFlag(reload);

  const [remove] = useSubmit(async (id: number) => {
    if (!(await confirmed('确认删除吗？', { confirmColor: palette.primary }))) return;
    await api.deleteMeeting({ id });
    showToast({ title: '删除成功', icon: 'success' });
    void reload();
  });

  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <VenueCard own venue={item}>
            <VenueButton text="查看报名人员" onPress={() => NavigationService.navigate('VenueLook', { id: item.id })} />
            <VenueButton text="修改" onPress={() => NavigationService.navigate('VenueEdit', { id: item.id })} />
            <VenueButton text="删除" onPress={() => remove(item.id)} />
          </VenueCard>
        )}
      />
      <FooterBar>
        <GradientButton text="创建会场" style={styles.create} onPress={() => NavigationService.navigate('VenueEdit')} />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({ create: { flex: 1, height: 44, borderRadius: 24 } });
