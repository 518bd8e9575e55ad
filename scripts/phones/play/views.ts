import type { NativeModule } from './modules';
import { type Phone, SCREEN } from './phone';

/** A view as React hands it over. Views never change: each change comes as a new tree of new views with the old tags. */
export interface View {
  tag: number;
  type: string;
  props: Record<string, unknown>;
  /** What the app's events name as their target. */
  target: unknown;
  children: View[];
}

type Props = View['props'];
type Dispatch = (target: unknown, event: string, payload: object) => void;

/** React draws the answer to a touch before anything else. */
const PRIORITIES = { discrete: 2, continuous: 8, default: 32, idle: 268435456 };
const DISCRETE = /^top(Touch|Focus|Blur|Change)/;

const FILLS_SCREEN = /Scroll|RNSScreen|SafeArea|Map|Modal/;
/** Points */
const ROW = 50;

/** Nothing is laid out. A view is as large as its style says, else as wide as the screen, and as high as a row or a page. */
export function sizeOf({ type, props }: View): [width: number, height: number] {
  const { width, height, flex } = props;
  const isPage = FILLS_SCREEN.test(type) || flex === 1;
  return [
    typeof width === 'number' ? width : SCREEN.width,
    typeof height === 'number' ? height : isPage ? SCREEN.height : ROW,
  ];
}

function mergeProps(old: Props, changed: Props = {}): Props {
  const merged = { ...old, ...changed };
  for (const name in changed) if (changed[name] === null) delete merged[name];
  return merged;
}

/** The views of all windows, each with those that it lies in, from the lowest to the one on top. */
export type Placed = [view: View, around: View[]];

export function* walkViews(views: View[], around: View[] = []): Generator<Placed> {
  for (const view of views) {
    yield [view, around];
    yield* walkViews(view.children, [...around, view]);
  }
}

/** What React draws with on phones. */
export function playViews(phone: Phone, onChange: () => void) {
  let tree: View[] = [];
  let dispatch: Dispatch = () => undefined;
  let priority = PRIORITIES.default;

  const find = (tag: number) => {
    for (const [view] of walkViews(tree)) if (view.tag === tag) return view;
    return undefined;
  };
  const measure = (view: View, answer: (...box: number[]) => void) =>
    phone.later(() => answer(0, 0, ...sizeOf(view), 0, 0));

  const manager: NativeModule = {
    createNode: (tag: number, type: string, _root: number, props: Props, target: unknown): View => ({
      tag,
      type,
      props: mergeProps({}, props),
      target,
      children: [],
    }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: View, props: Props): View => ({
      ...view,
      props: mergeProps(view.props, props),
      children: [...view.children],
    }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props): View => ({
      ...view,
      props: mergeProps(view.props, props),
      children: [],
    }),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => {
      view.children.push(child);
      return view;
    },
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (_root: number, views: View[]) => {
      tree = views;
      phone.later(onChange);
    },
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    measure,
    measureInWindow: measure,
    dispatchCommand: (view: View, command: string, [, text]: unknown[]) => {
      if (command === 'setTextAndSelection' && text !== null) view.props.text = text;
    },
    unstable_DefaultEventPriority: PRIORITIES.default,
    unstable_DiscreteEventPriority: PRIORITIES.discrete,
    unstable_ContinuousEventPriority: PRIORITIES.continuous,
    unstable_IdleEventPriority: PRIORITIES.idle,
    unstable_getCurrentEventPriority: () => priority,
  };
  return {
    manager,
    /** The same views, as the newer parts of React Native ask for them. */
    dom: { measure },
    tree: () => tree,
    /** Something happened to a view. It may have been drawn anew since the caller found it. */
    send: ({ tag }: View, event: string, payload: object = {}) => {
      const view = find(tag);
      if (!view) return;
      priority = DISCRETE.test(event) ? PRIORITIES.discrete : PRIORITIES.default;
      phone.enter(() => dispatch(view.target, event, { ...payload, target: tag }));
      priority = PRIORITIES.default;
    },
  };
}

export type Views = ReturnType<typeof playViews>;
