import { getIsOutdated, retryOutdated } from '@/app/request/catchUp';
import { isUnknown } from '@/app/request/outcome';
import type { AppStore } from '@/store/makeStore';
import type { AppThunk } from '@/store/types';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { holdsStock } from '@/trade/holdings-watch/watchlists/WatchlistChoices';
import type { Fault } from '@backend/http/faults';
import { createBackend } from '@backend/index';

import { selectWatchlists } from './selectors';
import {
  addStockToWatchlist,
  createWatchlistAction,
  deleteWatchlistAction,
  fetchWatchlists,
  removeStockFromWatchlist,
  updateWatchlistNameAction,
} from './thunks';

async function run(store: AppStore, ...thunks: AppThunk[]) {
  for (const thunk of thunks) store.dispatch(thunk);
  await settle();
}

async function start(account: string, { isFetched = true } = {}) {
  const backend = createBackend();
  const { store } = await signIn(backend, account);
  await run(store, fetchUserInfoData());
  if (isFetched) await run(store, fetchWatchlists());
  return { backend, store };
}

const held = (store: AppStore) =>
  Object.fromEntries(
    selectWatchlists(store.getState()).map(({ name, stocks }) => [
      name,
      stocks.map(({ ticker }) => ticker),
    ]),
  );

async function onServer(store: AppStore) {
  await run(store, fetchWatchlists());
  return held(store);
}

const BANKS = ['CBA', 'NAB', 'JPM'];
const addTwo = () => [
  addStockToWatchlist('Banks', 'MSFT:US'),
  addStockToWatchlist('Banks', 'KO:US'),
];

describe('two quick adds', () => {
  it.each([true, false])(
    'both stay, beside what was there (lists fetched: %s)',
    async (isFetched) => {
      const { store } = await start('olivia', { isFetched });
      await run(store, ...addTwo());
      expect((await onServer(store)).Banks).toEqual([...BANKS, 'MSFT', 'KO']);
    },
  );

  it.each<[string, 'FETCH_WATCHLISTS' | 'UPDATE_WATCHLIST', Fault, string[]]>([
    ['the fetch between them fails', 'FETCH_WATCHLISTS', { status: 500 }, ['MSFT', 'KO']],
    ['the lists can’t be fetched at all', 'FETCH_WATCHLISTS', { status: 500, times: 2 }, ['MSFT']],
    ['the first answer is lost', 'UPDATE_WATCHLIST', { answer: 'lost' }, ['MSFT', 'KO']],
    ['the first is refused', 'UPDATE_WATCHLIST', { status: 400 }, ['KO']],
  ])('lose nothing when %s', async (_, endpoint, fault, added) => {
    const { backend, store } = await start('olivia');
    backend.faults.next(endpoint, fault);
    await run(store, ...addTwo());
    expect((await onServer(store)).Banks).toEqual([...BANKS, ...added]);
  });
});

it('keeps a security with a broken record in its list, though it can’t be shown', async () => {
  const { backend, store } = await start('olivia');
  const lists = structuredClone(store.getState().watchlistsReducer.watchlists);
  const body = Object.fromEntries(
    lists.map(({ name, stocks: [first, ...others] }) => [
      name,
      [{ ticker: first?.ticker, country: first?.country }, ...others],
    ]),
  );
  backend.faults.next('FETCH_WATCHLISTS', { body });
  expect((await onServer(store)).Banks).toEqual(BANKS.slice(1));
  // The customer is offered to take it off, not to add it again.
  const banks = selectWatchlists(store.getState()).find(({ name }) => name === 'Banks');
  expect(banks && holdsStock(banks, 'CBA:AU')).toBe(true);
  await run(store, addStockToWatchlist('Banks', 'KO:US'));
  expect((await onServer(store)).Banks?.toSorted()).toEqual([...BANKS, 'KO'].toSorted());
});

it('refuses to add to lists that can’t be loaded, since nothing is sent', async () => {
  const { backend, store } = await start('olivia', { isFetched: false });
  backend.faults.next('FETCH_WATCHLISTS', { status: 500, times: 9 });
  const onFailure = jest.fn();
  await run(store, addStockToWatchlist('Banks', 'KO:US', undefined, onFailure));
  expect(onFailure.mock.calls.map(([failure]) => isUnknown(failure))).toEqual([false]);
});

it('says that a list is old when it can’t be fetched after an add, and catches up', async () => {
  const { backend, store } = await start('olivia');
  backend.faults.next('FETCH_WATCHLISTS', { status: 500, times: 3 });
  await run(store, addStockToWatchlist('Banks', 'KO:US'));
  expect([held(store).Banks, getIsOutdated()]).toEqual([BANKS, true]);
  await run(store, retryOutdated());
  expect([held(store).Banks, getIsOutdated()]).toEqual([[...BANKS, 'KO'], false]);
});

it('brings no security back with an answer from before its removal', async () => {
  const { backend, store } = await start('olivia');
  const { fetch } = backend;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  backend.fetch = async (request) => {
    const answer = await fetch(request);
    backend.fetch = fetch;
    await arrival;
    return answer;
  };
  await run(store, fetchWatchlists());
  await run(store, removeStockFromWatchlist('CBA:AU', undefined, undefined, 'Banks'));
  arrive();
  await settle();
  expect(held(store).Banks).toEqual(BANKS.slice(1));
});

it.each([
  ['Banks', 'Banks', 'My Watchlist'],
  [undefined, 'My Watchlist', 'Banks'],
])('asked to remove from %s, removes from %s only', async (named, left, kept) => {
  const { store } = await start('olivia');
  const onSuccess = jest.fn();
  await run(store, removeStockFromWatchlist('CBA:AU', onSuccess, undefined, named));
  expect(onSuccess).toHaveBeenCalledWith(left);
  const lists = held(store);
  expect(lists[left]).not.toContain('CBA');
  expect(lists[kept]).toContain('CBA');
  expect(await onServer(store)).toEqual(lists);
});

describe('the list of a customer who has none', () => {
  it('is created before it is renamed', async () => {
    const { store } = await start('ava');
    await run(store, updateWatchlistNameAction('My Watchlist', 'Mine'));
    expect(await onServer(store)).toEqual({ Mine: [] });
  });

  it('gets no security when it can’t be created', async () => {
    const { backend, store } = await start('ava');
    backend.faults.next('CREATE_WATCHLIST', { status: 400, message: 'Not now' });
    const onFailure = jest.fn();
    await run(store, addStockToWatchlist('My Watchlist', 'KO:US', undefined, onFailure));
    expect(onFailure).toHaveBeenCalledWith(expect.anything(), 'Not now');
    expect(await onServer(store)).toEqual({ 'My Watchlist': [] });
  });
});

it('deletes a list only when the service does, and frees its name', async () => {
  const { backend, store } = await start('olivia');
  backend.faults.next('DELETE_WATCHLIST', { status: 400 });
  await run(store, deleteWatchlistAction('Banks'));
  expect(held(store).Banks).toEqual(BANKS);
  await run(store, deleteWatchlistAction('Banks'), createWatchlistAction('banks'));
  expect(Object.keys(await onServer(store))).toEqual(['My Watchlist', 'banks']);
});
