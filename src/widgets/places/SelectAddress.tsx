import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebPage } from '@/platform/web';
import { config } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { readPickedPlace } from './pickedPlace';

/** The map page of the web host; hands the chosen place back to the screen that asked for it. */
export function SelectAddress({ route, navigation }: ScreenProps<'SelectAddress'>) {
  const { bottom } = useSafeAreaInsets();
  const take = (message: string) => {
    const place = readPickedPlace(message);
    // The page stays visible for a moment while it closes.
    if (!place || !navigation.isFocused()) return;
    navigation.goBack();
    route.params.returnData?.(place);
  };
  return (
    <View style={{ flex: 1, paddingBottom: bottom }}>
      <WebPage url={`${config.url}/map.html`} onMessage={take} />
    </View>
  );
}
