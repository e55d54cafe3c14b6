// Opens every route and every tab once. Failing and empty replies are the same on phones: the browser's test has them.
import { expect, test, vi } from 'vitest';
import { areaRoutes } from '@/root/tables';
import { isText, SCREEN, scrolls, textOf, type Placed } from './layout';
import { visit } from './open';

// The tables are only read here; what they would render can't be loaded outside the app.
vi.mock('@/shell/navigation/Waiting', () => ({}));

/** In a row that scrolls or slides. That every screen slides in as a whole doesn't count. */
const movesSideways = ({ view: { props }, height, parent }: Placed): boolean =>
  !!parent &&
  ((scrolls(parent.view) && props.flexDirection === 'row') ||
    (props.transform && height < SCREEN.height / 2) ||
    movesSideways(parent));

/** Browsers give a picture its own size, and wrap a text that is too long for its row. Phones do neither. */
function faultsOf(placed: Placed) {
  const { view, width, height, pageX } = placed;
  const text = isText(view) ? textOf(view).trim() : '';
  const picture = view.name === 'RCTImageView' && (view.props.source ?? view.props.src)?.[0]?.uri;
  return [
    (text || picture) && !(width && height) && `has no room: ${text || picture}`,
    text && pageX + width > SCREEN.width + 2 && !movesSideways(placed) && `leaves the screen: ${text}`,
    /NaN|undefined|null|Invalid Date|\[object |^加载失败|^服务器走神了/.test(text) && text,
  ].filter(Boolean);
}

test.each(Object.keys(areaRoutes))('/%s', async (name) => {
  const phone = await visit(name);
  expect(phone.route()).toBe(name);
  expect(phone.shown().flatMap(faultsOf)).toEqual([]);
});

test.each(Object.entries({ Home: '首页', Browse: '发现', Shop: '购物车', Mine: '我的' }))(
  'the tab %s',
  async (name, label) => {
    const phone = await visit('Home');
    await phone.press(label);
    expect(phone.route()).toBe(name);
    expect(phone.shown().flatMap(faultsOf)).toEqual([]);
  },
);
