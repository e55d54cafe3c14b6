import { act, screen } from '@testing-library/react';
import { test } from 'vitest';
import { handles } from '../sandbox/handles';
import { openApp, signIn } from './app';
const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));
for (const n of [1,2,3]) test('x'+n, async () => {
  await signIn();
  const t = Date.now();
  await openApp('AddressList');
  console.log('open', Date.now()-t);
  await screen.findByText(/新增收货地址/);
  console.log('found', Date.now()-t);
  for (let i=0;i<4;i++) { await pause(100); console.log(i, Date.now()-t, document.body.innerHTML.length, (document.body.innerHTML.match(/已售/g)??[]).length); }
  console.log(handles.requests().map(r=>r.endpoint).join(' '));
}, 20000);
