import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/shell/navigation/service';
import { Icon } from './icon/Icon';
import { PlainTouchable } from './PlainTouchable';
import { CommonStyles } from './styles/CommonStyles';

/** Floats over the top of pages without a header. */
export function RoundBackButton() {
  const { top } = useSafeAreaInsets();
  return (
    <PlainTouchable
      aria-label="返回"
      style={[CommonStyles.back, { marginTop: top }]}
      onPress={() => NavigationService.goBack()}
    >
      <Icon name="caret-left" size={26} color="#eeeeee" />
    </PlainTouchable>
  );
}
