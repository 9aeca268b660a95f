import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Failure } from '@/app/request/apiAction';
import { CaptchaService } from '@/app/request/captchaService';
import { sendOnce } from '@/app/request/sendOnce';
import { API_STATUS } from '@/constants/apiStatus';
import { ApiUrls } from '@/constants/endpoints';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { LocalizationProvider } from '@/localisation/LocalizationProvider';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { logoutUser } from '@/store/account/logout';
import { sendDeposit } from '@/store/account/transferThunks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import { getPortfolios } from '@/store/portfolio/selectors';
import { deletePortfolio, updatePortfolioInfo } from '@/store/portfolio/thunks';
import type { Place } from '@/store/reloadPlace';
import type { AppThunk } from '@/store/types';
import { selectHasSentTwice, selectIsSessionEnding } from '@/store/ui/selectors';
import { settle } from '@/testing/settle';
import { logIn, signIn } from '@/testing/signIn';
import { showToast } from '@/ui/feedback/showToast';
import { type ToastRecord, toasts as queue } from '@/ui/feedback/toastQueue';
import { createBackend } from '@backend/index';

import { step, useSubmit } from './useSubmit';

jest.mock('@/ui/feedback/showToast');
beforeEach(() => jest.mocked(showToast).mockReset());
const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

const UNKNOWN =
  'We couldn’t confirm whether this went through. Please check your portfolios before you try again.';
const transfer = { amount: 100, transferType: 'PAYNOW', currency: 'SGD', isAt: true } as const;
const draft = { type: PORTFOLIO_TYPES.CORE_GROWTH, name: 'A house' };

type Create = (
  done: (answer: unknown) => void,
  failed: (failure?: Failure) => void,
) => AppThunk<unknown>;
const byAction: Create = (onSuccess, onFailure) =>
  sendOnce({ url: ApiUrls.PORTFOLIO_URL, data: draft, onSuccess, onFailure });
const byDirectCall: Create = (done, failed) => createPortfolio(draft, done, failed);
const boat: Create = (done, failed) => createPortfolio({ ...draft, name: 'A boat' }, done, failed);
const rename: Create = (done, failed) =>
  updatePortfolioInfo(100_101, { name: 'Old' }, () => done(undefined), failed);

async function setUp() {
  const backend = createBackend();
  const { store } = await signIn(backend, 'mei');
  backend.requests();
  async function openButton(create: Create, options = {}) {
    const { result, unmount } = renderHook(useSubmit, {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <LocalizationProvider>{children}</LocalizationProvider>
        </Provider>
      ),
    });
    await settle();
    const onDone = jest.fn();
    const all = { lookAt: 'portfolios', onDone, ...options } as const;
    const press = () =>
      act(() => result.current.submit((done, failed) => store.dispatch(create(done, failed)), all));
    const untilFree = () => waitFor(() => expect(result.current.isSubmitting).toBe(false));
    return { result, unmount, press, untilFree, onDone };
  }
  const countPosts = () => backend.requests().filter(({ method }) => method === 'POST').length;
  return { backend, store, openButton, countPosts };
}

describe.each([
  ['a request action', byAction],
  ['a direct call', byDirectCall],
])('over %s', (_, create) => {
  test('a second tap is swallowed, a later one is not', async () => {
    const { openButton, countPosts } = await setUp();
    const { result, press, untilFree, onDone } = await openButton(create);
    press();
    press();
    expect(result.current.isSubmitting).toBe(true);
    await untilFree();
    expect(onDone).toHaveBeenCalledTimes(1);
    expect(countPosts()).toBe(1);
    press();
    await untilFree();
    expect(countPosts()).toBe(1);
  });

  test.each([
    [{ status: 400, message: 'Too many.' }, 'Too many.'],
    [{ status: 401, message: 'Log in.' }, 'Log in.'],
    [{ answer: 'none' as const }, UNKNOWN],
    [{ status: 500, message: 'Null pointer' }, UNKNOWN],
    [{ status: 502, message: 'Bad gateway' }, UNKNOWN],
    [{ status: 504, message: 'Gateway timeout' }, UNKNOWN],
  ])('%j is told as "%s"', async (fault, text) => {
    const { backend, openButton } = await setUp();
    const { press, untilFree, onDone } = await openButton(create);
    backend.faults.next('PORTFOLIO_URL', fault);
    press();
    await untilFree();
    expect(toasts()).toEqual([text]);
    expect(onDone).not.toHaveBeenCalled();
  });

  test.each([
    ['is opened again', 0],
    ['is open twice', 1],
  ])('a screen that %s hears the answer to what it sent before', async (_, times) => {
    const { backend, openButton, countPosts } = await setUp();
    const [first, second] = [await openButton(create), await openButton(create)];
    backend.faults.next('PORTFOLIO_URL', { delay: 50 });
    first.press();
    if (times === 0) first.unmount();
    second.press();
    await second.untilFree();
    if (times === 1) await first.untilFree();
    expect(first.onDone).toHaveBeenCalledTimes(times);
    expect(second.onDone).toHaveBeenCalledTimes(1);
    expect(countPosts()).toBe(1);
  });

  test('what is answered after a logout is told to nobody', async () => {
    const { backend, store, openButton } = await setUp();
    for (const fault of [{}, { status: 401 }]) {
      const { press, onDone } = await openButton(create);
      const answer = backend.faults.hold('PORTFOLIO_URL', fault);
      press();
      await logIn(store, backend, 'siti');
      answer();
      await settle();
      expect(onDone).not.toHaveBeenCalled();
    }
    expect(toasts()).toEqual([]);
    expect(selectIsSessionEnding(store.getState())).toBe(false);
  });

  test('what went wrong is told once, although two screens wait for it', async () => {
    const { backend, openButton } = await setUp();
    const [first, second] = [await openButton(create), await openButton(create)];
    backend.faults.next('PORTFOLIO_URL', { delay: 50, status: 400, message: 'Too many.' });
    first.press();
    second.press();
    await second.untilFree();
    await first.untilFree();
    expect(toasts()).toEqual(['Too many.']);
  });
});

test('a lost answer is told and the place loaded anew, also when the screen has gone', async () => {
  const { backend, store, openButton } = await setUp();
  const onUnknown = jest.fn();
  const { press, unmount } = await openButton(byAction, { onUnknown });
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  press();
  unmount();
  await waitFor(() =>
    expect(getPortfolios(store.getState()).map(({ name }) => name)).toContain('A house'),
  );
  expect(toasts()).toEqual([UNKNOWN]);
  expect(onUnknown).not.toHaveBeenCalled();
});

const changeAt =
  (lookAt: Place) =>
  async ({ openButton }: Tools) => {
    const other = await openButton(boat, { lookAt });
    other.press();
    await other.untilFree();
  };

type Tools = Awaited<ReturnType<typeof setUp>>;
const logInAnew = ({ store, backend }: Tools) => logIn(store, backend, 'mei');
const leave = async (tools: Tools) => {
  await tools.store.dispatch(logoutUser());
  expect(keyValueStorage.getString(STORAGE_KEYS.UNANSWERED_CHANGES)).not.toMatch(/house|mei|port/);
  await logInAnew(tools);
};

const undoAnother = async ({ backend, store }: Tools) => {
  await store.dispatch(createPortfolio({ ...draft, name: 'A boat' }));
  const last = () => backend.possessions('mei').portfolios.at(-1);
  act(() => store.dispatch(deletePortfolio(last()?.id ?? 0, () => {})));
  await settle();
  expect(last()?.name).toBe('A house');
};

test.each([
  ['from another form', 1, async () => {}],
  ['after another login', 1, logInAnew],
  ['after a logout', 1, leave],
  ['after a change elsewhere', 1, changeAt('watchlists')],
  ['after another change there', 1, changeAt('portfolios')],
  ['after another one was undone', 1, undoAnother],
])('the same again after a lost answer, %s, counts %i times', async (_, times, meanwhile) => {
  const tools = await setUp();
  const { backend, store, openButton } = tools;
  const houses = () =>
    backend.possessions('mei').portfolios.filter(({ name }) => name === 'A house');
  const [first, second] = [await openButton(byAction), await openButton(byAction)];
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  first.press();
  await first.untilFree();
  await meanwhile(tools);
  second.press();
  await second.untilFree();
  expect(second.onDone).toHaveBeenCalledTimes(1);
  expect(houses()).toHaveLength(times);
  expect(selectHasSentTwice(store.getState())).toBe(times === 1);
  // Now that it is known, whoever wants another one gets it.
  second.press();
  await second.untilFree();
  expect(selectHasSentTwice(store.getState())).toBe(false);
  expect(houses()).toHaveLength(times + 1);
});

test.each([
  [500, true],
  // They were told that nothing was done.
  [429, false],
])(
  'what goes through at the second try, after a %i, is told to count once: %p',
  async (status, isTold) => {
    const { backend, store, openButton } = await setUp();
    const { press, untilFree, onDone } = await openButton(byAction);
    backend.faults.next('PORTFOLIO_URL', { status });
    press();
    await untilFree();
    press();
    await untilFree();
    expect(onDone).toHaveBeenCalledTimes(1);
    const poll = await openButton((done) => () => done(undefined), { lookAt: null });
    poll.press();
    expect(poll.onDone).toHaveBeenCalledTimes(1);
    expect(selectHasSentTwice(store.getState())).toBe(isTold);
  },
);

test.each([
  ['a lost answer', [{ answer: 'lost' }], []],
  ['a repeat that was turned away', [{ answer: 'lost' }, { status: 429 }], []],
  ['a lost answer, and a second one,', [{ answer: 'lost' }], [{ answer: 'lost' }]],
] as const)('what was undone after %s can be done again', async (_, before, after) => {
  const { backend, store, openButton } = await setUp();
  const { press, untilFree } = await openButton(byAction);
  const find = () => backend.possessions('mei').portfolios.find(({ name }) => name === 'A house');
  const meet = async (faults: typeof before | typeof after) => {
    for (const fault of faults) {
      backend.faults.next('PORTFOLIO_URL', fault);
      press();
      await untilFree();
    }
  };
  await meet(before);
  act(() => store.dispatch(deletePortfolio(find()?.id ?? 0, () => {})));
  await settle();
  await meet(after);
  expect(find()).toBeUndefined();
  press();
  await untilFree();
  expect(find()).toBeDefined();
});

test.each([
  ['none', 'lost'],
  ['lost', 'none'],
] as const)('what is tried again day after day counts once: %s, %s', async (...answers) => {
  const { backend, store, openButton } = await setUp();
  const start = Date.now();
  const now = jest.spyOn(Date, 'now');
  for (const [day, answer] of [...answers, undefined].entries()) {
    now.mockImplementation(() => start + day * 23 * 60 * 60_000);
    if (day > 0) backend.clock.advance('23 hours');
    await logIn(store, backend, 'mei');
    const { press, untilFree } = await openButton(byAction);
    if (answer) backend.faults.next('PORTFOLIO_URL', { answer });
    press();
    await untilFree();
  }
  now.mockRestore();
  const { portfolios } = backend.possessions('mei');
  expect(portfolios.filter(({ name }) => name === 'A house')).toHaveLength(1);
});

test('the next customer can send the same, and what they send makes nothing of the first one’s new', async () => {
  const tools = await setUp();
  const { backend, store, openButton } = tools;
  const send = async (create: Create) => {
    const { press, untilFree } = await openButton(create);
    press();
    await untilFree();
  };
  const countHouses = (id: string) =>
    backend.possessions(id).portfolios.filter(({ name }) => name === 'A house').length;
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  await send(byAction);
  await store.dispatch(logoutUser());
  await logIn(store, backend, 'siti');
  await send(byAction);
  expect(countHouses('siti')).toBe(1);
  await leave(tools);
  await send(byAction);
  expect(countHouses('mei')).toBe(1);
});

test.each([
  ['the customer logs out', leave],
  ['the session ends', logInAnew],
])('when %s before the answer, the same again counts once', async (_, end) => {
  const tools = await setUp();
  const { backend, openButton } = tools;
  const [first, second] = [await openButton(byAction), await openButton(byAction)];
  backend.faults.next('PORTFOLIO_URL', { delay: 50 });
  first.press();
  await act(() => end(tools));
  second.press();
  await second.untilFree();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(second.onDone).toHaveBeenCalledTimes(1);
  const { portfolios } = backend.possessions('mei');
  expect(portfolios.filter(({ name }) => name === 'A house')).toHaveLength(1);
});

test('a change that was sent before another was lost doesn’t make the same again a new one', async () => {
  const { backend, openButton } = await setUp();
  const earlier = await openButton(boat);
  const { press, untilFree } = await openButton(byAction);
  const answer = backend.faults.hold('PORTFOLIO_URL');
  earlier.press();
  await settle();
  backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
  press();
  await untilFree();
  answer();
  await earlier.untilFree();
  expect(earlier.onDone).toHaveBeenCalledTimes(1);
  press();
  await untilFree();
  const { portfolios } = backend.possessions('mei');
  expect(portfolios.filter(({ name }) => name === 'A house')).toHaveLength(1);
});

test('of several lost answers, the repeat of one doesn’t make the next another change', async () => {
  const { backend, openButton } = await setUp();
  const names = ['A house', 'A boat'];
  for (const answer of ['lost', undefined] as const)
    for (const name of names) {
      const { press, untilFree } = await openButton((done, failed) =>
        createPortfolio({ ...draft, name }, done, failed),
      );
      if (answer) backend.faults.next('PORTFOLIO_URL', { answer });
      press();
      await untilFree();
    }
  const { portfolios } = backend.possessions('mei');
  expect(portfolios.flatMap(({ name }) => (names.includes(name) ? name : []))).toEqual(names);
});

const untilTurnedAway: Create = (done, failed) =>
  createPortfolio(draft, done, failed, () => failed());

test.each([
  [{ status: 401 }, byAction],
  [{ status: 428 }, byAction],
  [{ status: 429 }, byAction],
  [{ status: 503 }, byAction],
  [{ status: 400, code: API_STATUS.OTP_INVALID }, byAction],
  [{ status: 401 }, untilTurnedAway],
])(
  'a repeat that is turned away with %j doesn’t make the one after it another change',
  async (fault, create) => {
    const { backend, store, openButton } = await setUp();
    const send = async (met?: Parameters<typeof backend.faults.next>[1]) => {
      const { press, untilFree } = await openButton(create);
      if (met) backend.faults.next('PORTFOLIO_URL', met);
      press();
      await settle();
      act(() => CaptchaService.getInstance().giveUp());
      await untilFree();
    };
    await send({ answer: 'lost' });
    await send(fault);
    await logIn(store, backend, 'mei');
    await send();
    const { portfolios } = backend.possessions('mei');
    expect(portfolios.filter(({ name }) => name === 'A house')).toHaveLength(1);
  },
);

test('a document that is uploaded again makes no other deposit', async () => {
  const { backend, openButton } = await setUp();
  const count = () => backend.possessions('mei').movements.length;
  const before = count();
  backend.faults.next('CONFIRM_DEPOSIT', { answer: 'lost' });
  for (const address of ['first', 'second']) {
    const document = { url: address, name: `${address}.jpg`, size: '1 MB', deleted: false };
    const deposit = { ...transfer, documents: [document] };
    const { press, untilFree } = await openButton((done, failed) =>
      sendDeposit(undefined, deposit, () => done(undefined), failed),
    );
    press();
    await untilFree();
    expect(count()).toBe(before + 1);
  }
});

test('a refusal after a lost answer is nothing else, whatever its status', async () => {
  const { backend, store, openButton } = await setUp();
  const { press, untilFree, onDone } = await openButton((done, failed) =>
    sendDeposit(undefined, transfer, () => done(undefined), failed),
  );
  backend.faults.next('CONFIRM_DEPOSIT', { answer: 'none' });
  backend.faults.next('CONFIRM_DEPOSIT', { body: { data: { message: 'Too late.' } } });
  for (let time = 0; time < 2; time += 1) {
    press();
    await untilFree();
  }
  expect(toasts()).toEqual([UNKNOWN, 'Too late.']);
  expect(onDone).not.toHaveBeenCalled();
  expect(selectHasSentTwice(store.getState())).toBe(false);
});

describe('what was said of a first try', () => {
  const show = (text: string, options = {}) =>
    queue.add({ text, duration: 'notice', ...options } as ToastRecord);
  beforeEach(() => jest.mocked(showToast).mockImplementation(show));
  const untilShown = (text?: string) =>
    waitFor(() => {
      expect(queue.getShown()?.isLeaving).not.toBe(true);
      expect(queue.getShown()?.record.text).toBe(text);
    });

  test.each([
    ['when it is shown', byAction, []],
    ['when it waits behind another toast', byAction, ['Copied.']],
    ['also of a direct call', byDirectCall, []],
    ['also of a setting', rename, []],
  ])('is taken away by the second, from whatever form, %s', async (_, create, before) => {
    for (const text of before) show(text);
    const { backend, openButton } = await setUp();
    const [first, second] = [await openButton(create), await openButton(create)];
    backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
    first.press();
    await first.untilFree();
    expect(toasts()).toEqual([UNKNOWN]);
    await untilShown([...before, UNKNOWN][0]);
    second.press();
    await second.untilFree();
    expect(second.onDone).toHaveBeenCalledTimes(1);
    if (before.length > 0) queue.close();
    await untilShown(undefined);
  });

  test.each([
    ['another change that was on its way', true, byAction],
    ['another one that is sent afterwards', false, byAction],
    ['another one, although it is a setting', false, rename],
  ])('outlives %s', async (_, isOnItsWay, create) => {
    const { backend, openButton } = await setUp();
    const [lost, other] = [await openButton(create), await openButton(boat)];
    const answer = isOnItsWay ? backend.faults.hold('PORTFOLIO_URL') : () => {};
    if (isOnItsWay) other.press();
    await settle();
    backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
    lost.press();
    await lost.untilFree();
    if (!isOnItsWay) other.press();
    answer();
    await other.untilFree();
    expect(other.onDone).toHaveBeenCalledTimes(1);
    await untilShown(UNKNOWN);
  });

  test('stays until each of several has been sent again', async () => {
    const { backend, openButton } = await setUp();
    const buttons = [await openButton(byAction), await openButton(boat)];
    for (const { press, untilFree } of buttons) {
      backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
      press();
      await untilFree();
    }
    for (const [index, { press, untilFree }] of buttons.entries()) {
      await untilShown(UNKNOWN);
      press();
      await untilFree();
      if (index === 1) await untilShown(undefined);
    }
  });

  test('lets the answer to something else pass, and comes back behind it', async () => {
    const { backend, openButton } = await setUp();
    const [lost, other] = [await openButton(byAction), await openButton(boat)];
    backend.faults.next('PORTFOLIO_URL', { answer: 'lost' });
    lost.press();
    await lost.untilFree();
    backend.faults.next('PORTFOLIO_URL', { status: 400, message: 'Too many.' });
    other.press();
    await other.untilFree();
    await untilShown('Too many.');
    queue.close();
    await untilShown(UNKNOWN);
  });
});

test('an answer that the thunk can’t read is unknown', async () => {
  const { openButton } = await setUp();
  const misread = () => {
    throw new Error('no such field');
  };
  const { press, untilFree } = await openButton((_, failed) => byAction(misread, failed));
  press();
  await untilFree();
  expect(toasts()).toEqual([UNKNOWN]);
});

test('with staysBusy a refusal can be tried again, a success can’t', async () => {
  const { backend, openButton, countPosts } = await setUp();
  const onRefused = jest.fn();
  const button = await openButton(byAction, { staysBusy: true, onRefused });
  backend.faults.next('PORTFOLIO_URL', { status: 400, message: 'Too many.' });
  button.press();
  await button.untilFree();
  expect(onRefused).toHaveBeenCalledWith('Too many.', expect.anything());
  expect(toasts()).toEqual([]);
  button.press();
  await waitFor(() => expect(button.onDone).toHaveBeenCalled());
  button.press();
  await settle();
  expect(button.result.current.isSubmitting).toBe(true);
  expect(countPosts()).toBe(2);
});

test('a flow of several requests ends at the first that fails', async () => {
  const { backend, store, openButton, countPosts } = await setUp();
  const { result, untilFree, onDone } = await openButton(byAction);
  const create = () => step<unknown>((done, failed) => store.dispatch(byAction(done, failed)));
  const run = async () => {
    await create();
    backend.faults.next('PORTFOLIO_URL', { status: 400, message: 'Too many.' });
    await create();
    await create();
  };
  act(() => result.current.submitSteps(run, { lookAt: 'portfolios', onDone }));
  await untilFree();
  expect(toasts()).toEqual(['Too many.']);
  expect(onDone).not.toHaveBeenCalled();
  expect(countPosts()).toBe(2);
});
