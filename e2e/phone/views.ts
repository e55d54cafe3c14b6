// Stands in for the native half of React Native's renderer: keeps the views, measures them and sends their events.
import { createLayout, SAFE_AREA, SCREEN, type Placed, type Props, type View } from './layout';

export function createViews(later: (work: () => void) => void) {
  const { placeAll, viewOf, free } = createLayout();
  let root: View = { tag: 1, name: 'Root', props: SCREEN, children: [], owner: {} };
  let places: Map<number, Placed> | undefined;
  let dispatch: (owner: object, type: string, event: object) => void;
  /** The layout that each view was last told. */
  const told = new Map<number, string>();

  const layOut = () => (places ??= placeAll(root));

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
    findShadowNodeByTag_DEPRECATED: viewOf,
  };

  return { renderer, measuring, send, placed: () => [...layOut().values()], free };
}
export type Views = ReturnType<typeof createViews>;
