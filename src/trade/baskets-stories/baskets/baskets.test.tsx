import { act, fireEvent, screen, within } from '@testing-library/react-native';

import { navigation, navigationRef } from '@/app/navigation/navigation';
import { BUNDLE_ROUTE_KEY, SMART_BASKETS_ROUTE_KEY } from '@/constants/discover';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import * as analytics from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { openInstead, openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import type { Backend } from '@backend/index';

const here = () => navigationRef.getCurrentRoute();
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
async function press(name: string | RegExp, role = 'button', times = 1) {
  const target = screen.getByRole(role, { name });
  for (let count = 0; count < times; count += 1) fireEvent.press(target);
  await settle();
}
const openBasket = (
  account: string,
  basketIdentifier: string,
  prepare?: (backend: Backend) => void,
) => openScreen(account, ActRoutes.SMART_BASKET_DETAILS, { basketIdentifier }, prepare);
function watchEvents() {
  const logged = jest.spyOn(analytics, 'logAnalytics').mockClear();
  return () =>
    logged.mock.calls.map(([[, action, labels]]) => [
      action,
      ...(labels ?? []).map(({ desc }) => desc),
    ]);
}

afterEach(() => keyValueStorage.setBoolean(STORAGE_KEYS.HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET, false));

describe('a ready-made basket', () => {
  test.each([
    ['mei', 'tr_bundle', 'tr_bundle_page_buy_click'],
    ['olivia', 'tr_basket', 'tr_basket_page_buy_click'],
  ])('is bought by %s with its stocks and terms', async (account, loaded, clicked) => {
    const events = watchEvents();
    await openBasket(account, 'future-tech');
    expect(screen.getByText('Minimum order US$50.00')).toBeOnTheScreen();
    expect(button(/(Edit|Delete) bundle/)).toBeNull();
    await press('Buy');
    expect(here()).toMatchObject({
      name: ActRoutes.TRADE_EXECUTION,
      params: {
        orderSide: 'BUY',
        basket: { cashbackPercentage: '20', parsedComposition: { length: 5 } },
      },
    });
    expect(events()).toContainEqual([loaded, 'Future tech', 'Ovra basket']);
    expect(events()).toContainEqual([clicked, 'Future tech']);
  });

  test.each([
    ['ava', 'australian-leaders', 'Sign'],
    ['ava', 'future-tech', /add funds/i],
    ['ken', 'future-tech', /okay|contact|got it/i],
  ])('%s is stopped before the order for %s', async (account, basket, answer) => {
    await openBasket(account, basket);
    await press('Buy');
    expect(await screen.findByRole('button', { name: answer })).toBeOnTheScreen();
    expect(here()?.name).toBe(ActRoutes.SMART_BASKET_DETAILS);
  });

  test('that failed to load says so and is tried again', async () => {
    await openBasket('mei', 'future-tech', ({ faults }) =>
      faults.next('SMART_BASKET_DETAILS', { status: 500 }),
    );
    expect(screen.getByText(/couldn’t load this basket/)).toBeOnTheScreen();
    expect(button('Buy')).toBeNull();
    await press('Retry');
    expect(screen.getByRole('heading', { name: 'Future tech' })).toBeOnTheScreen();
  });
});

describe('a bundle of one’s own', () => {
  async function openBundle() {
    keyValueStorage.setBoolean(STORAGE_KEYS.HAS_SEEN_CUSTOM_BUNDLE_INTRO_SHEET, true);
    const opened = await openScreen('mei', ActRoutes.DISCOVER, {
      exchange: BUNDLE_ROUTE_KEY,
      defaultBundleTab: 'DIY',
    });
    await press(/My tech mix/i);
    return opened;
  }
  async function confirmDeletion(times?: number) {
    await press('Delete basket');
    await screen.findByText('Delete basket?');
    await press('Delete', 'button', times);
  }

  test('names its stocks when it is bought, and goes to the editor whole', async () => {
    const events = watchEvents();
    const { store } = await openBundle();
    await press('Buy');
    expect(events().filter(([action]) => /buy_click/.test(String(action)))).toEqual([
      ['tr_diy_bundle_page_buy_click', 'My basket', 'My tech mix', 'AAPL:US,MSFT:US,AMD:US'],
    ]);
    act(() => navigationRef.goBack());
    await settle();
    await press('Edit basket');
    expect(here()?.name).toBe(ActRoutes.BUNDLE_ASSET_ALLOCATION);
    expect(store.getState().diyBundlesReducer).toMatchObject({
      bundleIdentifier: expect.stringContaining('bundle-'),
      bundleName: 'My tech mix',
      securitiesData: { 'AMD:US': { percentage: 20 } },
    });
  });

  test.each([
    ['deleted once', undefined, /Basket deleted/],
    ['deleted though the list then fails', ['SMART_BASKETS', { status: 500 }], /Basket deleted/],
    ['looked for after a lost answer', ['DELETE_BUNDLE', { answer: 'lost' }], /check your baskets/],
  ] as const)('is %s', async (_, fault, notice) => {
    const { backend } = await openBundle();
    if (fault) backend.faults.next(fault[0], fault[1]);
    await confirmDeletion(2);
    expect(await screen.findByText(notice)).toBeOnTheScreen();
    expect(backend.requests().filter(({ endpoint }) => endpoint === 'DELETE_BUNDLE')).toHaveLength(
      1,
    );
    expect(here()?.name).toBe(ActRoutes.DISCOVER);
    expect(await screen.findByTestId('custom_basket_empty_view')).toBeOnTheScreen();
  });

  test('asks nothing about another basket that a link opens meanwhile', async () => {
    await openBundle();
    await press('Delete basket');
    expect(await screen.findByText('Delete basket?')).toBeOnTheScreen();
    act(() =>
      navigation.navigate(ActRoutes.SMART_BASKET_DETAILS, { basketIdentifier: 'future-tech' }),
    );
    expect(await screen.findByRole('heading', { name: 'Future tech' })).toBeOnTheScreen();
    expect(screen.queryByText('Delete basket?')).toBeNull();
  });

  test('stays when its deletion is refused, also without a message', async () => {
    const { backend } = await openBundle();
    backend.faults.next('DELETE_BUNDLE', { status: 400, message: '' });
    await confirmDeletion();
    expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
    expect(here()?.name).toBe(ActRoutes.SMART_BASKET_DETAILS);
  });
});

describe('a collection as a basket', () => {
  const theme = {
    collectionId: 'us-theme-artificial-intelligence',
    exchange: 'US',
    collectionType: 'THEME',
  } as const;

  test('is bought in the weights of the chosen tab', async () => {
    const { store } = await openScreen('mei', ActRoutes.CUSTOM_BUNDLE, theme);
    await press('By size', 'tab');
    await press('Buy');
    const [, bySize] =
      store.getState().discoverReducer.collectionData[theme.collectionId]?.compositions ?? [];
    expect(here()?.params).toMatchObject({
      customBasket: {
        currency: 'USD',
        minimumOrderValue: '50',
        valueIncrement: '1',
        parsedComposition: bySize?.stocks,
      },
    });
  });

  test('is bought once after a lost answer, though its stocks have been weighted anew', async () => {
    const { backend, store } = await openScreen('mei', ActRoutes.CUSTOM_BUNDLE, theme);
    const count = () => backend.possessions('mei').orders.length;
    const before = count();
    async function buy(weights: string) {
      await press(weights, 'tab');
      await press('Buy');
      await press('US$250');
      fireEvent(screen.getByRole('button', { name: /^Slide to/ }), 'accessibilityAction');
      await settle();
      await press('Confirm');
    }
    backend.faults.next('PLACE_CUSTOM_BASKET_ORDER', { answer: 'lost' });
    await buy('By size');
    expect(count()).toBe(before + 1);

    const collection = store.getState().discoverReducer.collectionData[theme.collectionId];
    const compositions = collection?.compositions?.map(({ title, stocks }) => ({
      title,
      stocks: stocks.map((stock, i) => ({
        ...stock,
        percentage: stock.percentage + ([1, -1][i] ?? 0),
      })),
    }));
    backend.faults.next('COLLECTION_DATA', { body: { ...collection, compositions } });
    await openInstead(ActRoutes.COLLECTION, theme);
    await press(/^Buy/);
    await buy('By size');
    expect(here()?.name).toBe(ActRoutes.TRADE_SUCCESS);
    expect(count()).toBe(before + 1);

    await openInstead(ActRoutes.CUSTOM_BUNDLE, theme);
    await buy('Equal weight');
    expect(count()).toBe(before + 2);
  });

  test('of coins waits for the crypto terms to be signed anew', async () => {
    const coins = {
      collectionId: 'crypto-crypto-largest-coins',
      exchange: 'CRYPTO',
      collectionType: 'CRYPTO',
    } as const;
    await openScreen('mei', ActRoutes.CUSTOM_BUNDLE, coins, (backend) =>
      backend.situation('AU and crypto contracts to sign', 'mei'),
    );
    await press('Buy');
    expect(here()?.name).toBe(ActRoutes.CUSTOM_BUNDLE);
  });

  test('isn’t for sale without one of its stocks, which would make it another basket', async () => {
    const stock = { country: 'US', exchange: 'US', currency: 'USD', percentage: 50 };
    const stocks = [
      { ...stock, ticker: 'AAPL', name: 'Apple' },
      { ...stock, ticker: 'MSFT' },
    ];
    const compositions = [{ title: 'Equal', stocks }];
    const body = { name: 'Two stocks', news: [{ title: null }], stocks: [], compositions };
    await openScreen('mei', ActRoutes.CUSTOM_BUNDLE, theme, ({ faults }) =>
      faults.next('COLLECTION_DATA', { body }),
    );
    expect(screen.getByRole('heading', { name: 'Two stocks' })).toBeOnTheScreen();
    expect(button('Buy')).toBeNull();
  });

  test('can be bought without its limits', async () => {
    await openScreen('mei', ActRoutes.CUSTOM_BUNDLE, theme, ({ faults }) =>
      faults.next('SMART_BASKETS', { status: 500 }),
    );
    expect(screen.queryByText(/Minimum order/)).toBeNull();
    await press('Buy');
    expect(here()?.params).toMatchObject({ customBasket: { minimumOrderValue: '0' } });
  });
});

describe('the baskets tab', () => {
  test('explains the cashback, and introduces own bundles on their first visit only', async () => {
    keyValueStorage.setBoolean(STORAGE_KEYS.SMART_ORDER_VISITED, true);
    await openScreen('olivia', ActRoutes.DISCOVER, { exchange: SMART_BASKETS_ROUTE_KEY });
    fireEvent.press(await screen.findByRole('button', { name: 'Start choosing stocks' }));
    await settle();
    expect(here()?.name).toBe(ActRoutes.BUNDLE_STOCK_SEARCH);
    act(() => navigationRef.goBack());
    await settle();
    await press('My baskets', 'tab');
    expect(button('Start choosing stocks')).toBeNull();
    expect(button('Build a new basket')).toBeOnTheScreen();

    await press('Ovra baskets', 'tab');
    await press(/20% cashback on trading fees/i);
    expect(
      await screen.findByText(/20% of our trading fee back, up to US\$1\.49/),
    ).toBeOnTheScreen();
  });

  test('is reached from the popular baskets of a market', async () => {
    keyValueStorage.setBoolean(STORAGE_KEYS.SMART_ORDER_VISITED, true);
    await openScreen('olivia', ActRoutes.DISCOVER, { exchange: 'US' });
    const section = within(await screen.findByTestId('most_popular_baskets'));
    expect(section.getAllByTestId('most_popular_baskets_basket_card')).toHaveLength(4);
    await press('View all: Popular baskets');
    expect(screen.getAllByTestId('basket_list_basket_card')).toHaveLength(7);
  });
});
