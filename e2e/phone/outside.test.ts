// What other apps and web pages can make the app do.
import { expect, test } from 'vitest';
import { handles } from '../../sandbox/handles';
import { BUYER } from '../../sandbox/demoPhones';
import { callsOf, openPhone, visit } from './open';

test('a link from outside opens no screen, neither at the start nor later', async () => {
  const link = `dozodur://Verification?phone=${BUYER}&status=LOGIN_APP`;
  const phone = await openPhone({ stored: handles.phoneOf(null), link });
  expect.soft(phone.route()).toBe('Home');

  phone.emit('url', { url: 'dozodur://ProductDetail?spuId=1' });
  await phone.pass();
  expect(phone.route()).toBe('Home');
});

test('the web view follows only http and https, and hands nothing else to the system', async () => {
  const phone = await visit('ActivitySpuDetail');
  const { view } = phone.shown().find(({ view }) => view.name === 'RNCWebView')!;
  const web = ['https://example.com/next', 'http://example.com/'];
  const urls = [...web, 'tel:10086', 'weixin://dl/scan', 'intent://scan#Intent;end', 'file:///etc/hosts'];

  // Links, redirects and frames all ask in this way.
  for (const url of urls) phone.send(view, 'topShouldStartLoadWithRequest', { url, lockIdentifier: 1 });
  await phone.pass();
  const allowed = callsOf(phone, /shouldStartLoad/);
  expect(urls.filter((_, at) => allowed[at])).toEqual(web);
  expect(callsOf(phone, /openURL/)).toEqual([]);

  // Else Android's native side opens a new window by itself, and gives the page the position without a question.
  expect(view.props).toMatchObject({ hasOnOpenWindowEvent: true, geolocationEnabled: false });
  for (const targetUrl of urls) phone.send(view, 'topOpenWindow', { targetUrl });
  expect(callsOf(phone, /openURL/)).toEqual(web);
});
