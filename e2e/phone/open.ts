import { beforeEach, expect, onTestFinished } from 'vitest';
import { app } from '../../sandbox/app';
import { handles } from '../../sandbox/handles';
import { arrange } from '../routes/arrange';
import { visits, type Visit } from '../routes/visits';
import type { System } from './modules';
import { startPhone } from './phone';

export const system = process.env.PHONE as System;

beforeEach(handles.seed);

/** Without arguments it is the app's very first start. Any error or warning of the app fails the test. */
export async function openPhone(address = '/', stored = {}) {
  const phone = await startPhone(system, address, stored);
  onTestFinished(() => {
    phone.stop();
    expect(phone.complaints).toEqual([]);
  });
  return phone;
}

/** Opens a route as its row in `visits` says. */
export async function visit(route: string) {
  const row = (visits as Record<string, Visit>)[route] ?? {};
  const { address, stored } = await arrange(
    (path, init) => app.request(`http://localhost:3100${path}`, init),
    route,
    row,
  );
  const phone = await openPhone(address, stored);
  for (const [, name] of row.via?.before ?? []) await phone.press(name);
  if (row.via) await phone.press(row.via.press);
  return phone;
}
