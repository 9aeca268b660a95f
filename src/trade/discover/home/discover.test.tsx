/*
 * Drives the discover screens through navigation against a test backend, checking what is on
 * screen, which route is current and which requests were made. A test opens a screen for a named
 * account, presses by role and name, and lets the app settle before it asserts. Faults and
 * situations needed by the first load are set in the callback given to openScreen, before the
 * screen asks for data.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { AB_TEST_VALUES, STORAGE_KEYS } from '@/constants/storageKeys';
import { eventRecord } from '@/platform/marketing';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { testIDs as collectionIDs } from '@/trade/discover/collections/testIDs';
import { setDiscoverData } from '@/trade/discover/store/discoverSlice';
import type { Backend } from '@backend/index';

import { testIDs } from './testIDs';

const here = () => navigationRef.getCurrentRoute();
/**
 * The query form gives null when nothing matches, so the same helper serves for asserting presence
 * and absence.
 */
const heading = (name: RegExp) => screen.queryByRole('heading', { name });
const chosen = (name: string) => screen.queryByRole('tab', { name, selected: true });
/**
 * For actions that don't come from a press, such as navigating or dispatching. Settling afterwards
 * lets the work they start finish before the next assertion.
 */
const run = async (action: () => void) => {
  act(action);
  await settle();
};
/**
 * Throws unless exactly one element has the role and name, so a press also proves that its target
 * is there and unambiguous.
 */
const press = async (name: string | RegExp, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};
/** A page scrolls with the next picture, once its new content is laid out. */
const nextFrame = () =>
  act(() => new Promise<void>((resolve) => requestAnimationFrame(() => resolve())));
/**
 * Counts the requests for one endpoint in what the backend reports. The movers test reads the
 * requests once beforehand, so that it counts just the ones that follow.
 */
const asked = (backend: Backend, key: string) =>
  backend.requests().filter(({ endpoint }) => endpoint === key).length;

describe('Discover', () => {
  // Follows one path from the discover page to a purchase: six cards at first, eight after
  // expanding, and then the bundle route carrying the exchange and collection type.
  test('a theme leads to its collection, which is bought as a basket', async () => {
    const { backend } = await openScreen('mei', ActRoutes.DISCOVER, {});
    for (const name of [/most popular/i, /top movers/i, /themes/i, /sectors/i, /market views/i])
      expect(heading(name)).toBeOnTheScreen();
    // Once for each of her three markets.
    expect(asked(backend, 'DISCOVER_DATA')).toBe(3);

    await press(/Artificial intelligence/, 'link');
    expect(screen.getAllByTestId(collectionIDs.STOCK_CARD)).toHaveLength(6);
    await press('View more');
    expect(screen.getAllByTestId(collectionIDs.STOCK_CARD)).toHaveLength(8);
    // Looks inside the footer alone, so other text on the page that contains "buy" can't make the
    // match ambiguous.
    fireEvent.press(within(screen.getByTestId(collectionIDs.BUNDLE_FOOTER)).getByText(/buy/i));
    await settle();
    expect(here()).toMatchObject({
      name: ActRoutes.CUSTOM_BUNDLE,
      params: { exchange: 'US', collectionType: 'THEME' },
    });
  });

  // The second navigation carries the same parameters as the opening one. Code that reacts only to
  // a changed exchange value would stay on AU and fail here.
  test('the route names the tab, also the same one again after another was chosen', async () => {
    await openScreen('olivia', ActRoutes.DISCOVER, { exchange: 'CRYPTO' });
    expect(heading(/^crypto$/i)).toBeOnTheScreen();
    await press('AU', 'tab');
    expect(heading(/themes/i)).toBeOnTheScreen();
    await run(() => navigation.navigate(ActRoutes.DISCOVER, { exchange: 'CRYPTO' }));
    expect(chosen('Crypto')).toBeOnTheScreen();
    await run(() => navigation.navigate(ActRoutes.DISCOVER, { defaultTab: 'smart-baskets' }));
    expect(chosen('Baskets')).toBeOnTheScreen();
  });

  // The investment period narrows the list, so one basket is missing at first. Showing all brings
  // it back and removes the button that did it.
  test('the baskets for a goal say that they are a choice, and give way to all', async () => {
    await openScreen('olivia', ActRoutes.DISCOVER, {
      defaultTab: 'smart-baskets',
      investmentPeriod: 2,
    });
    expect(screen.queryAllByText(/future tech/i)).toHaveLength(0);
    await press('Show all');
    expect(screen.queryAllByText(/future tech/i)).not.toHaveLength(0);
    expect(screen.queryByText('Show all')).toBeNull();
  });

  // Each row gives the account, the tab to press, the route expected to cover it and the stored
  // flag that says it was seen.
  test.each([
    ['mei', 'UCITS', ActRoutes.UCITS_WALKTHROUGH, STORAGE_KEYS.UCITS_INTRO_VISITED],
    ['mei', 'HK', ActRoutes.HKEX_INTRO, STORAGE_KEYS.HKEX_INTRO_SEEN],
    ['olivia', 'Baskets', ActRoutes.SMART_ORDER_WALKTHROUGH, STORAGE_KEYS.SMART_ORDER_VISITED],
  ])('%s is introduced to the tab %s until that was seen', async (account, tab, intro, flag) => {
    // Cleared before the screen opens, so the introduction is due whatever an earlier test has
    // stored.
    keyValueStorage.delete(flag);
    await openScreen(account, ActRoutes.DISCOVER, {});
    // Spying again on a method already spied on returns the same spy, so its calls are cleared to
    // drop those of earlier rows and of opening the screen.
    const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
    await press(tab, 'tab');
    expect(here()?.name).toBe(intro);
    // A page that is covered doesn't scroll in a browser.
    const start = { y: 0, animated: false };
    // Gives a scheduled scroll its chance to happen. Without the wait, the negative assertion
    // below would pass just because it ran too early.
    await nextFrame();
    expect(scrollTo).not.toHaveBeenCalledWith(start);
    // The test marks the introduction as seen itself, then goes back. The scroll to the top is
    // expected only now that the page is uncovered.
    keyValueStorage.setBoolean(flag, true);
    await run(() => navigationRef.goBack());
    await nextFrame();
    expect(scrollTo).toHaveBeenCalledWith(start);
    // Leaves the tab and chooses it again: with the flag set, it is shown at once instead of the
    // introduction.
    await press('US', 'tab');
    await press(tab, 'tab');
    expect(chosen(tab)).toBeOnTheScreen();
  });

  // Starts on another screen, where AU isn't in the store yet, so that opening its tab has to make
  // the request which is set to fail.
  test('a market that the prefetch left out is loaded, and reloaded after a failure', async () => {
    const { backend, store } = await openScreen('olivia', ActRoutes.CRYPTO_ETF, {});
    expect(store.getState().discoverReducer.discoverData.AU).toBeUndefined();
    // Applies to the next request for this endpoint alone, which is why the reload further down
    // succeeds.
    backend.faults.next('DISCOVER_DATA', { status: 500 });
    await run(() =>
      navigation.navigateToScreen({
        dispatch: store.dispatch,
        screen: ActRoutes.DISCOVER,
        params: { exchange: 'AU' },
      }),
    );
    await press('Reload');
    expect(heading(/most popular/i)).toBeOnTheScreen();
  });

  // Matches the unverified branch of the market's tab: movers and popular stocks lie outside the
  // veil, while the heading for sectors can't be found behind it.
  test('who isn’t verified sees movers and popular stocks, and the rest veiled', async () => {
    keyValueStorage.setJSON(AB_TEST_VALUES, { kyc_later_enhanced: 'active' });
    await openScreen('mei', ActRoutes.DISCOVER, {}, (backend) =>
      backend.situation('brokerage not verified yet', 'mei'),
    );
    expect(screen.getByText(/Verify your identity to see more ideas/)).toBeOnTheScreen();
    expect(heading(/top movers/i)).toBeOnTheScreen();
    expect(heading(/most popular/i)).toBeOnTheScreen();
    expect(heading(/sectors/i)).toBeNull();
  });

  // Goes from the section with five losers to the whole list with ten, which must open on the same
  // category. Gainers can still be chosen there and say that there are none.
  test('without gainers the movers open on the losers, and so does their whole list', async () => {
    await openScreen('olivia', ActRoutes.DISCOVER, {}, (backend) =>
      backend.situation('no gainers', 'olivia'),
    );
    const section = within(screen.getByTestId(testIDs.TOP_MOVERS_SECTION));
    expect(section.getAllByRole('link')).toHaveLength(5);
    fireEvent.press(section.getByRole('button', { name: /view all/i }));
    await settle();
    expect(chosen('Losers')).toBeOnTheScreen();
    expect(screen.getAllByRole('link')).toHaveLength(10);
    await press('Gainers', 'tab');
    expect(screen.getByText('No gainers')).toBeOnTheScreen();
  });
});

test('the daily movers take the category for their first market, and tell a failure from none', async () => {
  const { backend } = await openScreen('mei', ActRoutes.DAILY_TOP_MOVERS, { category: 'LOSERS' });
  expect(screen.getByRole('radio', { name: 'Losers', checked: true })).toBeOnTheScreen();
  // Set after the losers have loaded, so it hits the request for the most traded. The retry then
  // has to fill the list with ten links.
  backend.faults.next('MOVERS_BY_CATEGORY', { status: 500 });
  await press('Most traded', 'radio');
  await press('Retry');
  expect(screen.getAllByRole('link')).toHaveLength(10);

  // Forgets what was asked so far.
  backend.requests();
  // Losers were already loaded at the start, so going back to them must not cause another request.
  await press('Losers', 'radio');
  expect(asked(backend, 'MOVERS_BY_CATEGORY')).toBe(0);
});

test('the single list of movers names each security once', async () => {
  await openScreen('olivia', ActRoutes.DAILY_TOP_MOVERS, {});
  await press('AU', 'radio');
  const tickers = screen
    .getAllByTestId(/stock_card_ticker_title/)
    .map(({ children }) => children[0]);
  // A set keeps the first of each value in order, so the two lists are equal only without repeats:
  // A, B, A would become A, B and fail.
  expect(tickers).toEqual([...new Set(tickers)]);
  expect(tickers).not.toContain('NVDA');
});

// Takes the screen through three of its outcomes: failure, the list after a reload, and the empty
// text.
test('the crypto ETFs never wait for ever', async () => {
  const { store } = await openScreen('mei', ActRoutes.CRYPTO_ETF, {}, (backend) =>
    backend.faults.next('DISCOVER_DATA', { status: 500 }),
  );
  await press('Reload');
  expect(screen.getByText('IBIT')).toBeOnTheScreen();
  // Puts US data without any collections into the store. The screen must then say that there are
  // none rather than go on showing a loader.
  await run(() => store.dispatch(setDiscoverData({ exchange: 'US', data: { topMovers: [] } })));
  expect(screen.getByText(/No crypto ETFs/)).toBeOnTheScreen();
});

// The first load fails and the retry brings up the title with its count. The missing footer shows
// that this collection offers no purchase as a bundle.
test('a collection that failed is tried again, and crypto ETFs aren’t sold as a basket', async () => {
  const collectionId = 'us-crypto-etfs-bitcoin-etfs';
  await openScreen('mei', ActRoutes.COLLECTION, { collectionId }, (backend) =>
    backend.faults.next('COLLECTION_DATA', { status: 500 }),
  );
  await press('Retry');
  expect(screen.getByText('Crypto Stocks & ETFs · 3 securities')).toBeOnTheScreen();
  expect(screen.queryByTestId(collectionIDs.BUNDLE_FOOTER)).toBeNull();
});

test('a security can be watched from its collection', async () => {
  const collectionId = 'us-crypto-etfs-bitcoin-etfs';
  await openScreen('mei', ActRoutes.COLLECTION, { collectionId });
  const [star] = screen.getAllByRole('button', { name: 'Add to watchlist' });
  if (star) await run(() => fireEvent.press(star));
  // Looks at the latest event alone, which must name the outcome, the collection and the security
  // whose star was pressed, here the first in the list.
  expect(eventRecord.at(-1)).toMatchObject({
    name: 'collection_screen_clicks',
    parameters: { Label1: 'success', Label2: collectionId, Label3: 'IBIT' },
  });
});

// The test doesn't touch the flag between the two visits, so the second one reaches the market
// only if the first has recorded itself.
test('Hong Kong’s introduction plays once, and then leads straight to the market', async () => {
  keyValueStorage.setBoolean(STORAGE_KEYS.HKEX_INTRO_SEEN, false);
  await openScreen('mei', ActRoutes.HKEX_INTRO, {});
  expect(heading(/Hong Kong stocks are here/)).toBeOnTheScreen();
  await run(() => navigationRef.goBack());
  await run(() => navigation.navigate(ActRoutes.HKEX_INTRO));
  await waitFor(() => expect(chosen('HK')).toBeOnTheScreen());
});
