import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DialogHost } from './dialogs/DialogHost';
import { RootStack } from './navigation/RootStack';
import { OverlayHost } from './overlay';
import { startPush } from './push';
import { restoreUser } from './session';
import { storage } from './storage';
import { store } from './store';
import './globals';

// Development messages of packages only: the app's own warnings stay in sight. Pickers hand their callback over as a
// parameter, which no address and no saved state ever holds.
LogBox.ignoreLogs(['Require cycle: node_modules/', 'Non-serializable values were found in the navigation state']);

export function AppRoot() {
  useEffect(() => {
    void restoreUser();
    void storage.find({ key: 'agreement' }).then((answer) => answer === 1 && startPush({ badge: true }));
  }, []);
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <RootStack />
        <OverlayHost />
        <DialogHost />
      </SafeAreaProvider>
    </Provider>
  );
}
