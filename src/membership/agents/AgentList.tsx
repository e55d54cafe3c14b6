import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ApplicationCard } from './ApplicationCard';

/** The user's applications for districts. */
export function AgentList() {
  const { bottom } = useSafeAreaInsets();
  const { list, reload } = usePagedList(api.getAreaApplyPage);
  useRefreshFlag(reload);

  const [cancel] = useSubmit(async (id: number) => {
    if (!(await confirmed('确认取消申请吗'))) return;
    await api.cancelAreaApply({ id });
    showToast({ title: '取消成功', icon: 'success' });
    void reload();
  });

  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        paddingBottom={0}
        marginBottom={68 + bottom}
        renderItem={({ item }) => <ApplicationCard application={item} onCancel={() => cancel(item.id)} />}
      />
      <GradientButton
        text="申请区域中心"
        gradientStart={palette.gradientStart3}
        gradientEnd={palette.gradientEnd3}
        style={[styles.apply, { bottom: 20 + bottom }]}
        onPress={() => NavigationService.navigate('AgentApply')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  apply: { position: 'absolute', left: 20, right: 20, height: 48, borderRadius: 24 },
});
