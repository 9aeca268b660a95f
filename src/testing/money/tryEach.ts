import { act, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import type { RouteArgs } from '@/app/navigation/routeParams';
import { findOutages } from '@/app/product/outages';
import type { EndpointKey } from '@/constants/endpoints';
import { type RouteName, Routes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { logoutUser } from '@/store/account/logout';
import { getIsUserAuthenticated } from '@/store/ui/selectors';
import { loadPortfolios } from '@/store/user/accountThunks';
import { openInstead, openScreen, type Prepare } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { logIn } from '@/testing/signIn';
import { toasts as queue } from '@/ui/feedback/toastQueue';
import type { Backend } from '@backend/index';

import type { Act } from './acts';

type Text = string | RegExp;
type Possessions = ReturnType<Backend['possessions']>;
type Method = 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A step that moves money or places an order. */
export interface Step {
  as: string;
  prepare?: Prepare;
  open: (as: string, prepare: Prepare) => ReturnType<typeof openScreen>;
  /** From the open screen to the form as it is confirmed. */
  fill?: readonly Act[];
  /** The same, where the form looks different once the first try has been carried out. */
  fillAnew?: readonly Act[];
  /** From that form to the request, which the last of them sends. */
  send: readonly Act[];
  request: `${Method} ${EndpointKey}`;
  /** One more, each time that it happens. */
  count: (owned: Possessions, customer: ReturnType<Backend['customer']>) => number;
  /** What the customer reads then, or the screen that opens, and never before. */
  done: Text;
  /** That is the state of a record, which is also right when only the answer to this request is missing. */
  isState?: boolean;
  /** It shows on no page that is open, or the request itself tells how it looks now. */
  isSeenLater?: boolean;
  /** What they read when nobody knows whether it has happened. */
  unknown?: Text;
  /** Nobody can send the same a second time: what it is about is gone. */
  isUnique?: boolean;
}

export type Steps = Record<string, Step>;

export const at =
  <Name extends RouteName>(route: Name, ...params: RouteArgs<Name>): Step['open'] =>
  (as, prepare) =>
    openScreen(as, route, ...([params[0], prepare] as never));

const NOW = new Date('2026-03-04T15:00:00Z');
/** The app still knows what it sent the day before, and New York is open. */
const NEXT_DAY = new Date('2026-03-05T14:45:00Z');
/** In milliseconds: enough for a sheet to open. */
const MOMENT = 300;
const EXPIRED = /^Your session (is|has) expired|^你的登入時效已過/;
const OUTDATED = /^We couldn’t load the latest state|^未能載入最新狀態/;
const UNKNOWN = /^We couldn’t confirm whether this went through/;
const DONE = /^Your (request has gone through|order has been placed)/;

async function pass(milliseconds: number) {
  act(() => jest.advanceTimersByTime(milliseconds));
  await settle();
}

/** Prices and the days that forms propose are others by then. */
async function waitForNextDay(backend: Backend) {
  jest.setSystemTime(NEXT_DAY);
  backend.clock.set(NEXT_DAY.getTime());
  await settle();
}

async function findTarget({ find }: Act) {
  for (let wait = 0; wait < 10 && !find(); wait += 1) await pass(MOMENT);
  return find();
}

async function doAll(acts: readonly Act[], backend: Backend, times = 1) {
  for (const [index, one] of acts.entries()) {
    const target = await findTarget(one);
    if (!target)
      throw new Error(`Number ${index + 1} of ${acts.length} isn’t in: ${words().join(' | ')}`);
    const isLast = index === acts.length - 1;
    act(() => {
      for (let tap = 0; tap < (isLast ? times : 1); tap += 1) one.do(target, backend);
    });
    await pass(MOMENT);
  }
}

/** What the line between app and backend does to the requests from now on. */
interface Weather {
  failsReads?: boolean;
  /** Of the next answer to a change only the status arrives. */
  emptiesAnswer?: boolean;
  /** There was more to it. */
  hasEmptied?: boolean;
}

/** As a browser, it repeats a request by itself when the connection closes before the answer. */
function putLineBetween(backend: Backend, weather: Weather) {
  const { fetch } = backend;
  backend.fetch = async (request) => {
    if (weather.failsReads && request.method === 'GET')
      return Response.json({ message: 'Not now.' }, { status: 500 });
    const again = request.clone();
    const answer = await fetch(request).catch(() => fetch(again));
    if (request.method === 'GET' || !weather.emptiesAnswer) return answer;
    weather.emptiesAnswer = false;
    weather.hasEmptied = (await answer.clone().text()) !== '';
    return weather.hasEmptied ? Response.json({}) : answer;
  };
}

let toasts: { text: string; type?: string }[] = [];
/** The name of the open page, what stands on it and what has floated over it. */
const words = () => [
  navigationRef.getCurrentRoute()?.name ?? '',
  ...toasts.map(({ text }) => text),
  ...screen.queryAllByText(/./).map((node) => [node.props.children].flat().join('')),
];
const isIn = (text: Text) => (word: string) =>
  typeof text === 'string' ? word === text : text.test(word);
async function expectShown(text: Text, or = text) {
  const isShown = () => words().some((word) => isIn(text)(word) || isIn(or)(word));
  for (let wait = 0; wait < 10 && !isShown(); wait += 1) await pass(MOMENT);
  if (!isShown()) throw new Error(`Instead of "${String(text)}" there is: ${words().join(' | ')}`);
}
function expectHidden(text: Text) {
  if (words().some(isIn(text))) throw new Error(`"${String(text)}" is untrue.`);
}

const isLoggedIn = () => getIsUserAuthenticated(getStore().getState());

async function start(step: Step) {
  const { as, open, prepare, fill = [], fillAnew = fill, send, count } = step;
  const weather: Weather = {};
  const { backend, store } = await open(as, (fresh) => {
    prepare?.(fresh);
    putLineBetween(fresh, weather);
  });
  // As the home has, which isn't drawn here.
  act(() => store.dispatch(loadPortfolios()));
  const opened = navigationRef.getRootState()?.routes.at(1);
  await doAll(fill, backend);
  const [method, key] = step.request.split(' ') as [Method, EndpointKey];
  let arrivals = 0;
  backend.faults.next(key, { method, when: () => (arrivals += 1) < 0 });
  const owned = () => count(backend.possessions(as), backend.customer(as));
  const before = owned();
  return {
    backend,
    store,
    weather,
    send: (times?: number) => doAll(send, backend, times),
    untilSent: async () => {
      for (let wait = 0; wait < 10 && arrivals === 0; wait += 1) await pass(MOMENT);
    },
    openAnew: async () => {
      if (!opened) throw new Error('Nothing is open above the home.');
      // What the first try has made is there by now.
      act(() => store.dispatch(loadPortfolios()));
      await openInstead(opened.name as RouteName, opened.params);
      await doAll(
        fillAnew.map((one) => one.rewritten ?? one),
        backend,
      );
    },
    next: (fault: Parameters<Backend['faults']['next']>[1]) =>
      backend.faults.next(key, { method, ...fault }),
    expectCount: (times: number) => {
      // Else its endpoint or method is another, and nothing was tried.
      if (times > 0) expect(arrivals).toBeGreaterThan(0);
      expect(owned() - before).toBe(times);
      backend.check();
    },
  };
}

const OPENED_ANEW = 'the same form, opened anew the day after a lost answer';
const SESSION_ENDED = 'the same after a lost answer, a session that has ended and the next login';
const LOGGED_OUT = 'the same after a lost answer, a logout and the next login';

/** Sends it once, though the answer to the first try doesn't prove that it was done, nor that it wasn't. */
async function trySendingAgain(step: Step, fault: Parameters<Backend['faults']['next']>[1]) {
  const { backend, next, send, expectCount } = await start(step);
  next({ answer: 'lost', ...fault });
  await send();
  const { unknown = UNKNOWN } = step;
  await expectShown(unknown);
  expect(toasts.filter(({ type, text }) => type !== 'warning' && !isIn(unknown)(text))).toEqual([]);
  if (!step.isState) expectHidden(step.done);
  expectCount(1);
  // Time to look there, and for another code.
  backend.clock.advance('1 minute');
  await pass(1000);
  if (!step.send[0]?.find()) return;
  await send();
  await expectShown(step.done);
  expectCount(1);
}

const tries: Record<string, (step: Step) => Promise<void>> = {
  'a second tap': async (step) => {
    const { send, expectCount } = await start(step);
    await send(2);
    await expectShown(step.done);
    expectCount(1);
  },
  'a refresh that fails afterwards': async (step) => {
    const { weather, next, send, expectCount } = await start(step);
    next({
      when: () => {
        weather.failsReads = true;
        return false;
      },
    });
    await send();
    await expectShown(step.done);
    expect(toasts.filter(({ type }) => type === 'error')).toEqual([]);
    // What they see now is from before.
    if (!step.isSeenLater) await expectShown(OUTDATED);
    expect(isLoggedIn()).toBe(true);
    expectCount(1);
  },
  // The browser repeats it by itself.
  'an answer that is lost': (step) => trySendingAgain(step, { times: 2 }),
  'an error after the work is done': (step) => trySendingAgain(step, { status: 500, body: {} }),
  [OPENED_ANEW]: async (step) => {
    const { backend, next, send, openAnew, expectCount } = await start(step);
    next({ answer: 'lost', times: 2 });
    await send();
    await expectShown(step.unknown ?? UNKNOWN);
    await waitForNextDay(backend);
    await openAnew();
    await send();
    await expectShown(step.done);
    expectCount(1);
  },
  [SESSION_ENDED]: async (step) => {
    const { backend, store, next, send, openAnew, expectCount } = await start(step);
    next({ answer: 'lost', times: 2 });
    await send();
    await expectShown(step.unknown ?? UNKNOWN);
    await waitForNextDay(backend);
    await openAnew();
    next({ status: 401 });
    await send();
    await pass(3000);
    backend.clock.advance('1 minute');
    await act(() => logIn(store, backend, step.as));
    await openAnew();
    await send();
    await expectShown(step.done);
    expectCount(1);
  },
  [LOGGED_OUT]: async (step) => {
    const { backend, store, next, send, openAnew, expectCount } = await start(step);
    next({ answer: 'lost', times: 2 });
    await send();
    await expectShown(step.unknown ?? UNKNOWN);
    await waitForNextDay(backend);
    await act(() => store.dispatch(logoutUser()));
    await act(() => logIn(store, backend, step.as));
    act(() => store.dispatch(loadPortfolios()));
    await openAnew();
    await send();
    await expectShown(step.done);
    expectCount(1);
  },
  'an answer that proves nothing': async (step) => {
    const { weather, next, send, untilSent, expectCount } = await start(step);
    next({
      when: () => {
        weather.emptiesAnswer = true;
        return false;
      },
    });
    await send();
    await untilSent();
    await expectShown(weather.hasEmptied ? (step.unknown ?? UNKNOWN) : step.done);
    expectCount(1);
  },
  'the notice of a lost connection above it': async (step) => {
    const { next, send, untilSent, expectCount } = await start(step);
    next({ delay: 1000 });
    await send();
    await untilSent();
    act(() => navigationRef.navigate(Routes.NO_INTERNET_CONNECTION));
    await pass(2000);
    act(() => {
      if (navigationRef.getCurrentRoute()?.name === Routes.NO_INTERNET_CONNECTION)
        navigationRef.goBack();
    });
    await expectShown(step.done);
    expectCount(1);
  },
  'an outage that takes its page away': async (step) => {
    const { backend, store, next, send, untilSent, expectCount } = await start(step);
    let release = () => {};
    next({ delay: new Promise<void>((resolve) => (release = resolve)) });
    await send();
    await untilSent();
    const customer = backend.customer(step.as);
    customer.impactedServices = ['FMS', 'TAVREL'];
    act(() => store.dispatch(findOutages()));
    await pass(MOMENT);
    // It was taken on before.
    customer.impactedServices = [];
    release();
    await pass(MOMENT);
    // Where a second try does no harm, nobody needs to hear of the first.
    if (!step.unknown) await expectShown(step.done, DONE);
    expectCount(1);
  },
  'a restart of the backend, with which the session has ended': async (step) => {
    const { backend, send, expectCount } = await start(step);
    backend.reset();
    step.prepare?.(backend);
    await send().catch(() => {});
    expectHidden(step.done);
    for (let wait = 0; wait < 10 && isLoggedIn(); wait += 1) await pass(1000);
    await expectShown(Routes.LOGIN_PASSWORD);
    expectHidden(step.done);
    expect(toasts).toEqual([expect.objectContaining({ text: expect.stringMatching(EXPIRED) })]);
    expectCount(0);
  },
};

export function tryEach(steps: Steps) {
  beforeEach(() => {
    jest.useFakeTimers({
      now: NOW,
      advanceTimers: true,
      doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
    });
    toasts = [];
    jest.spyOn(queue, 'add').mockImplementation((toast) => void toasts.push(toast));
  });
  afterEach(() => jest.useRealTimers());

  describe.each(Object.entries(steps))('%s', (_, step) => {
    const fitting = Object.entries(tries).filter(
      ([name]) => !(step.isUnique && [OPENED_ANEW, SESSION_ENDED, LOGGED_OUT].includes(name)),
    );
    test.each(fitting)('%s', (__, tryIt) => tryIt(step));
  });
}
