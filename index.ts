import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { expo } from './app.json';
import { AppRoot } from './src/root/AppRoot';

AppRegistry.registerComponent(expo.name, () => AppRoot);
// The phone projects that Expo generates start the component `main`.
registerRootComponent(AppRoot);
