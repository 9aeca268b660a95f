import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { navigationRef } from '@/app/navigation/navigation';
import { TRANSLATIONS } from '@/localisation/tables/en-sg';

// The open page as a customer has it: without the screens below, the tabs beside it and what is hidden.

export type Element = ReactTestRendererJSON;
type Node = Element | string;
type State = NavigationState | PartialState<NavigationState>;

const { error_fallback_screen, load_failed, not_found_screen } = TRANSLATIONS;
/** Of the error page, the page for unknown links, and whatever couldn't be loaded. */
const FAILURES = [error_fallback_screen.caption, not_found_screen.title, load_failed.retry_cta];

/** Never meant to be read: missing values, unfilled placeholders, keys. */
const GIBBERISH = /undefined|\bNaN\b|\bnull\b|\{\{|\[object |Invalid Date|[A-Za-z]_[A-Za-z]/;
const ADDRESS = /https?:\S+/g;

/** Pages of others and films, which have no words here. */
const WORDLESS = ['WebView', 'Pdf', 'Video'];
const CONTROLS: readonly unknown[] = ['button', 'link', 'tab', 'checkbox', 'radio', 'switch'];
/** What stands in a bar: with nothing else, there is no page yet. */
const FRAME =
  /^(back|close|menu|help|search|chat with support|complete later|step \d of \d|your steps)$/i;

export const isElement = (node: Node): node is Element => typeof node !== 'string';
const isWord = (word: unknown): word is string => typeof word === 'string' && word.trim() !== '';
export const isHidden = ({ props }: Element) =>
  props.activityState === 0 ||
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true;
const isBusy = ({ props }: Element) =>
  props['aria-busy'] === true ||
  props.accessibilityState?.busy === true ||
  (props.role === 'progressbar' && props['aria-valuenow'] === undefined);

export function childrenOf({ type, children }: Element): Node[] {
  const all = (children ?? []) as Node[];
  if (type !== 'RNSScreenStack') return all;
  return all.filter((child) => isElement(child) && child.type === 'RNSScreen').slice(-1);
}

function* nodesIn(node: Node): Generator<Node> {
  if (isElement(node) && isHidden(node)) return;
  yield node;
  if (isElement(node)) for (const child of childrenOf(node)) yield* nodesIn(child);
}

export const textOf = (node: Node) => [...nodesIn(node)].filter(isWord).join(' ');
export const labelsOf = ({ props }: Element) =>
  [props.accessibilityLabel, props['aria-label'], props.placeholder].filter(isWord);

const wordsIn = (nodes: Node[]) => [
  ...nodes.filter(isWord),
  ...nodes.filter(isElement).flatMap(labelsOf),
];

/** The open screen and the navigators around it, such as the dashboard and its tab. */
function openRoutes(state: State | undefined): { name: string; params?: object }[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route, ...openRoutes(route.state)] : [];
}

interface Control {
  label?: string;
  text: string;
  /** Tells two with the same name apart. */
  group?: string;
}
function controlsIn(element: Element, group?: string): Control[] {
  if (isHidden(element)) return [];
  const { role } = element.props;
  const [label] = labelsOf(element);
  const own = CONTROLS.includes(role) ? [{ label, text: textOf(element), group }] : [];
  const inner = childrenOf(element).filter(isElement);
  return [...own, ...inner.flatMap((part) => controlsIn(part, role === 'group' ? label : group))];
}

export function readPage() {
  const app = [screen.toJSON()].flat().flatMap((root) => (root ? [...nodesIn(root)] : []));
  const elements = app.filter(isElement);
  // Toasts and the developers' buttons float over both.
  const stack = elements.find(({ type }) => type === 'RNSScreenStack');
  const sheet = elements.findLast(({ type }) => type === 'Modal');
  const top = sheet ?? stack;
  const inPage = [stack, sheet].flatMap((part) => (part ? [...nodesIn(part)] : []));
  const inTop = top ? [...nodesIn(top)] : [];
  const ownWords = new Set(wordsIn(inTop).filter((word) => !FRAME.test(word.trim())));
  const isWordless = inTop.some((node) => isElement(node) && WORDLESS.includes(node.type));
  const words = wordsIn(inPage);
  const root = navigationRef.getRootState();
  const routes = openRoutes(root);
  return {
    /** The screens that lie on each other, the open one last. */
    stack: root?.routes.map(({ name }) => name) ?? [],
    /** The open screen comes last. */
    routes: routes.map(({ name }) => name),
    params: routes.at(-1)?.params,
    sheet,
    /** Takes the presses. */
    top,
    elements,
    words: [...new Set([...words, ...app.filter(isWord)])],
    hasHeading: inPage.some((node) => isElement(node) && node.props.role === 'heading'),
    /** What can be pressed, in the order in which keys and screen readers come to it */
    controls: top ? controlsIn(top) : [],
    isBusy: inPage.some((node) => isElement(node) && isBusy(node)),
    isBlank: !isWordless && ownWords.size < (sheet ? 1 : 2),
    failure: FAILURES.find((text) => words.includes(text)),
  };
}

function tell(node: Node): string {
  if (!isElement(node)) return node;
  if (isHidden(node)) return '';
  const parts = node.props.role === 'img' ? labelsOf(node) : childrenOf(node).map(tell);
  return parts.join(' ');
}
/** The open page, or the sheet above it, read aloud: the sign of a change stands in its picture. */
export function tellPage() {
  const { top } = readPage();
  return top ? tell(top).replace(/\s+/g, ' ').trim() : '';
}
/** The page has these texts, each in one piece. */
export function expectPage(...texts: string[]) {
  const page = tellPage();
  for (const text of texts) expect(page).toContain(text);
}

export const findGibberish = (words: string[]) =>
  words.find((word) => GIBBERISH.test(word.replace(ADDRESS, '')));

const arrived = new WeakSet<object>();
/** Pictures arrive too, as they do on a phone. False when there was none left. */
export function loadPictures({ elements }: { elements: Element[] }) {
  const missing = elements.filter(
    ({ type, props }) =>
      type === 'ViewManagerAdapter_ExpoImage' && props.onLoad && !arrived.has(props.onLoad),
  );
  act(() => {
    for (const { props } of missing) {
      arrived.add(props.onLoad);
      props.onLoad({ nativeEvent: { source: { width: 1, height: 1 } } });
    }
  });
  return missing.length > 0;
}
