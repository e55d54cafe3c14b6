import { initialWindowMetrics } from 'react-native-safe-area-context';

// A custom height replaces the framework's, and so must include the room for the phone's home indicator.
const height = 56 + (initialWindowMetrics?.insets.bottom ?? 0);

/** The home tab shows the bar as soon as it knows that no advertisement covers the screen. */
export const tabBarStyle = (visible: boolean) => (visible ? { height, paddingTop: 4 } : ({ display: 'none' } as const));
