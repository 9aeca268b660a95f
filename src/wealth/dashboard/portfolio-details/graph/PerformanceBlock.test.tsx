/*
 * Tests the performance block in the running app: its figures, graph, return measure, explanations
 * and the news of invested funds. Apart from one test that renders the block by itself with a
 * shortened history, each opens a portfolio's screen through open(). Expected figures are computed
 * from the store's records with the app's own formatting, not written out.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import { CombinedGraph } from '@/forms-charts/graph/CombinedGraph';
import type { CombinedGraphProps } from '@/forms-charts/graph/combinedGraph.types';
import { formatFigure } from '@/localisation/amounts';
import { getDate } from '@/localisation/dates';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { openScreen } from '@/testing/openScreen';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { OverviewSectionTestIds } from '@/wealth/dashboard/portfolio-details/explanations/testIds';
import { portfolioGraphDynamicPillTestIds as ids } from '@/wealth/dashboard/portfolio-details/figures/testIds';

import { PerformanceBlock } from './PerformanceBlock';
import type { GraphSeriesPoint } from './series';
import { emptyGraphTestIDs } from './testIds';

const CORE = 100301;
const INCOME = 100302;
const FUNDED_YESTERDAY = 100310;

/**
 * The portfolio is a snapshot from the moment of opening; held() reads the store anew, for tests
 * that change it.
 */
async function open(portfolioId: number) {
  const { store } = await openScreen('siti', Routes.ACTIVE_PORTFOLIO, { portfolioId });
  const held = () => getPortfolio(store.getState(), portfolioId) as Portfolio;
  return { store, held, portfolio: held() };
}
/**
 * Retries until the text is there, as figures may change some time after the event.
 */
const shows = (testID: string, text: string) =>
  waitFor(() => expect(screen.getByTestId(testID)).toHaveTextContent(text));
/**
 * Looks the graph up at each call, so that a test gets the handlers and points of the latest
 * render. Gestures are imitated by calling those handlers.
 */
const engine = () =>
  screen.UNSAFE_getByType(CombinedGraph).props as CombinedGraphProps<GraphSeriesPoint>;

// The hidden investment line must still deliver its point: the invested amount of the chosen day
// is expected too, not only its value.
test('the figures are those of the card, and follow the finger also without the investment line', async () => {
  const { portfolio } = await open(CORE);
  await shows(ids.VALUE, `US$ ${formatFigure(portfolio.nav)}`);
  await shows(ids.CHANGE, `US$${formatFigure(Math.abs(portfolio.pnlInception))}`);

  fireEvent.press(screen.getByRole('button', { name: 'Graph settings' }));
  fireEvent.press(await screen.findByRole('switch', { name: 'Show what you invested' }));
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  expect(screen.queryByText('Invested')).toBeNull();

  // Index 100 means the same day in the records and in each plotted line only while the graph
  // starts at the first record.
  const day = portfolio.historicalData?.[100];
  act(() =>
    engine().onPointSelected?.(engine().points.flatMap(({ data }) => data.slice(100, 101))),
  );
  await shows(ids.VALUE, `US$ ${formatFigure(day?.nav)}`);
  expect(screen.getByText(`Value on ${getDate(day?.date)}`)).toBeOnTheScreen();
  expect(
    within(screen.getByTestId(ids.INVESTED)).getByText(`US$${formatFigure(day?.investmentAmount)}`),
  ).toBeOnTheScreen();

  // A call without points ends the selection, and the figures of the whole portfolio return.
  act(() => engine().onPointSelected?.());
  await shows(ids.VALUE, `US$ ${formatFigure(portfolio.nav)}`);
});

// The oldest 20 records all lie before this year, so the year to date is empty though its tab can
// be pressed. The screen is unmounted first because the block must start afresh with the short
// history.
test('a period without records shows no figures of the one before', async () => {
  const { store, portfolio } = await open(CORE);
  const historicalData = portfolio.historicalData?.slice(0, 20);
  screen.unmount();
  renderScreen(store, () => <PerformanceBlock portfolio={{ ...portfolio, historicalData }} />);
  await settle();
  fireEvent.press(screen.getByRole('tab', { name: 'YTD' }));
  await shows(ids.VALUE, '-');
  await shows(ids.CHANGE, '-');
  expect(screen.getByTestId(emptyGraphTestIDs.CONTAINER)).toBeOnTheScreen();
});

test('the chosen return measure is stored and shown', async () => {
  const { held, portfolio } = await open(CORE);
  fireEvent.press(screen.getByTestId(ids.CHANGE));
  fireEvent.press(await screen.findByRole('radio', { name: /Time-weighted/ }));
  await settle();
  // The snapshot still has the measure from before the press, hence held().
  expect(held().portfolioReturnOption).toBe('TIME_WEIGHTED');
  await shows(ids.RETURN, `(${formatFigure(portfolio.twrPercent)}%)`);
});

// Both portfolios explain the time-weighted return, but only the one with payouts explains these.
test.each([
  [CORE, false],
  [INCOME, true],
])('portfolio %d explains the figures that it shows; payouts: %s', async (id, paysOut) => {
  await open(id);
  fireEvent.press(screen.getByTestId(ids.INVESTED));
  const titles = (await screen.findAllByTestId(OverviewSectionTestIds.TITLE_TEXT)).map(
    ({ children }) => children[0],
  );
  expect(titles).toContain('Time-weighted return');
  expect(titles.includes('Paid out in this period')).toBe(paysOut);
});

test('the news of invested funds goes once it is opened', async () => {
  await open(FUNDED_YESTERDAY);
  fireEvent.press(screen.getByText('Your funds have been invested'));
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.FUNDS_IN_TRANSIT,
    params: { portfolioId: FUNDED_YESTERDAY },
  });
  act(() => navigationRef.goBack());
  // Waits for the figures first: on a screen that isn't back yet, the news would be missing
  // anyway.
  await screen.findByTestId(ids.VALUE);
  expect(screen.queryByText('Your funds have been invested')).toBeNull();
});
