import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, BackHandler } from 'react-native';
import { GestureDetector, type TapGesture } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';

import { handleDeepLink } from '@/app/links/linkSources';
import { navigationRef } from '@/app/navigation/navigation';
import type { EndpointKey } from '@/constants/endpoints';
import { ActRoutes, Routes, type RouteName } from '@/constants/routes';
import { logoutUser } from '@/store/account/logout';
import type { AppStore } from '@/store/makeStore';
import { setCsatPollTopUpsVisibility, setHasSentTwice } from '@/store/ui/slice';
import type { Act } from '@/testing/money/acts';
import { portfolios } from '@/testing/money/portfolios';
import { transfers } from '@/testing/money/transfers';
import type { Step } from '@/testing/money/tryEach';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

const NOTICE = /counts once\. To get another one, send it again\.$/;
/** In milliseconds. */
const MOMENT = 300;
/** By then a success page has left by itself. */
const PAUSE = 25_000;

const find = () => screen.queryAllByText(NOTICE);
const route = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2026-03-04T15:00:00Z'),
    advanceTimers: true,
    doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
  }),
);
afterEach(() => jest.useRealTimers());

async function pass(milliseconds: number) {
  for (let time = 0; time < milliseconds; time += MOMENT) {
    act(() => jest.advanceTimersByTime(MOMENT));
    await settle();
  }
}

/** Loses the answer, and sends the same again from the form, opened anew. */
async function sendTwice({ as, open, prepare, fill = [], send, request }: Step) {
  const { backend } = await open(as, (fresh) => prepare?.(fresh));
  const doAll = async (acts: readonly Act[]) => {
    for (const one of acts) {
      for (let wait = 0; wait < 10 && !one.find(); wait += 1) await pass(MOMENT);
      const target = one.find();
      if (target) act(() => void one.do(target, backend));
      await pass(MOMENT);
    }
  };
  const opened = navigationRef.getRootState()?.routes.at(1);
  backend.faults.next(request.split(' ')[1] as EndpointKey, { method: 'POST', answer: 'lost' });
  await doAll([...fill, ...send]);
  backend.clock.advance('1 minute');
  await openInstead(opened?.name as RouteName, opened?.params);
  expect(find()).toHaveLength(0);
  await doAll([...fill, ...send]);
}

const press = (name: string) => () => {
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
};

test.each<[string, Step, RouteName, () => void]>([
  [
    'a success above its page',
    transfers['adding brokerage cash on a portfolio’s page'],
    Routes.ACTIVE_PORTFOLIO,
    press('Back'),
  ],
  [
    'one that leads to another page',
    transfers['a withdrawal to the bank'],
    Routes.TRANSACTIONS,
    press('Back'),
  ],
  [
    'one that is a page',
    transfers['a deposit that was sent'],
    Routes.COMMON_HOME_TAB,
    press('Notifications'),
  ],
  ['another form', portfolios['a portfolio with a first deposit'], Routes.ADD_FUNDS, press('Back')],
])('with %s, it stays until its reader goes on', async (_, step, lastPage, goOn) => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await sendTwice(step);
  expect(find()).not.toHaveLength(0);
  await pass(PAUSE);
  expect([route(), find().length]).toEqual([lastPage, 1]);
  expect(announce.mock.calls.filter(([text]) => NOTICE.test(text))).toHaveLength(1);
  act(goOn);
  await pass(MOMENT);
  expect(route()).not.toBe(lastPage);
  expect(find()).toHaveLength(0);
});

function tapBesideSheet() {
  const taps = screen
    .UNSAFE_getAllByType(GestureDetector)
    .map(({ props }) => props.gesture as TapGesture)
    .filter(({ handlerName }) => handlerName === 'TapGestureHandler');
  fireGestureHandler(taps.at(-1) as TapGesture);
}

test.each<[string, Step, () => void]>([
  ['a page', transfers['adding brokerage cash on a portfolio’s page'], press('Okay')],
  ['a sheet', transfers['a currency exchange'], press('Close')],
  ['a sheet', transfers['a currency exchange'], tapBesideSheet],
])('it stands on a success that is %s of its own, and goes with it', async (_, step, goOn) => {
  await sendTwice(step);
  await pass(MOMENT);
  const page = route();
  expect(find()).toHaveLength(2);
  act(goOn);
  await pass(2 * MOMENT);
  expect([route(), find().length]).toEqual([page, 0]);
});

test.each<[string, RouteName, (store: AppStore) => void]>([
  ['they open', Routes.ACTIVE_PORTFOLIO, press('Add funds')],
  [
    'the app opens',
    ActRoutes.TAB_HOME,
    ({ dispatch }) => void dispatch(setCsatPollTopUpsVisibility(true)),
  ],
])('to close a sheet that %s later is no step', async (_, name, openSheet) => {
  const { store } = await openScreen('mei', name as 'ActivePortfolio', { portfolioId: 100_107 });
  act(() => void store.dispatch(setHasSentTwice(true)));
  await pass(4 * MOMENT);
  act(() => openSheet(store));
  await pass(2 * MOMENT);
  expect(find()).toHaveLength(2);
  act(press('Close'));
  await pass(2 * MOMENT);
  expect(find()).toHaveLength(1);
});

test.each<[string, (listeners: readonly (() => unknown)[]) => void]>([
  ['the phone’s back button', (listeners) => listeners.toReversed().some((listener) => listener())],
  [
    'a swipe',
    () => {
      const page = screen.UNSAFE_getAllByType('RNSScreen' as never).at(-1) as never;
      fireEvent(page, 'willDisappear', {});
      fireEvent(page, 'dismissed', { nativeEvent: { dismissCount: 1 } });
    },
  ],
])('%s is a step of its reader, too', async (_, goBack) => {
  const listeners: (() => unknown)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((__, listener) => {
    listeners.push(() => listener({ type: 'hardwareBackPress', timeStamp: 0 }));
    return { remove: () => {} };
  });
  const { store } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  act(() => void store.dispatch(setHasSentTwice(true)));
  act(() => goBack(listeners));
  await settle();
  expect([route(), find().length]).toEqual([Routes.COMMON_HOME_TAB, 0]);
});

test.each<[string, RouteName, () => void]>([
  [
    'in a text',
    Routes.PORTFOLIO_CARDS,
    () => fireEvent.press(screen.getByRole('link', { name: 'Managed portfolios.' })),
  ],
  [
    'from outside',
    ActRoutes.NEWS,
    () => handleDeepLink('https://www.ovra.example/goto/ActNews?isAt=true'),
  ],
])('a link %s is one, too', async (_, target, follow) => {
  const { store } = await openScreen('mei', Routes.KIDS_PORTFOLIO_SUCCESS, {
    portfolioId: 100_101,
    childName: 'Ada',
  });
  act(() => void store.dispatch(setHasSentTwice(true)));
  act(follow);
  await pass(3 * MOMENT);
  expect([route(), find().length]).toEqual([target, 0]);
});

test('it stays until it is closed, and is told to nobody else', async () => {
  const { store } = await openScreen('mei', ActRoutes.NOTIFICATIONS);
  const tell = () => act(() => void store.dispatch(setHasSentTwice(true)));
  tell();
  act(() => jest.advanceTimersByTime(60_000));
  expect(find()).toHaveLength(1);
  act(press('Close'));
  expect(find()).toHaveLength(0);

  tell();
  await act(() => store.dispatch(logoutUser()));
  await settle();
  expect(find()).toHaveLength(0);
});
