import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Last in a page that scrolls to the phone's lower edge: its end can be brought above the system's keys. */
export function SafeEnd() {
  const { bottom } = useSafeAreaInsets();
  return bottom > 0 && <View style={{ height: bottom }} />;
}
