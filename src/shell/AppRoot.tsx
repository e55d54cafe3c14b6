import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DialogHost } from './dialogs/DialogHost';
import { RootStack } from './navigation/RootStack';
import { OverlayHost } from './overlay';
import { startPush } from './push';
import { storage } from './storage';
import { store } from './store';
import './globals';

export function AppRoot() {
  useEffect(() => {
    void storage.load({ key: 'agreement' }).then(
      (answer) => answer === 1 && startPush({ badge: true }),
      () => undefined,
    );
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
