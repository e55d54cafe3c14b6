import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { adminApi, api } from '@/shell/api';
import { config } from '@/shell/config';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store, WsActions } from '@/shell/store';
import { receive } from '../../sandbox/calls';
import { groups } from '../../sandbox/groups';
import { handles } from '../../sandbox/handles';
import { newId } from '../../sandbox/state';
import { lastSent, settle } from '../app';
import { reset } from '../reset';

const post = async (name: string, argument: unknown) =>
  (await fetch(new URL(`/sandbox/${name}`, config.url), { method: 'POST', body: JSON.stringify(argument) })).json();

test('held replies come in the order of their release', async () => {
  const come: unknown[] = [];
  const held: number[] = [];
  for (const value of ['first', null]) {
    held.push(await post('hold', { endpoint: 'getWebConfigList', value }));
    void api.getWebConfigList().then((reply) => come.push(reply));
  }
  for (const number of held.toReversed()) {
    await post('release', number);
    await settle();
  }
  expect(come).toEqual([null, 'first']);
});

test('the log hides secrets at any depth, and nothing else', async () => {
  const plain = { inviteCode: 'KIVO01', areaCode: 310000, codes: '1,2' };
  const data = { ...plain, code: '1234', withdraw: { payPassword: '123456' }, people: [{ idCard: '1101', age: 3 }] };
  await receive('any', data, async () => undefined);
  expect(lastSent('any')).toEqual({
    ...plain,
    code: '***',
    withdraw: { payPassword: '***' },
    people: [{ idCard: '***', age: 3 }],
  });
});

test('nothing of a test reaches the next, not even a reply that it still holds', async () => {
  const [state, id] = [store.getState(), newId()];
  dispatch(WsActions.updateFriend({ id: 1 }));
  await storage.save({ key: 'anything', data: 1 });
  const held = handles.hold({ endpoint: 'getWebConfigList' });
  const late = api.getWebConfigList().then(() => dispatch(AppActions.addSearchHistory({ content: '茶' })));
  await handles.asked(held);
  await reset();
  await late;
  expect([store.getState(), newId()]).toEqual([state, id]);
  expect([await storage.find({ key: 'anything' }), localStorage.length]).toEqual([undefined, 0]);
});

test('every endpoint that the app calls is answered', () => {
  const code = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => readFileSync(`src/${file}`, 'utf8'))
    .join('\n');
  const unanswered = (client: object, calls: RegExp, group: { name: string }[]) => {
    const called = new Set([...code.matchAll(calls)].map(([, name]) => name!).filter((name) => name in client));
    expect(called.size).toBeGreaterThan(0);
    return [...called].filter((name) => !group.some((one) => one.name === name));
  };
  expect(unanswered(api, /\bapi\s*\.(\w+)/g, groups.app)).toEqual([]);
  expect(unanswered(adminApi, /\badminApi\s*\.(\w+)/g, groups.admin)).toEqual([]);
});
