import type { PushNotification, PushSettings } from './push';

declare global {
  /** Delivers a push to the page, for demos and tests. */
  var receivePush: ((event: PushNotification) => void) | undefined;
}

// A page has no push client of its own: notifications come from the console or from a test.
export function initPush(_settings: PushSettings, onNotification: (event: PushNotification) => void) {
  globalThis.receivePush = onNotification;
}
export const clearBadge = () => undefined;
export const getRegistrationId = async () => 'browser';
