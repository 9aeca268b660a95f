/*
 * Opens and closes rows of the history and counts the composition titles on screen and the
 * requests behind them. Together the tests fix when a day is fetched, kept, or asked for again.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { Routes } from '@/constants/routes';
import { networkStatus } from '@/services/network';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

const portfolioId = 100301;
/**
 * The dates are neighbours, as 2024 is a leap year, so the two rows have a day in common.
 */
const rebalancingHistory = ['2024-03-01', '2024-02-29'].map((date) => ({
  date,
  preRebalanceDR: 19.2,
  selectedDR: 20,
}));

const open = () =>
  openScreen('siti', Routes.REBALANCING_HISTORY, { portfolioId, rebalancingHistory });
const shown = () => screen.queryAllByText(/^(pre|post)-rebalance composition$/i);
async function toggle(date: string) {
  fireEvent.press(screen.getByRole('button', { name: `View composition, ${date}` }));
  await settle();
}

test('each day is fetched once, also when two rebalances share it', async () => {
  const { backend } = await open();
  // Watching starts after the page has opened, so just the requests made by the rows are counted.
  const requests = watchBodies(backend, 'COMPOSITION_HISTORY', 'GET');
  await toggle('1 Mar 2024');
  expect(shown()).toHaveLength(2);
  await toggle('1 Mar 2024');
  expect(shown()).toHaveLength(0);
  await toggle('1 Mar 2024');
  expect(requests).toHaveLength(2);
  await toggle('29 Feb 2024');
  expect(shown()).toHaveLength(4);
  // The second row needs two days and one is already held: 2 + 1 makes 3.
  expect(requests).toHaveLength(3);
});

test('a day that failed is asked for again at the next opening', async () => {
  const { backend } = await open();
  backend.faults.next('COMPOSITION_HISTORY', { status: 500 });
  await toggle('1 Mar 2024');
  // One of the two requests failed, and the other composition is shown all the same.
  expect(shown()).toHaveLength(1);
  await toggle('1 Mar 2024');
  await toggle('1 Mar 2024');
  expect(shown()).toHaveLength(2);
});

test('offline, a row opens without a composition or a loader', async () => {
  await open();
  // Set after opening, so that the page itself still loads with a connection.
  jest.spyOn(networkStatus, 'getNetworkStatus').mockReturnValue(false);
  await toggle('1 Mar 2024');
  expect(screen.getByTestId('COMPOSITION_VIEW')).toBeEmptyElement();
});
