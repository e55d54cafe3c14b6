import { PermissionsAndroid, Platform } from 'react-native';
import JPush from 'jpush-react-native';

export interface PushSettings {
  appKey: string;
  channel: string;
  production: number;
}
export interface PushNotification {
  extras?: Record<string, string>;
  /** "notificationOpened" marks a tap. */
  notificationEventType?: string;
}

let running = false;

export function initPush(settings: PushSettings, onNotification: (event: PushNotification) => void) {
  JPush.init({ ...settings, production: Boolean(settings.production) });
  running = true;
  // Since Android 13 no notification is shown until the user has allowed it. On iPhones the client asks by itself.
  if (Platform.OS === 'android' && Platform.Version >= 33)
    PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS').catch(() => undefined);
  // Events carry a user's private messages: only their names are logged.
  const note = (name: string) => () => console.debug('push:', name);
  JPush.addConnectEventListener(note('connection'));
  JPush.addNotificationListener((event) => {
    note('notification')();
    onNotification(event as PushNotification);
  });
  JPush.addLocalNotificationListener(note('local notification'));
  JPush.addTagAliasListener(note('tag or alias'));
  JPush.addMobileNumberListener(note('mobile number'));
}

export const clearBadge = () => JPush.setBadge({ badge: 0, appBadge: 0 });

/**
 * The id of this installation at the push service; "" while push is off. The sign-in waits for it, and the service may
 * never reply.
 */
export const getRegistrationId = () =>
  new Promise<string>((resolve) => {
    if (!running) return resolve('');
    setTimeout(resolve, 3000, '');
    JPush.getRegistrationID((answer) => resolve(answer?.registerID ?? (answer as unknown as string) ?? ''));
  });
