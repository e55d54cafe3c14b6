import { expect, test, vi } from 'vitest';
import { api } from '@/shell/api';
import { storage } from '@/shell/storage';

test.each([401, 200])('a late refusal (%i) of the last sign-in leaves the new one', async (status) => {
  await storage.save({ key: 'token', data: 'old' });
  let answer = (_: Response) => {};
  const real = globalThis.fetch;
  globalThis.fetch = vi.fn(() => new Promise<Response>((resolve) => (answer = resolve))) as never;
  const call = api.getUserMoneyInfo({ businessType: 0 }).catch(() => 'failed');
  await vi.waitFor(() => expect(globalThis.fetch).toHaveBeenCalled());
  await storage.save({ key: 'token', data: 'new' });
  answer(new Response(JSON.stringify(status === 401 ? { status } : { code: '000010' }), { status }));
  expect(await call).toBe('failed');
  globalThis.fetch = real;
  expect(await storage.find({ key: 'token' })).toBe('new');
});
