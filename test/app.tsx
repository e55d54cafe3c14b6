import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, vi } from 'vitest';
import { AppRoot } from '@/root/AppRoot';
import { NavigationService, navigationRef } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { storage } from '@/shell/storage';
import { BUYER } from '../sandbox/demoPhones';
import { handles } from '../sandbox/handles';
import { userOfPhone } from '../sandbox/world/account/accounts';
import { setUrl } from './url';
import { passTime } from './clock';

export { holdClock, passTime, settle, sleepFor } from './clock';
export { hold, lastSent, sent } from './server';
export { BUYER, CAPTAIN, CLERK, OWNER } from '../sandbox/demoPhones';

/** Starts the app as on every day but the first, at the URL of a route. */
export async function openApp(route?: string, params?: object) {
  for (const [key, data] of Object.entries(handles.phoneOf())) await storage.save({ key, data });
  if (route) setUrl(route, params);
  render(<AppRoot />);
  await vi.dynamicImportSettled();
  await waitFor(() => {
    if (!navigationRef.isReady()) throw new Error('not ready');
  });
}

/** Signs a demo user in, as the sign-in screen leaves them. */
export async function signIn(username = BUYER) {
  await storage.save({ key: 'token', data: handles.phoneOf(username).token });
  await loadUser();
  return userOfPhone(username)!;
}

export async function openAs(username: string, route: string, params?: object) {
  await signIn(username);
  await openApp(route, params);
}

/** Signs the demo's operator in to the back office. */
export const signInOperator = () => storage.save({ key: 'adminToken', data: handles.phoneOf('admin').adminToken });

/** Taps a text; of several the last one, which lies in front. */
export const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);

export const waitForRoute = (name: string) => waitFor(() => expect(NavigationService.current()).toBe(name));

export const goBack = () => act(() => NavigationService.goBack());

/** Taps what screen readers know by this name, such as an icon. */
export const pressLabelled = async (label: string | RegExp) =>
  fireEvent.click((await screen.findAllByLabelText(label)).at(-1)!);

/** Slower than `press` on a full page: for where the text alone is not enough. */
export const pressRole = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await screen.findByRole(role, { name }));

/** Types into the field in front that has this placeholder or label, and returns the field. */
export async function fill(name: string, text: string) {
  const field = await waitFor(() => {
    const fields = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
    const found = fields.findLast((one) => one.placeholder === name || one.getAttribute('aria-label') === name);
    if (!found) throw new Error(`no field "${name}"`);
    return found;
  });
  fireEvent.change(field, { target: { value: text } });
  return field;
}

/** Types and presses the Enter key. */
export const enter = async (name: string, text: string) => fireEvent.keyDown(await fill(name, text), { key: 'Enter' });

/**
 * Scrolls the list around an element to its end, again and again, until something has happened: new rows render in
 * batches, and the end counts only after the last. A list reports the end of the same content only once, so it grows.
 */
export async function scrollUntil(inside: Element, happened: () => unknown) {
  const list = inside.closest('[class*="r-overflowY"]')!;
  for (let tries = 0; !happened(); tries++) {
    if (tries === 40) throw new Error('Scrolling brought nothing');
    await passTime(100);
    Object.defineProperty(list, 'scrollHeight', { configurable: true, value: Math.max(list.scrollHeight, 600) + 1 });
    fireEvent.scroll(list);
    await passTime(150);
  }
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
