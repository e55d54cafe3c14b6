import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** For a dark screen, while it is in front. */
export const LightStatusBar = () => useIsFocused() && <StatusBar barStyle="light-content" />;
