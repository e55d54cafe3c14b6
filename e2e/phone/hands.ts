// Stands in for the user's eyes and fingers.
import type { Clock } from './clock';
import { isInput, isText, textOf, type Placed } from './layout';
import type { Views } from './views';

const tight = (text: string) => text.replace(/\s/g, '');

const hidden = ({ view: { props }, parent }: Placed): boolean =>
  props.accessibilityElementsHidden ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.activityState === 0 ||
  (!!parent && hidden(parent));

export function handsOn(views: Views, { now, pass }: Clock) {
  /** The views of the screen in front, and of what lies above it. */
  const shown = () => views.placed().filter((placed) => !hidden(placed));
  const texts = () => shown().flatMap(({ view }) => (isText(view) || isInput(view) ? [textOf(view)] : []));

  /** By text, label or placeholder; of several the last one, which lies in front. */
  function find(name: string | RegExp) {
    const fits = (text = '') => (typeof name === 'string' ? tight(text) === tight(name) : name.test(text));
    const found = shown().findLast(({ view, view: { props } }) =>
      [isText(view) || props.accessible ? textOf(view) : '', props.placeholder, props.accessibilityLabel].some(fits),
    );
    if (!found) throw new Error(`No "${name}" among: ${texts().join(' | ')}`);
    return found;
  }

  /** Lays a finger on a view, and lifts it after `ms`. */
  async function press(name: string | RegExp, ms = 50) {
    const { view, pageX, pageY } = find(name);
    const spot = { identifier: 0, target: view.tag, pageX, pageY, locationX: 0, locationY: 0 };
    const down = { ...spot, timestamp: now() };
    views.send(view, 'topTouchStart', { ...down, touches: [down], changedTouches: [down] });
    await pass(ms);
    const up = { ...spot, timestamp: now() };
    views.send(view, 'topTouchEnd', { ...up, touches: [], changedTouches: [up] });
    await pass();
  }

  async function fill(name: string, text: string) {
    views.send(find(name).view, 'topChange', { text, eventCount: now() });
    await pass(100);
  }

  return { shown, texts, press, fill };
}
