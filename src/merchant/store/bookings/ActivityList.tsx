import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { SceneEnum } from '@/widgets/enums';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { SwipeRow } from '@/widgets/lists/SwipeRow';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { mainPicture, typeLabels } from './registration';
import { ServiceCard, stateColors } from './ServiceCard';
import { ServiceListStyles } from './ServiceListStyles';

const states = [
  { label: ' 待审核', color: stateColors.waiting },
  { label: ' 审核通过', color: stateColors.good },
  { label: ' 审核拒绝', color: stateColors.bad },
];

/** The activities that the shop has registered, and how their audit stands. */
export function ActivityList() {
  const { bottom } = useSafeAreaInsets();
  const { list } = usePagedList(api.getActivityRegisterPage, { query: { scene: SceneEnum.SHOP_OWNER } });
  useRefreshFlag(list.onRefresh);
  const [remove] = useSubmit(async (id: number) => {
    if (!(await confirmed('是否删除该活动报名？'))) return;
    await api.deleteActivityRegister({ id });
    showToast({ title: '操作成功', icon: 'success' });
    list.onRefresh();
  });
  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        marginBottom={50 + bottom}
        renderItem={({ item }) => (
          <View style={ServiceListStyles.place}>
            <SwipeRow actions={[{ text: '删除', onPress: () => remove(item.id) }]}>
              <ServiceCard
                picture={mainPicture(item)}
                title={item.title}
                line={`报名类型：${typeLabels[item.type] ?? ''}`}
                state={states[item.status ?? -1]}
                onPress={() => NavigationService.navigate('BusinessActivities', { id: item.id })}
              />
            </SwipeRow>
          </View>
        )}
      />
      <GradientButton
        text="添加活动"
        style={[ServiceListStyles.button, { bottom: 18 + bottom }]}
        onPress={() => NavigationService.navigate('BusinessActivities')}
      />
    </View>
  );
}
