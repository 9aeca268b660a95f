/*
 * Drives the guaranteed pages through the whole app against a fake backend, from choosing a term
 * to the funding screen. Each test opens a route as a named customer, acts through roles and
 * labels, and then compares the request bodies with the route that was reached. The recorder for
 * the bodies has to be attached before the press that creates the portfolio.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { defaultPortfolioData, PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';
import { watchBodies } from '@/testing/watchBodies';

/**
 * The deposit of 1 comes in with the route, yet the first test expects 10,000 in the request, so
 * the amount passed here isn't what is sent there.
 */
const chosen = (type: string) => ({
  portfolio: { ...defaultPortfolioData, type, depositOneTime: 1 },
  sourceScreen: Routes.TAB_HOME,
});

/**
 * Settles after the press, so that callers can assert on the outcome straight away.
 */
async function press(name: RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

test('the chosen term is calculated, shown again and created, once', async () => {
  const { backend } = await openScreen(
    'mei',
    Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD,
    chosen(T.PLOVA_GUARANTEED_SGD),
  );
  const sent = watchBodies(backend, 'PORTFOLIO_URL', 'POST');
  // Twelve months is selected before anything is pressed, so the press below really changes the
  // term.
  expect(screen.getByRole('radio', { name: /12 months/ })).toBeChecked();
  await press(/^2\.7% p\.a\. \| 1 month$/, 'radio');
  screen.getByText('In 1 month you’ll have earned');
  // For the 33 days from 4 March on: a month later is a Saturday.
  screen.getByText('S$244.11');

  await press(/^next$/i);
  // The second page shows the rate of the term that was chosen on the first.
  screen.getByText('2.7% p.a.');
  // A name of blanks counts as none: the request below carries the product's own name.
  fireEvent.changeText(screen.getByLabelText('Name your investment'), '   ');
  await press(/^add funds$/i);
  // Going back and pressing again must not create a second portfolio. The array below has one
  // entry, and `toMatchObject` compares the length too.
  act(() => navigationRef.goBack());
  await press(/^add funds$/i);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.ADD_FUNDS,
    params: { previousScreen: Routes.PORTFOLIO_OVERVIEW, sourceScreen: Routes.TAB_HOME },
  });
  expect(sent).toMatchObject([
    { name: 'Plova Guaranteed (SGD)', maturityPeriod: '1', depositOneTime: 10_000 },
  ]);
});

test('without its rates the page goes no further, and can load them again', async () => {
  await openScreen(
    'mei',
    Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD,
    chosen(T.PLOVA_GUARANTEED_USD),
    ({ faults }) => {
      // Both content requests fail, and the retry below then succeeds without the faults being
      // lifted by hand.
      faults.next('PORTFOLIO_CONTENT_DATA', { status: 500 });
      faults.next('PORTFOLIO_DASHBOARD_CONTENT_DATA', { status: 500 });
    },
  );
  expect(screen.getByRole('button', { name: /^next$/i })).toBeDisabled();
  await press(/retry/i);
  screen.getByText('US$100,000');
  expect(screen.getByRole('button', { name: /^next$/i })).toBeEnabled();
});

test('Hong Kong goes on to the ways of paying; a term that wasn’t chosen is the server’s', async () => {
  const { backend } = await openScreen(
    'yuki',
    Routes.PORTFOLIO_OVERVIEW,
    chosen(T.PLOVA_GUARANTEED_HKD),
  );
  const sent = watchBodies(backend, 'PORTFOLIO_URL', 'POST');
  // A term is on show although the customer chose none, and the request below still carries null
  // for it.
  screen.getByText('12 months');
  await press(/^add funds$/i);
  // This route is opened from a timeout after the creation, so it has to be waited for.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ADD_FUNDS_METHOD));
  await settle();
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ isPortfolioCreationFlow: true });
  expect(sent).toMatchObject([{ maturityPeriod: null }]);
  expect(backend.requests().map(({ endpoint }) => endpoint)).toContain('BANK_DETAILS');
  screen.getByText(/Then lock in your rate/);
});

test('with the older cash cards the first deposit is planned as well', async () => {
  const { backend } = await openScreen(
    'mei',
    Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD,
    chosen(T.PLOVA_GUARANTEED_SGD),
    ({ situation }) => situation('older cash cards', 'mei'),
  );
  const sent = watchBodies(backend, 'PORTFOLIO_URL', 'POST');
  await press(/^next$/i);
  fireEvent.changeText(screen.getByLabelText(/^Amount to invest/), '800');
  await press(/^add funds$/i);
  // The term left untouched on the first page is sent as '12' here, unlike in the Hong Kong test,
  // which starts on the second page and sends null.
  expect(sent).toMatchObject([{ maturityPeriod: '12', depositOneTime: 800 }]);
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ADD_FUNDS);
});
