/*
 * Renders the plain and the guaranteed overview on their own, with a real store and a fake
 * backend, and checks what is written and whether the onboarding goes on. `open` signs in, loads
 * the account, makes the pending choice and only then renders, because the pages read these from
 * the store. The recorders are attached last, so they hold what the pages themselves send.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { crashReporter } from '@/platform/crashReporter';
import {
  fetchAccountPortfolios,
  fetchUserInfoData,
  updatePendingPortfolio,
} from '@/store/user/accountThunks';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { signIn } from '@/testing/signIn';
import { watchBodies } from '@/testing/watchBodies';
import { OverviewContainer as GuaranteedOverview } from '@/wealth/create/confirm/guaranteed/OverviewContainer';
import { createBackend } from '@backend/index';

import type { OverviewProps } from './OverviewProps';
import { PortfolioOverview } from './PortfolioOverview';

/**
 * The portfolio in the route wins over the one in the store, so the pages show this type and name
 * even where a test makes a different pending choice.
 */
const params = { portfolio: { type: T.PLOVA_GUARANTEED_SGD, name: 'Mine' }, maturityPeriod: '3' };

/** Siti has managed portfolios, and has just chosen her first cash portfolio. */
async function open(Overview: ComponentType<OverviewProps>, type: string, isStep = true) {
  // The order counts: the account has to be loaded before the choice is made, and the choice has
  // to be in place before the page is rendered.
  const backend = createBackend();
  const { store } = await signIn(backend, 'siti');
  store.dispatch(fetchUserInfoData());
  store.dispatch(fetchAccountPortfolios());
  await settle();
  const choice = { plovaExtensionPendingPortfolio: { type } };
  store.dispatch(updatePendingPortfolio(choice, undefined, undefined, {}, true));
  await settle();
  const navigateToKYCScreen = jest.fn();
  // False spreads to nothing, so without a step the page gets neither the callback nor a flow type
  // and falls back on the store's.
  const host = isStep && { navigateToKYCScreen, flowType: 'onboarding' as const };
  renderScreen(store, () => <Overview route={{ params }} {...host} />, {
    destinations: [Routes.ADD_FUNDS],
  });
  await settle();
  return {
    backend,
    store,
    navigateToKYCScreen,
    updates: watchBodies(backend, 'PORTFOLIO_URL', 'PATCH'),
    steps: watchBodies(backend, 'ACCOUNT_KYC_DETAILS', 'PATCH'),
  };
}

async function press(name = /^next$/i) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

test.each([
  ['plain', PortfolioOverview],
  ['guaranteed', GuaranteedOverview],
])('the %s step goes on only when the term is saved as well', async (_, Overview) => {
  const { backend, navigateToKYCScreen, updates, steps } = await open(
    Overview,
    T.PLOVA_GUARANTEED_SGD,
  );
  // Only the portfolio's update fails; the step's own request, sent side by side, succeeds.
  backend.faults.next('PORTFOLIO_URL', { method: 'PATCH', status: 500, message: 'Busy' });
  await press();
  await screen.findByText('Busy');
  expect(navigateToKYCScreen).not.toHaveBeenCalled();

  await press();
  // One call without arguments, after the second press.
  expect(navigateToKYCScreen.mock.calls).toEqual([[]]);
  // The last one is compared, since the failed attempt may have been recorded too.
  expect(updates.at(-1)).toMatchObject({ name: 'Mine', maturityPeriod: '3' });
  // One entry after two presses: a step that has been saved isn't sent again when the portfolio's
  // update is repeated.
  expect(steps).toMatchObject([{ currentStep: 'portfolioOverview' }]);
});

test('the guaranteed step writes onto the portfolio that the choice has opened', async () => {
  const { store } = await open(GuaranteedOverview, T.PLOVA_GUARANTEED_SGD);
  await press();
  // Read from the store and not from the request, so this also covers the refresh after the
  // update. The term '3' comes back as '3 months'.
  expect(
    store.getState().portfolioReducer.portfolios.filter(({ name }) => name === 'Mine'),
  ).toMatchObject([
    { type: T.PLOVA_GUARANTEED_SGD, guaranteedPortfolioDetails: { tenure: '3 months' } },
  ]);
});

test('without a guaranteed portfolio no other is written onto', async () => {
  // The pending choice is a cash type that isn't guaranteed, and she has no guaranteed portfolio
  // to fall back on, so no target is found.
  const { navigateToKYCScreen, updates } = await open(GuaranteedOverview, T.CASH);
  await press();
  expect(updates).toEqual([]);
  // The onboarding still goes on: a missing target is reported but doesn't count as a failure.
  expect(navigateToKYCScreen).toHaveBeenCalledTimes(1);
  expect(crashReporter.records.map(({ text }) => text)).toContain(
    'Error: No guaranteed portfolio found',
  );
});

test('after the onboarding the plain overview creates the portfolio', async () => {
  // No host props here, so the flow type comes from the store, where her onboarding is completed.
  const { backend } = await open(PortfolioOverview, T.CASH, false);
  const sent = watchBodies(backend, 'PORTFOLIO_URL', 'POST');
  screen.getByText('2.9% p.a.');
  fireEvent.changeText(screen.getByLabelText(/^Amount to invest/), '800');
  await press(/^add funds$/i);
  // `toEqual` also rules out further keys: the body holds the route's type and name, the typed
  // deposit and the term.
  expect(sent).toEqual([{ ...params.portfolio, depositOneTime: 800, maturityPeriod: '3' }]);
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.ADD_FUNDS);
});
