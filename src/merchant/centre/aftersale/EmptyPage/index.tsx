import { useEffect } from 'react';
import { View } from 'react-native';
import { showAlert, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { lookUp, type Dismissal } from './lookUp';
import { OrderPopup, VenuePopup } from './popups';
import { toHome } from './WriteOffPopup';

const dismiss: Record<Dismissal, () => void> = {
  noText: toHome,
  unreadable: () => showAlert('提示', '扫描失败，请将手机对准二维码重新尝试', [{ text: '确定', onPress: toHome }]),
  forbidden() {
    showToast({ title: '您没有权限', icon: 'fail' });
    toHome();
  },
  used() {
    showToast({ title: '已核销', icon: 'fail' });
    NavigationService.goBack();
  },
};

/** Takes the scanner's place, and writes off the booking or the sign-up whose code was read. */
export function EmptyPage({ route }: ScreenProps<'EmptyPage'>) {
  const { result } = route.params;
  const { value: found, ...state } = useLoad(() => lookUp(result), [result]);
  useEffect(() => {
    if (found && found.kind !== 'order' && found.kind !== 'venue') dismiss[found.kind]();
  }, [found]);

  return (
    <View style={CommonStyles.page}>
      {!found && <Pending {...state} emptyText="暂无核销信息" />}
      {!found && <RoundBackButton />}
      {found?.kind === 'order' && <OrderPopup {...found} />}
      {found?.kind === 'venue' && <VenuePopup {...found} />}
    </View>
  );
}
