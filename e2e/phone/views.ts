// Stands in for the native half of React Native's renderer: keeps the tree of views and lays it out with Yoga.
import Yoga, { Align, Display, Edge, Errata, FlexDirection, Gutter, Justify, MeasureMode } from 'yoga-layout';
import { Overflow, PositionType, Wrap, type Node as Box } from 'yoga-layout';

export const SCREEN = { width: 390, height: 844 };
export const SAFE_AREA = { insets: { top: 47, right: 0, bottom: 34, left: 0 }, frame: { x: 0, y: 0, ...SCREEN } };

/** What React hands to the native side: styles are flat among the props. */
type Props = Record<string, any>;

export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  /** React's own record of the view: events go there. */
  owner: object;
}

/** A view with its place in its parent, and on the screen. */
export interface Placed {
  view: View;
  parent?: Placed;
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

export const isText = ({ name }: View) => name === 'RCTText';
export const isInput = ({ name }: View) => name.includes('TextInput');
export const scrolls = ({ name }: View) => name.endsWith('ScrollView');
export const textOf = ({ props, children }: View): string => props.text ?? children.map(textOf).join('');

const capital = (word: string) => word.replace(/(?:^|-)(\w)/g, (_, letter: string) => letter.toUpperCase());
const sizes = 'width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis aspectRatio';
const choices: Props = {
  flexDirection: FlexDirection,
  justifyContent: Justify,
  alignItems: Align,
  alignSelf: Align,
  alignContent: Align,
  flexWrap: Wrap,
  overflow: Overflow,
  display: Display,
};
const setters: Record<string, (box: Props, value: any) => void> = {
  position: (box, value) => box.setPositionType(value === 'absolute' ? PositionType.Absolute : PositionType.Relative),
  inset: (box, value) => box.setPosition(Edge.All, value),
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
};
for (const name of sizes.split(' ')) setters[name] = (box, value) => box[`set${capital(name)}`](value);
for (const [name, values] of Object.entries(choices))
  setters[name] = (box, value) => box[`set${capital(name)}`](values[capital(value)] ?? 0);
for (const side of ['', 'Top', 'Right', 'Bottom', 'Left', 'Start', 'End', 'Horizontal', 'Vertical'] as const) {
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = (box, value) => box.setMargin(edge, value);
  setters[`padding${side}`] = (box, value) => box.setPadding(edge, value);
  setters[`border${side}Width`] = (box, value) => box.setBorder(edge, value);
}
for (const side of ['Top', 'Right', 'Bottom', 'Left', 'Start', 'End'] as const)
  setters[side.toLowerCase()] = (box, value) => box.setPosition(Edge[side], value);

/** No font is at hand: a Chinese sign is a square, any other about half as wide. */
function measureText(view: View, room: number) {
  const lines = [0];
  let lineHeight = 0;
  (function write({ name, props, children }: View, outer: Props) {
    const font = { fontSize: props.fontSize ?? outer.fontSize, lineHeight: props.lineHeight ?? outer.lineHeight };
    lineHeight = Math.max(lineHeight, font.lineHeight ?? font.fontSize * 1.3);
    for (const sign of children.length && name.includes('Text') ? '' : props.text || props.placeholder || '') {
      const width = font.fontSize * (sign > '\u2e80' ? 1 : /[ .,:]/.test(sign) ? 0.28 : 0.55);
      if (sign === '\n' || (lines.at(-1) && lines.at(-1)! + width > room + 0.5)) lines.push(0);
      lines.push(lines.pop()! + (sign === '\n' ? 0 : width));
    }
    for (const child of children) write(child, font);
  })(view, { fontSize: 14 });
  const shown = Math.min(lines.length, view.props.numberOfLines || Infinity);
  return { width: Math.max(...lines), height: shown * lineHeight };
}

const config = Yoga.Config.create();
config.setErrata(Errata.All);

export function createViews(later: (work: () => void) => void) {
  let root: View = { tag: 1, name: 'Root', props: SCREEN, children: [], owner: {} };
  let places: Map<number, Placed> | undefined;
  let dispatch: (owner: object, type: string, event: object) => void;
  const boxes = new Map<number, { view: View; box: Box; inner: Box[] }>();
  const told = new Map<number, string>();
  const plain = Yoga.Node.create(config);

  function boxOf(view: View): Box {
    const known = boxes.get(view.tag);
    if (known?.view === view) return known.box;
    const box = known?.box ?? Yoga.Node.create(config);
    if (known?.view.props !== view.props) {
      box.copyStyle(plain);
      for (const [name, value] of Object.entries(view.props))
        if (value != null && Object.hasOwn(setters, name)) setters[name]!(box, value);
    }
    const written = isText(view) || isInput(view);
    if (written) {
      box.setMeasureFunc((room, mode) => measureText(view, mode === MeasureMode.Undefined ? Infinity : room));
      box.markDirty();
    }
    const inner = written ? [] : view.children.map(boxOf);
    if (inner.length !== known?.inner.length || inner.some((child, at) => child !== known.inner[at])) {
      known?.inner.forEach((child) => box.removeChild(child));
      inner.forEach((child, at) => box.insertChild(child, at));
    }
    boxes.set(view.tag, { view, box, inner });
    return box;
  }

  function layOut() {
    if (places) return places;
    const all = (places = new Map<number, Placed>());
    boxOf(root).calculateLayout(SCREEN.width, SCREEN.height);
    (function place(view: View, parent?: Placed) {
      if (view.props.display === 'none') return;
      const { left: x, top: y, width, height } = boxOf(view).getComputedLayout();
      const page = { pageX: x + (parent?.pageX ?? 0), pageY: y + (parent?.pageY ?? 0) };
      const placed = { view, parent, x, y, width, height, ...page };
      all.set(view.tag, placed);
      if (!isText(view) && !isInput(view)) for (const child of view.children) place(child, placed);
    })(root);
    return all;
  }

  const send = (view: View, type: string, event: object = {}) =>
    dispatch(view.owner, type, { target: view.tag, ...event });

  function tellLayouts() {
    for (const { view, x, y, width, height } of layOut().values()) {
      const layout = { x, y, width, height };
      if (told.get(view.tag) === JSON.stringify(layout)) continue;
      told.set(view.tag, JSON.stringify(layout));
      if (view.props.onLayout) send(view, 'topLayout', { layout });
      if (view.name === 'RNCSafeAreaProvider') send(view, 'topInsetsChange', SAFE_AREA);
    }
  }

  function frameOf({ tag }: View) {
    const { x = 0, y = 0, width = 0, height = 0, pageX = 0, pageY = 0 } = layOut().get(tag) ?? {};
    return { x, y, width, height, pageX, pageY };
  }
  type Measured = (...frame: number[]) => void;
  const measuring = {
    measure: (view: View, done: Measured) => done(...Object.values(frameOf(view))),
    measureLayout(view: View, outer: View, _failed: unknown, done: Measured) {
      const [own, other] = [frameOf(view), frameOf(outer)];
      done(own.pageX - other.pageX, own.pageY - other.pageY, own.width, own.height);
    },
    measureInWindow: (view: View, done: Measured) => measuring.measureLayout(view, root, undefined, done),
    getBoundingClientRect(view: View) {
      const { pageX, pageY, width, height } = frameOf(view);
      return [pageX, pageY, width, height];
    },
  };

  const cloned = (view: View, children: View[], props?: Props) => ({
    ...view,
    children,
    props: props ? { ...view.props, ...props } : view.props,
  });
  const renderer = {
    ...measuring,
    createNode: (tag: number, name: string, _root: number, props: Props | null, owner: object): View => ({
      tag,
      name,
      props: props ?? {},
      children: [],
      owner,
    }),
    cloneNodeWithNewChildren: (view: View) => cloned(view, []),
    cloneNodeWithNewProps: (view: View, props: Props) => cloned(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => cloned(view, [], props),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot(_root: number, children: View[]) {
      root = { ...root, children };
      places = undefined;
      later(tellLayouts);
    },
    registerEventHandler: (handler: typeof dispatch) => (dispatch = handler),
    findShadowNodeByTag_DEPRECATED: (tag: number) => boxes.get(tag)?.view,
  };

  return {
    renderer,
    measuring,
    send,
    placed: () => [...layOut().values()],
    free() {
      for (const { box } of boxes.values()) {
        box.unsetMeasureFunc();
        box.free();
      }
      plain.free();
    },
  };
}
