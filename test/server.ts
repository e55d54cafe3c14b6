import { waitFor } from '@testing-library/react';
import { app } from '../sandbox/app';
import type { Scene } from '../sandbox/calls';
import { handles } from '../sandbox/handles';
import { codes } from '../sandbox/world/account/codes';
import { settle } from './clock';

/** The app's `fetch`: the sandbox in the same process. */
export const askSandbox: typeof fetch = async (url, init) => {
  const request = new Request(url, init);
  // The test's page drops cookies: the last captcha's is put back, as a browser does.
  const header = request.headers.get.bind(request.headers);
  request.headers.get = (name) => (name === 'Cookie' ? `captcha=${[...codes().captchas.keys()].at(-1)}` : header(name));
  return app.fetch(request);
};

/** What the calls of an endpoint have carried, oldest first, secrets masked. */
export const sent = <Data = Record<string, unknown>>(endpoint: string) =>
  handles.requests(endpoint).map(({ data }) => data as Data);

export const lastSent = <Data = Record<string, unknown>>(endpoint: string) => sent<Data>(endpoint).at(-1);

/** Keeps back the reply to the next call of an endpoint. Several may be held, and released in any order. */
export function hold(endpoint: string, scene?: Omit<Scene, 'endpoint'>) {
  const number = handles.hold({ endpoint, ...scene });
  let called = false;
  void handles.asked(number).then(() => (called = true));
  const asked = () =>
    waitFor(() => {
      if (!called) throw new Error(`${endpoint} was not called`);
    });
  return {
    /** Waits until the app has made the call. */
    asked,
    /** Afterwards the app has dealt with the reply. */
    async release() {
      await asked();
      await handles.release(number);
      await settle();
    },
  };
}
