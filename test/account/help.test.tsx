import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { handles } from '../../sandbox/handles';
import { openApp, scrollUntil, sent } from '../app';

const endpoint = 'getArticlePageByCatalog';
const pages = () => sent(endpoint).map(({ pageNo }) => pageNo);

test('the help list pages to its end, and a failed page is asked for again', async () => {
  handles.next({ endpoint });
  handles.next({ endpoint, body: '<h1>502</h1>', status: 502 });
  await openApp('Help');
  const row = await screen.findByText('如何下单？');
  await scrollUntil(row, () => screen.queryByRole('alertdialog'));
  fireEvent.click(screen.getByRole('button', { name: '取消' }));
  await scrollUntil(row, () => screen.queryByText('没有更多了'));
  expect(pages()).toEqual([1, 2, 2, 3]);
  expect(await screen.findAllByText('牧场和果园怎么玩？')).toHaveLength(1);
});
