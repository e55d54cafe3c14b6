import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/shell/navigation/service';
import { caretLeftIcon } from '../icons/caret-left';
import { CommonStyles } from '../styles/CommonStyles';
import { IconButton } from './IconButton';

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
