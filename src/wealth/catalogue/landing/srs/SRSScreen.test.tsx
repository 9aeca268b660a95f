/*
 * Drives the SRS page through its visible texts and roles, from the calculator to the route a
 * press leads to. The tests open a screen for a prepared customer, press or type, and let pending
 * work settle before they look again. They cover the estimate, the way in from the catalogue, and
 * a failed load of the portfolios.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes, Routes } from '@/constants/routes';
import { primaryAnalytics } from '@/platform/marketing';
import { openScreen } from '@/testing/openScreen';
import { settle } from '@/testing/settle';

/**
 * getByRole throws when nothing or more than one element matches, so a name must be unique on the
 * screen.
 */
async function press(role: 'button' | 'tab' | 'link', name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
}
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

// On 120,000.50 the tax is 7,950.08; 10,000 less income brings it to 6,800.06. The difference of
// 1,150.02 shows as S$1,150, which also proves that commas and cents are read.
test('the saving follows valid entries only, and the first edit is logged', async () => {
  const track = jest.spyOn(primaryAnalytics, 'track');
  await openScreen('mei', Routes.SRS_SCREEN, {});
  expect(screen.queryByText('Estimated tax savings')).toBeNull();
  await press('button', /have SRS yet/);
  type('Your yearly income', '120,000.50');
  type('You put into SRS', '10000');
  expect(screen.getByText('S$1,150')).toBeOnTheScreen();

  // 20,000 is above the citizens' cap, so the saving stays at its last valid value. S$6,191 is the
  // tax on 104,700.50, that is with the 15,300 cap taken off: 6,190.56, rounded.
  type('You put into SRS', '20000');
  expect(screen.getByText('You can put in up to S$15,300 a year')).toBeOnTheScreen();
  expect(screen.getByText('S$1,150')).toBeOnTheScreen();
  expect(screen.getByText('S$6,191')).toBeOnTheScreen();

  // The same 20,000 lies under the foreigners' cap of 35,700. It comes off the 11.5% band in full:
  // 2,300.
  await press('tab', 'Foreigner');
  expect(screen.getByText('S$2,300')).toBeOnTheScreen();
  const edits = track.mock.calls.filter((call) =>
    JSON.stringify(call).includes('calculator_click'),
  );
  expect(edits).toHaveLength(1);
});

// Core Balanced must be absent, which shows that the list is filtered. The route's type is the SRS
// one, not the portfolio's own.
test('the catalogue leads to the portfolios that take SRS savings, funded that way', async () => {
  await openScreen('mei', Routes.CHOOSE_PORTFOLIO_NEW, {});
  await press('button', /^Invest your SRS/);
  expect(screen.queryByText('Core Balanced')).toBeNull();
  expect(screen.getByText(/Plova Flexi/)).toBeOnTheScreen();
  await press('button', 'Invest: Core Vuzozi100');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: Routes.SELECT_FUND_SOURCE,
    params: { selectedPortfolioType: 'SRS_GLOBALE100' },
  });
});

// The load fails at first, and the cards appear after Retry.
test('without the catalogue the calculator and the help stay', async () => {
  await openScreen('mei', Routes.SRS_SCREEN, { showCalculator: true }, (backend) =>
    backend.faults.next('PORTFOLIO_CONTENT_DATA', { status: 500 }),
  );
  expect(screen.getByText('Estimated tax savings')).toBeOnTheScreen();
  await press('button', 'Retry');
  expect(screen.getByText('Core Vuzozi100')).toBeOnTheScreen();
  await press('link', /New to SRS/i);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ActRoutes.FAQ,
    params: { url: expect.stringContaining('/hc/en-us/categories/managed-portfolios') },
  });
});
