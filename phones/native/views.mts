/*
 * Keeps React's tree of native views in memory and plays the phone's part in sending events.
 * Scripts hold empty handles, and a WeakMap leads from these to the views. A clone is a new view
 * under the old tag, and `latest` leads from a tag to the newest one. React fills a child set,
 * `completeRoot` makes it the tree that is shown, and views that are new there are told so. Events
 * go through `send` to the one registered handler.
 */
import type { Device } from '../device.mts';
import type { Answers } from '../modules.mts';

export const WIDTH = 412;
const HEIGHT = 915;
/** In milliseconds. Prices are drawn at most four times a second. */
const REST = 80;
/**
 * Left, top, width and height of whatever is measured. `tellNew` reports the same numbers as the
 * layout.
 */
const BOX = [0, 0, WIDTH, 100] as const;

interface Props {
  text?: string;
  [name: string]: unknown;
}
/** One native view. Each change makes a copy of it, as the phone's renderer does it. */
export interface View {
  tag: number;
  type: string;
  props: Props;
  /** By which React knows it */
  instance: object;
  children: View[];
}
type Handle = object;
type Handler = (instance: object, type: string, event: object) => void;

/**
 * What a user does by hand, which React should handle at once. The start of the name decides:
 * `topPressIn` and `topTouchEnd` match, `topLayout` doesn't.
 */
const isTouch = /^top(Touch|Press|Change|Focus|Blur|SubmitEditing|EndEditing|KeyPress|Click)/;

/**
 * Only raw text views carry text. The parts are joined with nothing between them: `Pay` and `now`
 * give `Paynow`.
 */
export const textOf = ({ type, props, children }: View): string =>
  type === 'RCTRawText' ? (props.text ?? '') : children.map(textOf).join('');

/** The tree of views, in memory: nothing is drawn, and everything is as wide as the phone. */
export function createViews({ engine, enter, later }: Device) {
  const views = new WeakMap<Handle, View>();
  const latest = new Map<number, View>();
  const roots = new Map<number, View[]>();
  // Goes by tag and not by view, so a clone isn't announced as new again.
  const told = new Set<number>();
  /** What the screen reader has been led to */
  const led: string[] = [];
  let handler: Handler | undefined;
  let priority = 0;
  let lastDrawn = 0;

  /** Scripts get an empty object. */
  const toHandle = (view: View) => {
    const handle = new engine.scope.Object();
    views.set(handle, view);
    // The newest view of a tag is the one made last, even if React hasn't put it into a root yet.
    latest.set(view.tag, view);
    return handle;
  };
  const viewOf = (handle: Handle) => {
    const view = views.get(handle);
    if (!view) throw new Error('This is no view');
    return view;
  };
  // The list of children is copied, so appending to the clone leaves the older view as it was; the
  // children themselves are shared. Changes are spread last and win.
  const copy = (handle: Handle, changes: Partial<View> = {}) => {
    const view = viewOf(handle);
    return toHandle({ ...view, children: [...view.children], ...changes });
  };

  /** What happens to a view, as the phone tells it */
  const send = ({ tag, instance }: View, type: string, event: object = {}) => {
    // Set before the handler is called, because React reads it through
    // `unstable_getCurrentEventPriority` while handling the event.
    priority = isTouch.test(type) ? 1 : 0;
    // The view passed in may be an older copy, so the instance is taken from the newest one with
    // its tag. Fields of the event come last and could replace `target`.
    enter(() => handler?.(latest.get(tag)?.instance ?? instance, type, { target: tag, ...event }));
    priority = 0;
  };

  /** What a native view tells by itself once it is there */
  const tellNew = (view: View) => {
    const { tag, type, props, children } = view;
    if (!told.has(tag)) {
      told.add(tag);
      if (props.onLayout)
        send(view, 'topLayout', { layout: { x: 0, y: 0, width: WIDTH, height: 100 } });
      if (type === 'RNCSafeAreaProvider')
        send(view, 'topInsetsChange', {
          insets: { top: 24, left: 0, bottom: 24, right: 0 },
          frame: { x: 0, y: 0, width: WIDTH, height: HEIGHT },
        });
      if (type === 'RNSScreen')
        for (const event of ['topWillAppear', 'topAppear']) send(view, event);
      if (type === 'RCTModalHostView') send(view, 'topShow');
    }
    // Goes on below views that were told before, since new children can turn up under an old
    // parent.
    children.forEach(tellNew);
  };

  const manager = {
    // Missing props become an empty object, so that later reads such as `props.onLayout` don't
    // fail.
    createNode: (tag: number, type: string, _: number, props: Props, instance: object) =>
      toHandle({ tag, type, props: props ?? {}, instance, children: [] }),
    cloneNode: (handle: Handle) => copy(handle),
    // The new children are appended afterwards.
    cloneNodeWithNewChildren: (handle: Handle) => copy(handle, { children: [] }),
    // Only props that changed are expected here: those not named keep their old value.
    cloneNodeWithNewProps: (handle: Handle, props: Props) =>
      copy(handle, { props: { ...viewOf(handle).props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (handle: Handle, props: Props) =>
      copy(handle, { children: [], props: { ...viewOf(handle).props, ...props } }),
    createChildSet: (): View[] => [],
    appendChild: (parent: Handle, child: Handle) => {
      // Changes the parent in place and takes the child's view as it is now. A later clone of the
      // child won't show up here.
      viewOf(parent).children.push(viewOf(child));
      return parent;
    },
    appendChildToSet: (set: View[], child: Handle) => void set.push(viewOf(child)),
    // Replaces the whole tree of this root. The telling waits and reads the root again when due:
    // after two quick commits both rounds walk the newer tree, and `told` keeps the second from
    // repeating anything.
    completeRoot: (root: number, set: View[]) => {
      roots.set(root, set);
      lastDrawn = Date.now();
      later(() => roots.get(root)?.forEach(tellNew));
    },
    registerEventHandler: (next: Handler) => {
      handler = next;
    },
    // Focus and blur are turned into the events a phone would send back; other commands do
    // nothing.
    dispatchCommand: (handle: Handle, command: string) => {
      const event = { focus: 'topFocus', blur: 'topBlur' }[command];
      if (event) later(() => send(viewOf(handle), event));
    },
    // Keeps the text as it is at this moment; later changes to the view don't alter the record.
    sendAccessibilityEvent: (handle: Handle) => void led.push(textOf(viewOf(handle))),
    // Gives a new handle to the same view, or undefined for an unknown tag.
    findShadowNodeByTag_DEPRECATED: (tag: number) => {
      const view = latest.get(tag);
      return view && toHandle(view);
    },
    setIsJSResponder: () => undefined,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => priority,
  };
  // A script may hold the handle of an older clone, so reading goes by tag to the newest view.
  const now = (handle: Handle) => latest.get(viewOf(handle).tag) ?? viewOf(handle);
  const dom: Answers = {
    getChildNodes: (handle: Handle) => now(handle).children.map(({ instance }) => instance),
    getTextContent: (handle: Handle) => textOf(now(handle)),
    linkRootNode: () => null,
    // After the box come the place on the page, so the callback gets 0, 0, 412, 100, 0, 0.
    measure: (_: Handle, done: (...box: number[]) => void) => done(...BOX, 0, 0),
    measureLayout: (_: Handle, to: Handle, fail: () => void, done: (...box: number[]) => void) =>
      done(...BOX),
  };
  // It rests once more than 80 ms have passed since the last `completeRoot`; exactly 80 isn't
  // enough. Before the first one it counts as resting.
  return { manager, dom, roots, led, send, isResting: () => Date.now() - lastDrawn > REST };
}
export type Views = ReturnType<typeof createViews>;
