import { Animated, PanResponder, type GestureResponderEvent, type NativeTouchEvent } from 'react-native';

interface Size {
  width: number;
  height: number;
}

const MAX_ZOOM = 4;
const DOUBLE_TAP_ZOOM = 2.5;

const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));
const centre = (touches: NativeTouchEvent[]) => ({
  x: touches.reduce((sum, touch) => sum + touch.pageX, 0) / touches.length,
  y: touches.reduce((sum, touch) => sum + touch.pageY, 0) / touches.length,
});
const spread = ([a, b]: NativeTouchEvent[]) => (a && b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0);

/**
 * Moves a row of pictures with the fingers: two zoom the picture in front, one moves it about, and what it can't move
 * any further turns the page.
 */
export function createGestures(screen: Size, count: number, first: number, onPage: (page: number) => void) {
  let page = first;
  let zoom = 1;
  let at = { x: 0, y: 0 };
  let picture = screen;
  /** Where the fingers and the picture were when the number of fingers last changed. */
  let from = { fingers: 0, touch: at, spread: 0, zoom, at };
  let turned = 0;

  const row = new Animated.Value(-page * screen.width);
  const scale = new Animated.Value(1);
  const shift = new Animated.ValueXY(at);

  const room = (side: keyof Size) => Math.max(0, (picture[side] * zoom - screen[side]) / 2);
  const glide = (value: Animated.Value, toValue: number) =>
    Animated.timing(value, { toValue, duration: 220, useNativeDriver: false }).start();
  const settle = () => {
    at = { x: clamp(at.x, room('width')), y: clamp(at.y, room('height')) };
    glide(scale, zoom);
    glide(shift.x, at.x);
    glide(shift.y, at.y);
  };

  const begin = (touches: NativeTouchEvent[]) => {
    from = { fingers: touches.length, touch: centre(touches), spread: spread(touches), zoom, at };
  };
  /** Keeps the spot under the fingers where it is. */
  const zoomAt = (spot: { x: number; y: number }, to: number) => {
    const [x, y] = [spot.x - screen.width / 2, spot.y - screen.height / 2];
    at = { x: x - ((x - from.at.x) * to) / from.zoom, y: y - ((y - from.at.y) * to) / from.zoom };
    zoom = to;
  };

  const move = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
    if (!touches.length) return;
    if (touches.length !== from.fingers) begin(touches);
    const touch = centre(touches);
    const [dx, dy] = [touch.x - from.touch.x, touch.y - from.touch.y];
    if (touches.length > 1) {
      zoomAt(from.touch, Math.max(0.7, Math.min(MAX_ZOOM, (from.zoom * spread(touches)) / from.spread)));
      at = { x: at.x + dx, y: at.y + dy };
    } else {
      const x = clamp(from.at.x + dx, room('width'));
      turned = from.at.x + dx - x;
      at = { x, y: clamp(from.at.y + dy, room('height')) };
      const edge = page === (turned > 0 ? 0 : count - 1);
      row.setValue(-page * screen.width + (edge ? turned / 3 : turned));
    }
    scale.setValue(zoom);
    shift.setValue(at);
  };

  const release = (speed: number) => {
    const enough =
      Math.abs(turned) > screen.width / 3 || (Math.abs(turned) > 10 && turned * speed > 0.3 * Math.abs(turned));
    const next = Math.max(0, Math.min(count - 1, page - (enough ? Math.sign(turned) : 0)));
    turned = 0;
    glide(row, -next * screen.width);
    zoom = next === page ? Math.max(1, zoom) : 1;
    settle();
    if (next === page) return;
    page = next;
    onPage(page);
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
      nativeEvent.touches.length > 1 || Math.hypot(dx, dy) > 8,
    onPanResponderGrant: ({ nativeEvent }) => begin(nativeEvent.touches),
    onPanResponderMove: move,
    onPanResponderRelease: (_, { vx }) => release(vx),
    onPanResponderTerminate: () => release(0),
  });

  return {
    row,
    scale,
    shift,
    panHandlers,
    /** Fits the current picture, of this size, to the screen before any zoom. */
    fit(size: Size) {
      const ratio = Math.min(screen.width / size.width, screen.height / size.height);
      picture = { width: size.width * ratio, height: size.height * ratio };
    },
    toggleZoom(x: number, y: number) {
      from = { ...from, zoom, at };
      zoomAt({ x, y }, zoom > 1 ? 1 : DOUBLE_TAP_ZOOM);
      settle();
    },
  };
}
