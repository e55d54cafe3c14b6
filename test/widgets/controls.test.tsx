import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { useState, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import type { Id } from '@/shell/api/endpoint';
import { useItems } from '@/shell/dialogs/state';
import { NavigationService, navigationRef } from '@/shell/navigation/service';
import { OverlayHost } from '@/shell/overlay';
import { dispatch, OrderActions, store } from '@/shell/store';
import { Text } from '@/shell/text';
import { Stepper } from '@/widgets/forms/Stepper';
import { useCaptcha } from '@/widgets/hooks/useCaptcha';
import { usePickedAddress } from '@/widgets/hooks/usePickedAddress';
import { useSmsCode } from '@/widgets/hooks/useSmsCode';
import { RichHtml } from '@/widgets/media/RichHtml';
import { AreaPicker } from '@/widgets/pickers/AreaPicker';
import { WheelPicker } from '@/widgets/pickers/WheelPicker';
import { PasswordPrompt } from '@/widgets/popups/PasswordPrompt';
import { goBack, holdClock, passTime, sleepFor } from '../app';

const Stack = createStackNavigator();

/** Shows a component as a screen, with another screen to go to. */
async function open(Screen: () => ReactNode, Other: () => ReactNode = () => null) {
  render(
    <SafeAreaProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Screen" component={Screen} />
          <Stack.Screen name="AddressList" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </SafeAreaProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
}

test('nothing in server HTML can act, and only web links open', () => {
  const opened = vi.spyOn(window, 'open').mockReturnValue(null);
  const { container } = render(
    <RichHtml
      html={`<p onclick="hack()" style="position: fixed; color: red; background: url(https://x.example/spy)">text</p>
        <script>hack()</script><style>body { display: none }</style><iframe srcdoc="hack()"></iframe>
        <svg onload="hack()"><a href="javascript:hack()">svg</a></svg><form action="https://x.example"><input></form>
        <img src="javascript:hack()"><img src="https://x.example/a.png" onerror="hack()">
        <a href=" javascript:hack()">bad</a><a href="https://x.example/page">good</a>`}
    />,
  );
  expect(container.innerHTML).not.toMatch(/hack|<(script|style|iframe|svg|form|input)|\son\w+=|position|spy/i);
  expect(container.querySelectorAll('img')).toHaveLength(1);
  expect(screen.getByText('text').style.color).toBe('red');
  fireEvent.click(screen.getByText('bad'));
  fireEvent.click(screen.getByText('good'));
  expect(opened.mock.calls.map(([url]) => url)).toEqual(['https://x.example/page']);
});

test('wheels that turn at the same time keep out of each other’s way', async () => {
  const onChange = vi.fn();
  // The second column depends on the first, the third does not.
  function Wheels() {
    const [value, setValue] = useState<(string | number)[]>([0, 0, 0]);
    const options = (from: number) => [0, 1, 2].map((step) => ({ value: from + step, label: `${from + step}` }));
    const change = (next: (string | number)[]) => {
      onChange(next);
      setValue(next);
    };
    return (
      <WheelPicker columns={[options(0), options(10 * Number(value[0])), options(0)]} value={value} onChange={change} />
    );
  }
  render(<Wheels />);
  await passTime(200);
  const turn = (column: number) =>
    fireEvent.scroll(screen.getAllByRole('listbox')[column]!, { target: { scrollTop: 88 } });
  holdClock();
  turn(0);
  await passTime(30);
  turn(1);
  turn(2);
  await passTime(85);
  await passTime(500);
  expect(onChange.mock.calls.flat()).toEqual([
    [2, 0, 0],
    [2, 20, 2],
  ]);
});

test('an area is that of the last turn, whatever reply comes late', async () => {
  let answer = () => {};
  const late = new Promise<void>((resolve) => (answer = resolve));
  globalThis.fetch = async (url) => {
    const pid = new URL(url as string).searchParams.get('pid');
    if (pid === '540000') await late;
    // The last province's city has no districts.
    const value = pid === '630100' ? [] : [{ value: Number(pid) + 100, label: `below ${pid}` }];
    return Response.json({ code: '000000', value });
  };
  const told = vi.fn();
  await open(function Form() {
    const [codes, setCodes] = useState<Id[]>([]);
    const change = (next: Id[], labels: string[]) => {
      told(next, labels);
      setCodes(next);
    };
    return (
      <AreaPicker value={codes} depth={3} onChange={change}>
        <Text>area</Text>
      </AreaPicker>
    );
  });
  fireEvent.click(screen.getByText('area'));
  fireEvent.click(await screen.findByText('西藏自治区'));
  await waitFor(() => expect(told).toHaveBeenLastCalledWith([540000], ['西藏自治区']));
  fireEvent.click(screen.getByText('青海省'));
  await screen.findByText('below 630000');
  answer();
  await passTime(200);
  expect(told).toHaveBeenLastCalledWith([630000, 630100], ['青海省', 'below 630000']);
  expect(screen.queryByText('below 540000')).toBeNull();
});

test('an SMS code is sent once, and again only when the clock allows it', async () => {
  holdClock();
  const send = vi.fn(async (): Promise<unknown> => undefined);
  const { result } = renderHook(() => useSmsCode(send, 30));
  const request = () => act(() => result.current.request());

  send.mockResolvedValueOnce(false);
  await request();
  expect(result.current.left).toBeNull();

  await act(() => Promise.all([result.current.request(), result.current.request()]));
  expect(send).toHaveBeenCalledTimes(2);
  expect(result.current.left).toBe(30);

  // The phone slept for 20 seconds: no timer ran meanwhile.
  sleepFor(20_000);
  await passTime(1000);
  expect(result.current.left).toBe(9);
  await passTime(9000);
  expect(result.current.left).toBe(0);
  await request();
  expect(send).toHaveBeenCalledTimes(2);
  await passTime(1000);
  expect(result.current.left).toBeNull();
  await request();
  expect(send).toHaveBeenCalledTimes(3);
});

test('the displayed captcha is the one that the cookie belongs to', async () => {
  let cookie = 0;
  globalThis.fetch = async () => {
    const value = `picture${++cookie}`;
    return Response.json({ value });
  };
  const captcha = (name: string) =>
    function Captcha() {
      const { image, reload } = useCaptcha('http://localhost/captcha');
      return <Text onPress={() => void reload()}>{`${name} ${image?.split(',')[1]}`}</Text>;
    };
  await open(captcha('first'), captcha('second'));
  const first = await screen.findByText('first picture1');
  fireEvent.click(first);
  fireEvent.click(first);
  await screen.findByText('first picture2');

  act(() => NavigationService.open('AddressList'));
  await screen.findByText('second picture3');
  goBack();
  await screen.findByText('first picture4');
  expect(cookie).toBe(4);
});

test('an address reaches only the screen that asked for it', async () => {
  const picked = vi.fn();
  await open(function Order() {
    const pick = usePickedAddress(picked);
    return <Text onPress={() => pick()}>pick</Text>;
  });
  const visit = async (choice?: number) => {
    fireEvent.click(screen.getByText('pick'));
    expect(store.getState().order).toMatchObject({ selectAddress: {}, isCreateFirstAddress: true });
    if (choice) dispatch(OrderActions.updateSelectAddress({ id: choice }));
    goBack();
    expect(store.getState().order).toMatchObject({ selectAddress: {}, isCreateFirstAddress: false });
  };
  dispatch(OrderActions.updateSelectAddress({ id: 1 }));
  await visit();
  await visit(2);
  expect(picked.mock.calls).toEqual([[{ id: 2 }]]);
});

test('a count that is typed stays within its bounds', () => {
  const { result } = renderHook(useItems);
  function Count() {
    const [count, setCount] = useState(3);
    return <Stepper value={count} max={5} onChange={setCount} />;
  }
  render(<Count />);
  const input = screen.getByRole<HTMLInputElement>('textbox', { name: '数量' });
  for (const [typed, shown] of [
    ['4', '4'],
    ['', ''],
    ['99', '5'],
    ['0', '5'],
    ['1.5', '5'],
  ]) {
    fireEvent.change(input, { target: { value: typed } });
    expect(input.value).toBe(shown);
  }
  expect(result.current.map((item) => item.kind === 'toast' && item.title)).toEqual(['请输入正整数']);
});

test('the page below a dialog is out of reach until Escape, which also works from a text field', async () => {
  await open(function Page() {
    const [visible, setVisible] = useState(false);
    return (
      <>
        <Text onPress={() => setVisible(true)}>open</Text>
        <PasswordPrompt visible={visible} close={() => setVisible(false)} onSubmit={() => {}} busy={false} />
      </>
    );
  });
  const opener = screen.getByText('open');
  const reachable = () => {
    for (let at: HTMLElement | null = opener; at; at = at.parentElement) if (at.inert) return false;
    return true;
  };
  fireEvent.click(opener);
  const field = await screen.findByLabelText('安全密码');
  expect(reachable()).toBe(false);
  fireEvent.keyDown(field, { key: 'Escape' });
  await waitFor(() => expect(screen.queryByLabelText('安全密码')).toBeNull());
  expect(reachable()).toBe(true);
});
