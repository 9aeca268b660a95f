/*
 * Runs the chart container on a store over a test backend, under a fake clock, and checks the
 * texts on the screen and the props that reach the mocked LineGraph. Each test begins with open,
 * which logs in, requests the data and renders; its tick then sends prices through the store. The
 * tests play the finger by calling the onPointSelected that the mock was given.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, Profiler } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { LineGraph } from '@/forms-charts/graph/LineGraph';
import * as analytics from '@/services/analytics/logEvent';
import { updateTickerPrice } from '@/store/actions';
import { ScreenReduxDataProvider } from '@/store/prices/screenData';
import { fetchMarketHours } from '@/store/trade-account/accountDataThunks';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { logIn, storeOver } from '@/testing/signIn';
import { fetchAggregatedTicks, fetchSecurityDetailsData } from '@/trade/security/store/thunks';
import { type Backend, createBackend } from '@backend/index';

import type { ChartPoint } from './chartLayout';
import { StockGraphContainer } from './StockGraphContainer';
import { testIds } from './testIds';

// What the line is given counts here; how it is drawn has its own tests.
jest.mock('@/forms-charts/graph/LineGraph', () => ({ LineGraph: jest.fn(() => null) }));
/**
 * Reads the latest props at each call, so call it again after a tick: an earlier result keeps its
 * old points.
 */
const line = () =>
  jest.mocked(LineGraph).mock.lastCall?.[0] as ComponentProps<typeof LineGraph<ChartPoint>>;

/**
 * In New York this is 10:00 and the next one 17:00, an hour after the close at 16:00 EST.
 */
const OPEN = '2026-03-04T15:00:00Z';
const AFTER_HOURS = '2026-03-04T22:00:00Z';

afterEach(() => void jest.useRealTimers());

/**
 * Timers fire inside act, so that the state they set is rendered before the test goes on.
 */
const wait = async (time = 50) => {
  await act(async () => jest.advanceTimersByTime(time));
  await settle();
};

/**
 * prepare runs before the login and the first requests, so a fault that it sets can meet the
 * initial load.
 */
async function open(stockId: string, now: string, prepare?: (backend: Backend) => void) {
  // With advanceTimers the fake clock also moves along with real time, so pending waits can end
  // without a manual step.
  jest.useFakeTimers({ now: new Date(now), advanceTimers: true });
  const backend = createBackend({ now });
  prepare?.(backend);
  const store = storeOver(backend);
  await logIn(store, backend, 'mei');
  const { ticker, exchange } = splitStockId(stockId);
  store.dispatch(fetchMarketHours(exchange));
  store.dispatch(fetchSecurityDetailsData(stockId));
  store.dispatch(fetchAggregatedTicks(stockId));
  // The Profiler calls this for each commit in which something inside it rendered, which makes its
  // calls a count of draws.
  const onRender = jest.fn();
  const Page = () => (
    <ScreenReduxDataProvider>
      <Profiler id="chart" onRender={onRender}>
        <StockGraphContainer stockId={stockId} />
      </Profiler>
    </ScreenReduxDataProvider>
  );
  renderScreen(store, Page, { destinations: [ActRoutes.TARGET_PRICE_ALERT] });
  await settle();
  await wait();

  const tick = (cp: number, seconds: number, s = ticker) =>
    act(() => {
      // The time is counted from the moment the page was opened with, not from the current fake
      // time, so each test decides where on the line its tick falls.
      const price = { s, c: exchange, cp, lp: 240, t: Date.parse(now) + seconds * 1000 };
      store.dispatch(updateTickerPrice({ [`${s}:${exchange}`]: price }));
    });
  return { backend, onRender, tick };
}

const price = () => screen.getByTestId(testIds.CURRENT_PRICE, { includeHiddenElements: true });

test('a tick moves the price and the line’s end, which grows by a point every five minutes', async () => {
  const { tick } = await open('AAPL:US', OPEN);
  expect(screen.getByText('Market open')).toBeOnTheScreen();
  // The number of points before any tick is sent; what lies beyond it comes from ticks.
  const stored = line().points.length;

  tick(300, 1);
  tick(301, 2);
  expect(price()).toHaveTextContent('US$ 301.00');
  // Two ticks a second apart share one point, and the second price replaces the first.
  expect(line().points).toHaveLength(stored + 1);

  tick(302, 300);
  tick(303, 301);
  // The tick at 300 seconds still falls into the first new point and overwrites 301; the one at
  // 301 seconds starts the next. That leaves 302 and 303.
  expect(line().points.slice(stored)).toMatchObject([{ price: 302 }, { price: 303 }]);
});

test('a tick is drawn once; another security’s, or one behind another screen, not at all', async () => {
  const { onRender, tick } = await open('AAPL:US', OPEN);
  // The first tick of a minute also writes the time.
  tick(299, 1);
  await wait();
  // Drops the renders of the opening and of the first tick, so that only the two ticks below are
  // counted.
  onRender.mockClear();
  tick(300, 2);
  tick(430, 2, 'MSFT');
  await wait();
  expect(onRender).toHaveBeenCalledTimes(1);

  act(() => navigationRef.navigate(ActRoutes.TARGET_PRICE_ALERT as never));
  await wait();
  onRender.mockClear();
  tick(310, 3);
  await wait();
  expect(onRender).not.toHaveBeenCalled();

  act(() => navigationRef.goBack());
  // No tick follows the return, so 310 has to come from the one that arrived while the screen was
  // covered.
  expect(price()).toHaveTextContent('US$ 310.00');
});

test('another period measures the change from its first price', async () => {
  const log = jest.spyOn(analytics, 'logAnalytics');
  const { tick } = await open('AAPL:US', OPEN);
  fireEvent.press(screen.getByRole('radio', { name: '3M' }));
  // A price 2 below the line's first point gives -2.00 whatever prices the backend holds.
  tick((line().points[0]?.price ?? 0) - 2, 1);
  expect(screen.getByTestId(testIds.CHANGE)).toHaveTextContent('-2.00');
  expect(JSON.stringify(log.mock.lastCall)).toContain('three_month');
});

test('the point under the finger takes the place of the price and of the close', async () => {
  await open('AAPL:US', AFTER_HOURS);
  const closing = screen.getByTestId(testIds.AT_CLOSE_PRICE);
  expect(closing).toHaveTextContent(/Mar 4, 16:00 EST/);
  expect(screen.getByText(/after hours/i)).toBeOnTheScreen();

  const [first] = line().points;
  act(() => line().onPointSelected?.(first));
  await wait();
  expect(price()).toHaveTextContent(`US$ ${first?.price.toFixed(2)}`);
  expect(screen.getByText('Mar 4, 9:30 EST')).toBeOnTheScreen();
  expect(screen.queryByTestId(testIds.AT_CLOSE_PRICE)).toBeNull();

  // A call without a point stands for the lifted finger; the price returns to the end of the line
  // and the close reappears.
  act(() => line().onPointSelected?.());
  await wait();
  expect(price()).toHaveTextContent(`US$ ${line().points.at(-1)?.price.toFixed(2)}`);
  expect(screen.getByTestId(testIds.AT_CLOSE_PRICE)).toBeOnTheScreen();
});

test('a market that closes while the page is open shows today’s close', async () => {
  // Opens ten seconds before the close at 21:00 UTC. The wait of 15 seconds brings the page's
  // clock to 21:00:05 too, in step with the backend's.
  const { backend } = await open('AAPL:US', '2026-03-04T20:59:50Z');
  backend.clock.set('2026-03-04T21:00:05Z');
  await wait(15_000);
  expect(screen.getByTestId(testIds.AT_CLOSE_PRICE)).toHaveTextContent(/Mar 4, 16:00 EST/);
});

// Friday's case skips the weekend and also crosses the change to daylight saving time on March 8,
// hence EDT. The Sunday case is 11:00 in Singapore, within the hours of a weekday.
test.each([
  ['before the opening', '2026-03-05T12:00:00Z', 'AAPL:US', 'Mar 5, 9:30 EST'],
  ['on a Friday night', '2026-03-06T23:00:00Z', 'AAPL:US', 'Mar 9, 9:30 EDT'],
  ['on a Sunday', '2026-03-08T03:00:00Z', 'D05:SG', 'Mar 9, 9:00 SGT'],
])('a closed market says when it opens, %s', async (_, now, stockId, opening) => {
  await open(stockId, now);
  // The texts of nested elements are joined without a space, hence "closedOpens".
  expect(screen.getByTestId(testIds.OPENING)).toHaveTextContent(`Market closedOpens on ${opening}`);
});

test('a fund has no day, is always closed, and its price is late', async () => {
  // The same moment at which the US tests find the market open, so the closed state comes from the
  // fund's exchange and not from the hour.
  await open('CSPX:UCITS', OPEN);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('1W');
  expect(screen.getByTestId(testIds.AT_CLOSE_PRICE)).toHaveTextContent(/GMT$/);
  expect(screen.queryByTestId(testIds.PRE_POST_MARKET_HOURS_PRICE)).toBeNull();
  expect(screen.queryByTestId(testIds.OPENING)).toBeNull();
  expect(screen.getByText('Price may be delayed')).toBeOnTheScreen();
});

test('a failed history takes away only the chart, and can be asked for again', async () => {
  // The fault hits one request only, so the retry below succeeds and the period buttons appear.
  await open('AAPL:US', OPEN, (backend) =>
    backend.faults.next('AGGREGATED_TICKS', { status: 500 }),
  );
  expect(price()).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getByRole('radio', { name: '1D' })).toBeChecked();
});
