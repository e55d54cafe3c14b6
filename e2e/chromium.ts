import { execFileSync } from 'node:child_process';
import { chromium } from 'playwright-core';

export const launch = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM || execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim(),
    args: ['--disable-background-networking', '--disable-quic', '--use-fake-device-for-media-stream=device-count=2'],
  });

export const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, locale: 'zh-CN' };

/** The storage of a phone that has been used before, as `src/shell/storage.ts` writes it. */
export function storageOf(origin: string, stored: object) {
  const localStorage = Object.entries(stored).map(([name, data]) => ({
    name,
    value: JSON.stringify({ data, expires: null }),
  }));
  return { cookies: [], origins: [{ origin, localStorage }] };
}
