import { useEffect } from 'react';
import { LogBox, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { screen as catalogue } from '@/catalogue/routes';
import { KeyboardRoom } from '@/platform/keyboard';
import { DialogHost } from '@/shell/dialogs/DialogHost';
import { publishGlobals } from '@/shell/globals';
import { OverlayHost } from '@/shell/overlay';
import { startPush } from '@/shell/push';
import { restoreUser } from '@/shell/session';
import { storage } from '@/shell/storage';
import { store } from '@/shell/store';
import { TapShieldHost } from '@/shell/TapShield';
import { RootStack } from './RootStack';

// Development messages of packages only: the app's own warnings stay visible. Pickers pass their callback as a
// parameter, which no URL and no saved state ever holds.
LogBox.ignoreLogs(['Require cycle: node_modules/', 'Non-serializable values were found in the navigation state']);

publishGlobals();

export function AppRoot() {
  useEffect(() => {
    void restoreUser();
    void storage.find({ key: 'agreement' }).then((answer) => answer === 1 && startPush({ badge: true }));
    // Most people open a product next: its code is there by then. If that fails, the product page tries for itself.
    const timer = setTimeout(() => void catalogue.preload().catch(() => {}), 4000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Provider store={store}>
      {/* Android would show white status icons on the white headers. */}
      <StatusBar barStyle="dark-content" />
      <KeyboardRoom>
        <SafeAreaProvider>
          <RootStack />
          <OverlayHost />
          <DialogHost />
          <TapShieldHost />
        </SafeAreaProvider>
      </KeyboardRoom>
    </Provider>
  );
}
