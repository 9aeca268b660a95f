import { fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes } from '@/constants/routes';
import { viewPdf } from '@/services/documents';
import { selectPatternDayTrades } from '@/store/trade-account/selectors';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { whileAway } from '@/testing/whileAway';
import { DayTradesStepperTestIDs } from '@/trade/holdings-watch/testIDs';

jest.mock('@/services/documents');
const viewer = jest.mocked(viewPdf);
beforeEach(() => {
  viewer
    .mockReset()
    .mockImplementation(async (url, _name, _title, _message, done, failed) =>
      url ? done() : failed(),
    );
});
const opened = () => viewer.mock.calls.map(([url, name]) => [url?.split('/').at(-1), name]);

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

test('the latest month opens by itself, and two quick taps open one confirmation', async () => {
  await openScreen('daniel', ActRoutes.REPORTS, undefined);
  await press(/Trade confirmations/i);
  expect(screen.getByText(/How to open/i)).toBeOnTheScreen();
  const downloads = await screen.findAllByRole('button', { name: /^Download / });
  expect(screen.getAllByRole('button', { expanded: true })).toHaveLength(1);
  viewer.mockImplementation(() => Promise.resolve());
  for (const download of downloads.slice(0, 2)) fireEvent.press(download);
  await settle();
  expect(opened()).toEqual([
    [
      expect.stringMatching(/^confirmation-/),
      expect.stringMatching(/^\d\d \w{3} '\d\d Trade confirmation\.pdf$/),
    ],
  ]);
});

test('Australians get no word about a password, but one when a confirmation can’t be opened', async () => {
  viewer.mockImplementation(async (_url, _name, _title, _message, _done, failed) => failed());
  await openScreen('olivia', ActRoutes.TRADE_CONFIRMATIONS, undefined);
  const downloads = await screen.findAllByRole('button', { name: /^Download / });
  expect(screen.queryByText(/How to open/i)).toBeNull();
  downloads.slice(0, 1).forEach((download) => fireEvent.press(download));
  expect(await screen.findByText(/went wrong/i)).toBeOnTheScreen();
});

test.each([
  [ActRoutes.TRADE_CONFIRMATIONS, 'TRADE_CONFIRMS'],
  [ActRoutes.MONTHLY_STATEMENTS, 'MONTHLY_STATEMENTS'],
  [ActRoutes.TAX_STATEMENTS, 'TAX_STATEMENTS'],
] as const)('%s that fail to load aren’t said to be none', async (route, key) => {
  await openScreen('daniel', route, undefined, (backend) =>
    backend.faults.next(key, { status: 500 }),
  );
  expect(screen.queryByText(/^No /)).toBeNull();
  await press(/Retry|Try again/i);
  expect(await screen.findAllByRole('button', { name: /^Download/i })).not.toEqual([]);
});

test('the monthly statement is that of the chosen year and month', async () => {
  const { backend } = await openScreen('daniel', ActRoutes.MONTHLY_STATEMENTS, undefined);
  const year = new Date(backend.clock.now()).getUTCFullYear() - 1;
  await press(/^Year/);
  await press(String(year), 'radio');
  await press(/^Month/);
  await press('December', 'radio');
  await press(/^Download/i);
  expect(opened()).toEqual([[`statement-${year}-12.pdf`, `Dec ${year} Brokerage statement.pdf`]]);
});

test('a yearly statement is asked for by its kind, and a refusal says so', async () => {
  const { backend } = await openScreen('daniel', ActRoutes.TAX_STATEMENTS, undefined);
  await press(/^Statement/);
  await press('Portfolio statements', 'radio');
  backend.faults.next('DOWNLOAD_TAX_STATEMENT', { status: 500 });
  await press(/^Download/i);
  expect(await screen.findByText(/went wrong/i)).toBeOnTheScreen();
  await press(/^Download/i);
  expect(opened().at(-1)?.[0]).toMatch(/^portfolio-statement-\d{4}\.pdf$/);
});

test.each([
  ['daniel', 3, [true, true, true, true]],
  ['mei', 0, [false, false, false, false]],
])('%s has made %i day trades', async (id, count, steps) => {
  await openScreen(id, ActRoutes.DAY_TRADES, undefined, (backend) =>
    backend.faults.next('FETCH_PDT_DATA', { status: 500 }),
  );
  expect(screen.queryByTestId(DayTradesStepperTestIDs.STEP_DOT)).toBeNull();
  await press(/Retry|Try again/i);
  expect(screen.getByText(new RegExp(`${count} of 3 day trades`))).toBeOnTheScreen();
  const dots = screen.getAllByTestId(DayTradesStepperTestIDs.STEP_DOT, {
    includeHiddenElements: true,
  });
  expect(dots.map(({ props }) => (props as { 'aria-checked': boolean })['aria-checked'])).toEqual(
    steps,
  );
  // Daniel's account is too large for the limit.
  expect(screen.queryAllByText(/You can go on day trading/)).toHaveLength(count === 3 ? 1 : 0);
});

test('whoever comes back to their day trades sees the count of now', async () => {
  const { backend, store } = await openScreen('daniel', ActRoutes.DAY_TRADES);
  const body = { ...selectPatternDayTrades(store.getState()), dayTradeCount: 2 };
  await whileAway(() => backend.faults.next('FETCH_PDT_DATA', { body }));
  expect(screen.getByText(/2 of 3 day trades/)).toBeOnTheScreen();
  await whileAway(() => backend.faults.next('FETCH_PDT_DATA', { status: 500 }));
  expect(screen.queryByText(/of 3 day trades/)).toBeNull();
});
