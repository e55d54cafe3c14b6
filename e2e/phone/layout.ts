// Stands in for React Native's native layout: styles go to Yoga, as on phones, and texts are measured by rule of thumb.
import Yoga, { Align, Display, Edge, Errata, FlexDirection, Gutter, Justify, MeasureMode } from 'yoga-layout';
import { Overflow, PositionType, Wrap, type Node as Box } from 'yoga-layout';

export const SCREEN = { width: 390, height: 844 };
export const SAFE_AREA = { insets: { top: 47, right: 0, bottom: 34, left: 0 }, frame: { x: 0, y: 0, ...SCREEN } };

/** What React hands to the native side: styles are flat among the props. */
export type Props = Record<string, any>;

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
/** For each style that takes part in the layout, how Yoga is told of it. */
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

/** No font is at hand: a Chinese character is a square, any other about half as wide. */
const widthOf = (character: string) => (character > '\u2e80' ? 1 : /[ .,:]/.test(character) ? 0.28 : 0.55);

function measureText(view: View, room: number) {
  const lines = [0];
  let lineHeight = 0;
  function write({ props, children }: View, outer: Props) {
    const font = { fontSize: props.fontSize ?? outer.fontSize, lineHeight: props.lineHeight ?? outer.lineHeight };
    lineHeight = Math.max(lineHeight, font.lineHeight ?? font.fontSize * 1.3);
    const ownText = children.length ? '' : props.text || props.placeholder || '';
    for (const character of ownText) {
      const width = font.fontSize * widthOf(character);
      const used = lines.at(-1)!;
      if (character === '\n') lines.push(0);
      else if (used && used + width > room + 0.5) lines.push(width);
      else lines[lines.length - 1] = used + width;
    }
    for (const child of children) write(child, font);
  }
  write(view, { fontSize: 14 });
  const shown = Math.min(lines.length, view.props.numberOfLines || Infinity);
  return { width: Math.max(...lines), height: shown * lineHeight };
}

const config = Yoga.Config.create();
// As React Native sets it.
config.setErrata(Errata.All);

export function createLayout() {
  /** Yoga's nodes are kept by tag, so that it lays out only what has changed. */
  const boxes = new Map<number, { view: View; box: Box; inner: Box[] }>();
  const unstyled = Yoga.Node.create(config);

  function boxOf(view: View): Box {
    const known = boxes.get(view.tag);
    if (known?.view === view) return known.box;
    const box = known?.box ?? Yoga.Node.create(config);
    if (known?.view.props !== view.props) {
      box.copyStyle(unstyled);
      for (const [name, value] of Object.entries(view.props))
        if (value != null && Object.hasOwn(setters, name)) setters[name]!(box, value);
    }
    const holdsText = isText(view) || isInput(view);
    if (holdsText) {
      box.setMeasureFunc((room, mode) => measureText(view, mode === MeasureMode.Undefined ? Infinity : room));
      box.markDirty();
    }
    const inner = holdsText ? [] : view.children.map(boxOf);
    if (inner.length !== known?.inner.length || inner.some((child, at) => child !== known.inner[at])) {
      known?.inner.forEach((child) => box.removeChild(child));
      inner.forEach((child, at) => box.insertChild(child, at));
    }
    boxes.set(view.tag, { view, box, inner });
    return box;
  }

  /** Every view that is displayed, by its tag, parents first. */
  function placeAll(root: View) {
    const all = new Map<number, Placed>();
    function place(view: View, parent?: Placed) {
      if (view.props.display === 'none') return;
      const { left: x, top: y, width, height } = boxOf(view).getComputedLayout();
      const page = { pageX: x + (parent?.pageX ?? 0), pageY: y + (parent?.pageY ?? 0) };
      const placed = { view, parent, x, y, width, height, ...page };
      all.set(view.tag, placed);
      if (!isText(view) && !isInput(view)) for (const child of view.children) place(child, placed);
    }
    boxOf(root).calculateLayout(SCREEN.width, SCREEN.height);
    place(root);
    return all;
  }

  /** Yoga's memory is not collected. */
  function free() {
    for (const { box } of boxes.values()) {
      box.unsetMeasureFunc();
      box.free();
    }
    unstyled.free();
  }

  return { placeAll, viewOf: (tag: number) => boxes.get(tag)?.view, free };
}
