/*
 * Checks what the price components and hooks show when ticks arrive in the store. The open helper
 * gives each test a store, a navigator with two screens and a tick function, and its wrapper puts
 * the drawn content on the first screen. The first tests count draws and cover the screen with the
 * other one; the later ones compare the figures that the hooks work out from ticks, holdings and
 * configuration.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { updateTickerPrice } from '@/store/actions';
import { makeStore } from '@/store/makeStore';
import { rootReducer, type RootState } from '@/store/rootReducer';
import { fetchHoldingsAction, type Holding, setTavrelConfig } from '@/store/trade-account/slice';

import { DRAWING_PAUSE, paceTicks } from './paceTicks';
import { ScreenReduxDataProvider } from './screenData';
import { StockDetailsLiveData, type StockDetailsPrice } from './StockDetailsLiveData';
import { type StockChange, StockLiveData } from './StockLiveData';
import { type LiveDataOptions, useLiveData } from './useLiveData';
import { useLiveHoldingDataWithDerivatives, useLivePortfolioData } from './useLivePortfolioData';

const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

/** A store and a place to draw in: the first of two screens. */
function open(store = makeStore()) {
  // Lets a test move to the other screen and back from outside the tree.
  const navigation = createNavigationContainerRef<{ Prices: undefined; Other: undefined }>();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Prices">{() => children}</Stack.Screen>
          <Stack.Screen name="Other" component={EmptyScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
  // Each tick is one later than the one before, so it is newer than what the store holds. The
  // first has time 1, which the test of the details page relies on.
  let time = 0;
  const tick = (prices: Record<string, number>) =>
    act(() => {
      time += 1;
      const ticks = Object.entries(prices).map(([s, cp]) => [
        `${s}:US`,
        { s, c: 'US', cp, lp: 100, t: time },
      ]);
      // All prices of a call go out in one action. Their last close is 100 throughout, whatever
      // close a component was given.
      store.dispatch(updateTickerPrice(Object.fromEntries(ticks)));
    });
  return { store, navigation, wrapper, tick };
}

test('of 300 rows, a tick draws those whose price it changed', () => {
  const { wrapper, tick } = open();
  const tickers = Array.from({ length: 300 }, (_, index) => `S${index}`);
  // One function for all rows: a new one for each draw would make the rows draw again without any
  // price change.
  const drawRow = jest.fn(({ currentPrice }: StockChange) => <Text>{currentPrice}</Text>);
  const rows = tickers.map((ticker) => (
    <StockLiveData
      key={ticker}
      ticker={ticker}
      country="US"
      currency="USD"
      initialPrice="100"
      lastClosingPrice="100"
      render={drawRow}
    />
  ));
  render(<>{rows}</>, { wrapper });
  expect(drawRow).toHaveBeenCalledTimes(300);

  drawRow.mockClear();
  tick({ S3: 101, S70: 102, S150: 103, S151: 104, S299: 105 });
  expect(drawRow.mock.calls.map(([{ currentPrice }]) => currentPrice)).toEqual([
    '101.00',
    '102.00',
    '103.00',
    '104.00',
    '105.00',
  ]);

  drawRow.mockClear();
  // S3 and S70 come with a newer time but the same price, so only S150 draws, from 103 to 110.
  tick({ S3: 101, S70: 102, S150: 110 });
  expect(drawRow).toHaveBeenCalledTimes(1);
});

test('behind another screen prices stand still, and are up to date as soon as it is back', () => {
  const { navigation, wrapper, tick } = open();
  const drawPrice = jest.fn(({ currentPrice, lastChange }: StockDetailsPrice) => (
    <Text>{`Details ${currentPrice} ${lastChange}`}</Text>
  ));
  render(
    <>
      <StockLiveData
        ticker="AAPL"
        country="US"
        currency="USD"
        initialPrice={100}
        lastClosingPrice={100}
        render={({ currentPrice }) => <Text>{`Row ${currentPrice}`}</Text>}
      />
      <ScreenReduxDataProvider selectorFn={(state) => state.priceReducer}>
        <StockDetailsLiveData
          ticker="AAPL"
          country="US"
          currency="USD"
          assetClass="EQUITY"
          isInMarketHours
          initialPrice="100"
          currentPriceTimestamp={1}
          lastClosingPrice="100"
          lastClosingPriceTimestamp={undefined}
          shouldUseLatestLastClosingPrice={false}
          render={drawPrice}
        />
      </ScreenReduxDataProvider>
    </>,
    { wrapper },
  );
  tick({ AAPL: 101 });
  expect(screen.getByText('Row 101.00')).toBeOnTheScreen();
  // As old as the price that the page came with.
  expect(screen.getByText('Details 100.00 0')).toBeOnTheScreen();
  // This tick has time 2, later than the page's 1, so the page goes from 100 to 102 and reports a
  // change of 2.
  tick({ AAPL: 102 });
  expect(screen.getByText('Details 102.00 2')).toBeOnTheScreen();

  act(() => navigation.navigate('Other'));
  drawPrice.mockClear();
  tick({ AAPL: 103 });
  tick({ AAPL: 104 });
  // The stack keeps the covered screen mounted, so its row is still there with the old text, but
  // counts as hidden.
  expect(screen.getByText('Row 102.00', { includeHiddenElements: true })).toBeTruthy();
  expect(drawPrice).not.toHaveBeenCalled();

  act(() => navigation.goBack());
  expect(screen.getByText('Row 104.00')).toBeOnTheScreen();
  // The change is counted from the price last drawn, 104 − 102; the 103 that passed meanwhile was
  // never shown.
  expect(screen.getByText('Details 104.00 2')).toBeOnTheScreen();
});

test('a row that turns to another security shows its latest price', async () => {
  const { wrapper, tick } = open();
  const rowOf = (ticker: string) => (
    <StockLiveData
      ticker={ticker}
      country="US"
      currency="USD"
      initialPrice="1"
      lastClosingPrice="1"
      render={({ currentPrice }) => <Text>{currentPrice}</Text>}
    />
  );
  render(rowOf('AAPL'), { wrapper });
  tick({ AAPL: 101, MSFT: 200 });
  // No row shows MSFT yet, so this price can only come from the store once the row turns to it.
  tick({ MSFT: 210 });
  // The same component stays in place with another ticker, so whatever it remembers of AAPL must
  // not show through.
  screen.rerender(rowOf('MSFT'));
  expect(await screen.findByText('210.00')).toBeOnTheScreen();
});

/**
 * Made once for the two tests below, so the render function stays the same one too.
 */
const apple = (
  <StockLiveData
    ticker="AAPL"
    country="US"
    currency="USD"
    initialPrice="1"
    lastClosingPrice="1"
    render={({ currentPrice }) => <Text>{currentPrice}</Text>}
  />
);

test('a price that comes in the pause after another is not drawn before its end', () => {
  const { wrapper, tick } = open(makeStore(rootReducer, paceTicks));
  render(apple, { wrapper });
  // Has to come before the ticks, so that the pause they start runs on the fake clock.
  jest.useFakeTimers();
  // React draws when the outer act ends, after both ticks. Seeing 100 then means that the second
  // price was held back, not merely that it wasn't drawn yet.
  act(() => {
    tick({ AAPL: 100 });
    tick({ AAPL: 101 });
  });
  expect(screen.getByText('100.00')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(DRAWING_PAUSE));
  expect(screen.getByText('101.00')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('a price that returns before its change is drawn is shown as it is now', () => {
  const { wrapper, tick } = open();
  render(apple, { wrapper });
  tick({ AAPL: 100 });
  // The outer act keeps React from drawing between the two ticks, so the row goes from 100 to 101
  // and back without showing 101.
  act(() => {
    tick({ AAPL: 101 });
    tick({ AAPL: 100 });
  });
  expect(screen.getByText('100.00')).toBeOnTheScreen();
});

/**
 * A spread of 1 percent for US securities in USD, and an amount in pending orders that the
 * account's nav includes.
 */
const config = {
  spreadPercentages: { US: { USD: 1 } },
  pendingBuyOrderAmount: '20.5',
} as unknown as NonNullable<RootState['atPortfolioReducer']['tavrelConfig']>;

// The live price is 1090 with a last close of 100, which gives 990 and 990 percent. The given
// prices are 75 and 80: the change of 5 is 6.25 percent of 80, and its direction is told by
// changeType, not by a minus. A last close of 0 can't be divided by, so there is no change at all.
// The spread takes 1 percent off 1090, which leaves 1079.10, while the change stays at 990.
test.each<[string, Partial<LiveDataOptions>, object]>([
  [
    'the live price against the last close',
    {},
    { currentPrice: '1,090.00', change: '990.00', changePercent: '990.00', changeSign: '+' },
  ],
  [
    'only the given prices',
    { useLivePrice: false },
    { currentPrice: '75.00', change: '5.00', changePercent: '6.25', changeType: 'negative' },
  ],
  [
    'no change without a last close',
    { useLivePrice: false, lastClosingPrice: 0 },
    { currentPrice: '75.00', change: null, changePercent: null, changeType: undefined },
  ],
  [
    'the spread in the price, not in the change',
    { shouldIncludeSpread: true },
    { currentPriceNumber: 1079.1, currentPrice: '1,079.10', change: '990.00' },
  ],
  [
    'nothing for a price that nobody knows',
    { ticker: 'NEW', initialPrice: '' },
    { currentPrice: '', change: null, changePercent: null },
  ],
])('a security shows %s', (_, options, expected) => {
  const { store, wrapper, tick } = open();
  store.dispatch(setTavrelConfig({ data: config }));
  tick({ AAPL: 1090 });
  const { result } = renderHook(
    () =>
      useLiveData({
        ticker: 'AAPL',
        country: 'US',
        currency: 'USD',
        initialPrice: '75',
        lastClosingPrice: '80',
        ...options,
      }),
    { wrapper },
  );
  expect(result.current).toMatchObject(expected);
});

/**
 * Two units, of which one was held yesterday and the other was bought today for 90; together they
 * cost 150.
 */
const holding = (ticker: string, changes: Partial<Holding> = {}) =>
  ({
    ticker,
    country: 'US',
    currency: 'USD',
    assetClass: 'EQUITY',
    units: 2,
    unitsTillYesterday: 1,
    addedToday: 90,
    soldToday: 0,
    currentPrice: 100,
    lastClosingPrice: 100,
    cost: 150,
    ...changes,
  }) as Holding;
/**
 * One contract for 100 units of AAPL. It has a ticker of its own and is tied to the share only by
 * underlyingTicker.
 */
const option = holding('AAPL260320C', {
  assetClass: 'DERIVATIVE',
  units: 1,
  addedToday: 0,
  currentPrice: 3,
  lastClosingPrice: 2,
  cost: 250,
  optionSecurityMeta: {
    underlyingTicker: 'AAPL',
    multiplier: '100',
  } as Holding['optionSecurityMeta'],
});

test('the account’s figures follow the live prices', () => {
  const { store, wrapper, tick } = open();
  store.dispatch(setTavrelConfig({ data: config }));
  store.dispatch(fetchHoldingsAction({ data: { holdings: [holding('AAPL'), option] } }));
  // Only the share gets a tick; the option stays at 3, the price from the holdings.
  tick({ AAPL: 110 });
  const { result } = renderHook(
    () => ({
      account: useLivePortfolioData({ reportingCurrency: 'USD', initialCryptoValue: 5.004 }),
      // Known since the close before the newest one
      security: useLiveHoldingDataWithDerivatives('AAPL', 'US', 'USD', 100, 90, 2, 1, 150),
    }),
    { wrapper },
  );
  // 2 × 110 and a contract of 100 × 3; crypto isn't known live.
  expect(result.current.account).toMatchObject({
    equityHolding: 220,
    derivativeHolding: 300,
    cryptoHolding: 5.004,
    holdingsValue: 525.004,
    nav: 545.5,
    oneDayReturn: 130,
    overallReturn: 125.004,
    overallReturnPercent: 31.251,
  });
  // Measured against 390: yesterday's 100 and 200 plus the 90 added today. The fraction doesn't
  // end, hence the approximate comparison.
  expect(result.current.account.oneDayReturnPercentage).toBeCloseTo(130 / 3.9);
  // The share's own figures take in the option on it: 220 + 300 = 520, less costs of 400 is 120,
  // or 30 percent. The ticker's change of 10 is counted from the live close of 100; from the given
  // 90 it would be 20.
  expect(result.current.security).toMatchObject({
    liveCurrentPrice: 110,
    tickerChange: 10,
    liveCurrentValue: 520,
    oneDayHoldingChange: 130,
    overallHoldingChange: 120,
    overallHoldingChangePercent: 30,
  });
});
