import { WebPage } from '@/platform/web';
import { config } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { readPickedPlace } from './pickedPlace';

/** The map page of the web host; hands the chosen place back to the screen that asked for it. */
export function SelectAddress({ route, navigation }: ScreenProps<'SelectAddress'>) {
  const take = (message: string) => {
    const place = readPickedPlace(message);
    // The page stays in sight for a moment while it leaves.
    if (!place || !navigation.isFocused()) return;
    navigation.goBack();
    route.params.returnData?.(place);
  };
  return <WebPage url={`${config.url}/map.html`} onMessage={take} />;
}
