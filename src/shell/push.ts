import { clearBadge, initPush, type PushNotification } from '@/platform/push';
import { config } from './config';
import { NavigationService, navigationRef } from './navigation/service';

let started = false;

/** Once the user has accepted the agreements. The home tab starts it too, when the consent is given there. */
export function startPush({ badge }: { badge: boolean }) {
  if (!started) initPush(config.JPushConfig, onNotification);
  started = true;
  if (badge) clearBadge();
}

function onNotification({ extras, notificationEventType }: PushNotification) {
  if (notificationEventType !== 'notificationOpened' || !extras?.route) return;
  let link: { path?: unknown; query?: object };
  try {
    link = JSON.parse(extras.route) ?? {};
  } catch {
    return;
  }
  const { path, query } = link;
  if (typeof path !== 'string') return;
  setTimeout(() => whenReady(() => NavigationService.open(path, query)), 500);
}

/** An app that the notification itself has started may need longer than the half second. */
function whenReady(go: () => void, tries = 20) {
  if (navigationRef.isReady()) go();
  else if (tries > 0) setTimeout(() => whenReady(go, tries - 1), 250);
}
