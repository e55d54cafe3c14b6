// Where a test gets its phone.
import { beforeEach, expect, onTestFinished } from 'vitest';
import { app } from '../../sandbox/app';
import { handles } from '../../sandbox/handles';
import { arrange } from '../routes/arrange';
import { visits, type Visit } from '../routes/visits';
import type { System } from './device';
import { createPhone, type Phone, type Setup } from './phone';

export const system = process.env.PHONE as System;

beforeEach(handles.seed);

/** Without a setup it is the app's very first start. Any error or warning of the app fails the test. */
export async function openPhone(setup: Setup = {}) {
  const phone = createPhone(system, setup);
  onTestFinished(() => {
    phone.stop();
    expect([...phone.complaints].join('\n\n')).toBe('');
  });
  await phone.start();
  return phone;
}

const server = (path: string, init: RequestInit) => app.request(`http://localhost:3100${path}`, init);

/** Starts the app, and opens a route as its row in `visits` says. */
export async function visit(route: string) {
  const row = (visits as Record<string, Visit>)[route] ?? {};
  const phone = await openPhone(await arrange(server, route, row));
  for (const [, name] of row.via?.before ?? []) await phone.press(name);
  if (row.via) await phone.press(row.via.press);
  return phone;
}

/** The first argument of each call of the native functions with such a name. */
export const callsOf = ({ calls }: Phone, name: RegExp) =>
  calls.filter(([called]) => name.test(called)).map(([, argument]) => argument);
