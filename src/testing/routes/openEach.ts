import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { errorScreens } from '@/app/errors/screens';
import { navigationRef } from '@/app/navigation/navigation';
import { OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { TRANSLATIONS } from '@/localisation/tables/en-sg';
import { getStore } from '@/store/access';
import { checkConsoleErrors } from '@/testing/consoleErrors';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

import { type Rows, withoutRow } from './rows';

/** In milliseconds: enough for what a screen draws a little later on purpose. */
const PATIENCE = 5000;

/** Their loaders rightly stay. */
const WAITING: readonly string[] = [
  // For what happens on somebody else's page
  OnboardingRoutes.SINGPASS,
  Routes.EGIRO_BANK_REDIRECTION,
  // For the cards that come into view, which nothing does here
  Routes.TAB_PORTFOLIOS,
];

const { error_fallback_screen, load_failed, not_found_screen } = TRANSLATIONS;
/** Of the error page, the page for unknown links, and whatever couldn't be loaded. */
const FAILURES = [error_fallback_screen.caption, not_found_screen.title, load_failed.retry_cta];

/** Never meant to be read: missing values, unfilled placeholders, keys. */
const GIBBERISH = /undefined|\bNaN\b|\{\{|\[object |Invalid Date|[A-Za-z]_[A-Za-z]/;
const ADDRESS = /https?:\S+/g;

/** Whole pages of others, which have no words here. */
const PAGES = ['WebView', 'Pdf'];

type State = NavigationState | PartialState<NavigationState>;
type Element = ReactTestRendererJSON;
type Node = Element | string;

/** Without the screens below the open one, and the tabs beside it. */
function childrenOf({ type, children }: Element): Node[] {
  const all = (children ?? []) as Node[];
  const screens = all.filter((child) => typeof child !== 'string' && child.type === 'RNSScreen');
  return type === 'RNSScreenStack' ? screens.slice(-1) : all;
}
const isHidden = ({ props }: Element) => props.activityState === 0 || props['aria-hidden'] === true;

function* elementsIn(node: Node): Generator<Node> {
  if (typeof node !== 'string' && isHidden(node)) return;
  yield node;
  if (typeof node !== 'string') for (const child of childrenOf(node)) yield* elementsIn(child);
}

const isBusy = ({ props }: Element) =>
  props['aria-busy'] === true ||
  props.accessibilityState?.busy === true ||
  (props.role === 'progressbar' && props['aria-valuenow'] === undefined);

const isWord = (word: unknown) => typeof word === 'string' && word !== '';
const labelsOf = ({ props }: Element) => [
  props.accessibilityLabel,
  props['aria-label'],
  props.placeholder,
];

function look() {
  const app = [screen.toJSON()].flat().flatMap((root) => (root ? [...elementsIn(root)] : []));
  // Toasts and the developers' buttons float over it.
  const stack = app.find((node) => typeof node !== 'string' && node.type === 'RNSScreenStack');
  const nodes = stack ? [...elementsIn(stack)] : [];
  const elements = nodes.filter((node) => typeof node !== 'string');
  const texts = nodes.filter(isWord) as string[];
  const words = [...texts, ...(elements.flatMap(labelsOf).filter(isWord) as string[])];
  // A title and a way back are no page yet.
  const isBlank = new Set(texts).size < 2 && new Set(words).size < 3;
  return {
    words,
    isBlank: isBlank && !elements.some(({ type }) => PAGES.includes(type)),
    isBusy: elements.some(isBusy),
  };
}

/** Pictures arrive too, as they do on a phone. */
const loadPictures = () =>
  act(() => {
    for (const picture of screen.UNSAFE_queryAllByType('ViewManagerAdapter_ExpoImage' as never))
      fireEvent(picture, 'load', { nativeEvent: { source: { width: 1, height: 1 } } });
  });

/** The open screen and the navigators around it, such as the dashboard and its tab. */
function openRoutes(state: State | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...openRoutes(route.state)] : [];
}

async function findFault(route: string) {
  const isWaiting = WAITING.includes(route);
  const end = Date.now() + PATIENCE;
  loadPictures();
  let page = look();
  while (!isWaiting && (page.isBusy || page.isBlank) && Date.now() < end) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
    await settle();
    loadPictures();
    page = look();
  }
  const here = openRoutes(navigationRef.getRootState());
  if (!here.includes(route)) return `leads to ${here.at(-1)}`;
  const hasFailed = FAILURES.some((text) => page.words.includes(text));
  if (hasFailed && !(route in errorScreens)) return `fails: ${page.words.join(' | ')}`;
  if (page.isBusy && !isWaiting) return 'goes on loading';
  if (page.isBlank && !isWaiting) return 'is blank';
  const gibberish = page.words.find((word) => GIBBERISH.test(word.replace(ADDRESS, '')));
  return gibberish && `shows "${gibberish}"`;
}

type Open = (route: RouteName, params?: object) => Promise<void>;

/** Opens one route after the other in the app, and says what is wrong with which. */
export async function openEach({ requests }: Backend, rows: Rows, open: Open) {
  const faults: Record<string, unknown> = { ...withoutRow };
  requests();
  for (const [route, given] of Object.entries(rows))
    try {
      const params = typeof given === 'function' ? given(getStore().getState()) : given;
      await open(route as RouteName, params);
      const fault = await findFault(route);
      const refused = requests().filter(({ status }) => status === 0 || status >= 400);
      if (fault || refused.length > 0) faults[route] = fault ?? refused;
      checkConsoleErrors();
    } catch (error) {
      faults[route] = error;
    }
  expect(faults).toEqual({});
}
