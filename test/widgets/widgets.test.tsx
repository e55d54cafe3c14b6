import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { OverlayHost } from '@/shell/overlay';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GoodsSortMenu, type GoodsSort } from '@/widgets/goods/GoodsSortMenu';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { StarRating } from '@/widgets/indicators/StarRating';
import { IncomeTrendBoxes } from '@/widgets/ledger/IncomeTrendBoxes';
import { fitColumns } from '@/widgets/lists/columnFit';
import { ColumnTable } from '@/widgets/lists/ColumnTable';
import { PagedList } from '@/widgets/lists/PagedList';
import { DateTabPicker } from '@/widgets/pickers/DateTabPicker';
import { MonthPicker } from '@/widgets/pickers/MonthPicker';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import { passTime } from '../clock';

const Stack = createStackNavigator();

/** Renders a component as the first screen of a navigator, where sheets need to be. */
function openScreen(First: () => React.ReactNode) {
  render(
    <>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="First" component={First} />
          <Stack.Screen name="Second" component={Second} />
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </>,
  );
}
const Second = () => <Text>second screen</Text>;

test.each([
  [{ price: 12.5 }, '￥12.50'],
  [{ price: 12.5, type: 'short' }, '￥12.5'],
  [{ price: 8 }, '￥8.00'],
  [{ price: 8, type: 'short' }, '￥8'],
  [{ price: null }, '￥0.00'],
  [{}, '￥0.00'],
  [{ price: '3.456' }, '￥3.456'],
  [{ price: 0, negative: true }, '￥0.00'],
  [{ price: 5, negative: true }, '-￥5.00'],
  [{ price: -3.5 }, '￥-3.50'],
] as const)('an amount %o reads %s', (props, text) => {
  expect(render(<PriceLabel {...props} />).container.textContent).toBe(text);
});

test('a sheet makes way for the screen that it opens, and closes step by step', async () => {
  function First() {
    const [open, setOpen] = useState(true);
    const navigation = useNavigation<{ navigate(name: string): void; goBack(): void }>();
    return (
      <BottomSheet visible={open} close={() => setOpen(false)}>
        <Text onPress={() => navigation.navigate('Second')}>go on</Text>
        <Text onPress={() => navigation.goBack()}>go back</Text>
        <Inner />
      </BottomSheet>
    );
  }
  function Inner() {
    const [open, setOpen] = useState(true);
    return (
      <CenterModal visible={open} close={() => setOpen(false)}>
        <Text>inner</Text>
      </CenterModal>
    );
  }
  openScreen(First);
  await screen.findByText('inner');
  expect(screen.getAllByRole('dialog')).toHaveLength(2);

  fireEvent.click(screen.getByText('go on'));
  await screen.findByText('second screen');
  expect(screen.queryAllByRole('dialog')).toHaveLength(0);
  fireEvent.keyDown(window, { key: 'Escape' });
  fireEvent.click(screen.getByText('go back'));
  await waitFor(() => expect(screen.getAllByRole('dialog')).toHaveLength(2));

  fireEvent.keyDown(window, { key: 'Escape' });
  await waitFor(() => expect(screen.getAllByRole('dialog')).toHaveLength(1));
  fireEvent.click(screen.getByRole('button', { name: '关闭' }));
  await waitFor(() => expect(screen.queryByText('go on')).toBeNull());
});

test('turning the month starts its days again', async () => {
  const picked = vi.fn();
  openScreen(() => <DateTabPicker date={new Date(2024, 0, 31)} active={0} onDateChange={picked} />);
  fireEvent.click(await screen.findByText(/年\d+月\d+日/));
  fireEvent.click(await screen.findByRole('option', { name: '2月' }));
  await waitFor(() => expect(screen.getAllByRole('option', { name: /日$/ })).toHaveLength(29));
  fireEvent.click(screen.getByText('确定'));
  expect(picked).toHaveBeenCalledExactlyOnceWith([2024, 2, 1]);
  expect(screen.getByText('2024年2月1日')).toBeTruthy();
});

test('an earlier month can be chosen, and the later years stay on offer', async () => {
  function Ledger() {
    const [date, setDate] = useState(new Date(2024, 4, 31));
    return <MonthPicker date={date} onDateChange={([year, month]) => setDate(new Date(year, month - 1))} />;
  }
  openScreen(Ledger);
  fireEvent.click(await screen.findByText('2024年5月'));
  for (const name of ['2022年', '2月']) fireEvent.click(await screen.findByRole('option', { name }));
  fireEvent.click(screen.getByText('确定'));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  fireEvent.click(screen.getByText('2022年2月'));
  await screen.findByRole('option', { name: '2024年' });
});

test('a prompt forgets what was cancelled and keeps what was refused', async () => {
  const sent = vi.fn();
  function Asking() {
    const [visible, setVisible] = useState(true);
    return (
      <>
        <Text onPress={() => setVisible(true)}>ask</Text>
        <TextPrompt visible={visible} close={() => setVisible(false)} title="排序" value="1" onSubmit={sent} />
      </>
    );
  }
  openScreen(Asking);
  const input = () => screen.findByRole<HTMLInputElement>('textbox');
  fireEvent.change(await input(), { target: { value: '2' } });
  fireEvent.click(screen.getByText('取消'));
  fireEvent.click(screen.getByText('ask'));
  expect((await input()).value).toBe('1');

  fireEvent.change(await input(), { target: { value: '3' } });
  fireEvent.click(screen.getByText('确定'));
  expect(sent).toHaveBeenCalledExactlyOnceWith('3');
  expect((await input()).value).toBe('3');
});

test('a sort starts descending and turns at each further tap', () => {
  const told: string[] = [];
  function Menu() {
    const [sort, setSort] = useState<GoodsSort>({ flag: true });
    const keep = (next: GoodsSort) => {
      told.push(`${next.name} ${next.flag}`);
      setSort(next);
    };
    return <GoodsSortMenu menuActive={sort} handleMenu={keep} />;
  }
  render(<Menu />);
  for (const label of ['价格', '价格', '价格', '销量', '价格', '热门', '热门'])
    fireEvent.click(screen.getByText(label));
  expect(told).toEqual([
    'min_price true',
    'min_price false',
    'min_price true',
    'sales true',
    'min_price true',
    'default true',
    'default true',
  ]);
});

test('a broken score fills the star that it falls in, and a tap tells the new score', () => {
  const score = vi.fn();
  const { container } = render(<StarRating star={3.5} onPress={score} />);
  expect(container.querySelectorAll(`svg[fill="${palette.starPrimary}"]`)).toHaveLength(4);
  fireEvent.click(screen.getByRole('button', { name: '3星' }));
  expect(score).toHaveBeenCalledWith(3);
});

test('an income is shown against the period before, also when there is none', () => {
  const { container, rerender } = render(
    <IncomeTrendBoxes trend={{ todayAmount: 150, yesterdayAmount: 120, weekAmount: 100, lastWeekAmount: 300 }} />,
  );
  expect(container.textContent).toBe('今日累计收益¥150较昨日25%本周累计收益¥100较上周-66.7%本月累计收益¥0较上月0%');
  rerender(<IncomeTrendBoxes />);
  expect(screen.getAllByText('0%')).toHaveLength(3);
});

test('a table keeps a zero and marks what is missing', () => {
  const columns = ['a', 'b', 'c', 'd'].map((title) => ({ title, width: 25 }));
  render(<ColumnTable columns={columns} rows={[[0, '', null, 'x']]} />);
  expect(screen.getAllByRole('cell').map((cell) => cell.textContent)).toEqual(['0', '/', '/', 'x']);
});

test('a tap on a row of a table tells its record', () => {
  const tapped = vi.fn();
  render(<ColumnTable columns={[{ title: '昵称', width: 100 }]} rows={[['甲'], ['乙']]} onRow={tapped} />);
  fireEvent.click(screen.getByRole('button', { name: '乙' }));
  expect(tapped).toHaveBeenCalledExactlyOnceWith(['乙'], 1);
});

test('long amounts take room from names, and get smaller rather than leave the table', () => {
  const name = ['一个很长很长很长的昵称'];
  const amount = ['¥1', '¥12,345,678'];
  const roomy = fitColumns([name, amount], 327);
  expect(roomy.minWidths[0]).toBeLessThan(327 / 5);
  expect(roomy.minWidths[1]).toBeGreaterThan(76);
  expect(roomy.fontSize).toBe(12);

  const tight = fitColumns([name, amount, amount, amount, amount], 327);
  expect(tight.minWidths.reduce((sum, width) => sum + width)).toBeCloseTo(327);
  expect(tight.fontSize).toBeLessThan(12);
  // A short figure among long ones keeps room for two characters of its heading.
  expect(fitColumns([['5%'], amount, amount, amount, amount], 327).minWidths[0]).toBeGreaterThanOrEqual(32);
});

test('a list whose end was reported too early asks for the next page at the next scroll', async () => {
  const next = vi.fn<() => void>();
  const rows = Array.from({ length: 10 }, (_, id) => ({ id }));
  const list = (loading: boolean) => (
    <PagedList
      list={rows}
      renderItem={({ item }) => <Text>行{item.id}</Text>}
      hasMore
      loading={loading}
      onEndReached={next}
    />
  );
  const { rerender } = render(list(true));
  const scroller = screen.getByText('行0').closest('[class*="r-overflowY"]')!;
  Object.defineProperty(scroller, 'scrollHeight', { value: 1200 });
  async function scrollTo(scrollTop: number) {
    await passTime(200);
    fireEvent.scroll(scroller, { target: { scrollTop } });
    await passTime(200);
  }
  await scrollTo(590);
  next.mockClear();
  rerender(list(false));
  await scrollTo(600);
  expect(next).toHaveBeenCalled();
});
