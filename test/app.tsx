import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect } from 'vitest';
// Lies below every screen. Loaded on demand, it could still be on its way when a short test file ends.
import '@/home/Home';
import { AppRoot } from '@/app/AppRoot';
import { NavigationService, navigationRef } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { storage } from '@/shell/storage';
import { BannerSceneEnum } from '@/widgets/enums';
import { accounts, signIn as newToken } from '../sandbox/world/accounts';
import { banners } from '../sandbox/world/banners';

/** Starts the app as on every day but the first, and opens a route as a link would. */
export async function openApp(route?: string, params?: object) {
  const ads = banners().filter(({ scene }) => scene === BannerSceneEnum.APP_AD);
  await storage.save({ key: 'appAd', data: `2${ads.map(({ id }) => id).join('')}` });
  await storage.save({ key: 'agreement', data: 1 });
  render(<AppRoot />);
  await waitFor(() => {
    if (!navigationRef.isReady()) throw new Error('not ready');
  });
  if (route) act(() => NavigationService.open(route, params));
}

/** Signs a demo user in, as the sign-in screen leaves them. */
export async function signIn(username = '13800000001') {
  const { users, userSessions } = accounts();
  const user = users.find((one) => one.username === username)!;
  await storage.save({ key: 'token', data: newToken(userSessions, user.id) });
  await loadUser();
  return user;
}

/** Taps a text; of several the last one, which lies in front. */
export const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);

export const waitForRoute = (name: string) => waitFor(() => expect(NavigationService.current()).toBe(name));

export const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

let height = 600;

/** Scrolls the list around an element to its end. A list reports the end of the same content only once, so it grows. */
export async function scrollToEnd(inside: Element) {
  const list = inside.closest('[class*="r-overflowY"]')!;
  Object.defineProperty(list, 'scrollHeight', { configurable: true, value: ++height });
  fireEvent.scroll(list);
  await pause(150);
}

/** Pulls the list around an element down, as a finger does. */
export function pull(inside: Element) {
  const finger = (pageY: number) => {
    const touches = [{ identifier: 1, pageX: 100, pageY, target: inside }];
    return { touches, targetTouches: touches, changedTouches: touches };
  };
  fireEvent.touchStart(inside, finger(100));
  fireEvent.touchMove(inside, finger(220));
  fireEvent.touchEnd(inside, finger(220));
}

/** Answers the file chooser that the app has opened; without files the user cancels. */
export async function chooseFiles(...files: File[]) {
  const input = await waitFor(() => {
    const found = document.querySelector('input[type=file]');
    if (!found) throw new Error('no file chooser');
    return found;
  });
  Object.defineProperty(input, 'files', { value: files });
  fireEvent(input, new Event(files.length ? 'change' : 'cancel'));
}
