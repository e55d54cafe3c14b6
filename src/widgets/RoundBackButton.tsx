import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/shell/navigation/service';
import { IconButton } from './IconButton';
import { caretLeftIcon } from './icons/caret-left';
import { CommonStyles } from './styles/CommonStyles';

/** Floats over the top of pages without a header. */
export function RoundBackButton() {
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      icon={caretLeftIcon}
      size={26}
      color="#eeeeee"
      aria-label="返回"
      style={[CommonStyles.back, { marginTop: top }]}
      onPress={NavigationService.goBack}
    />
  );
}
