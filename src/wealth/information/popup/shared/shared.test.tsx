import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/app/navigation/navigation';
import { APP_BASE_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { primaryAnalytics } from '@/platform/marketing';
import { makeStore } from '@/store/makeStore';
import { renderScreen } from '@/testing/renderScreen';
import { TextLink as OlderTextLink } from '@/wealth/information/popup-legacy/shared/TextLink';

import { logPortfolioDataEvent } from './logPortfolioDataEvent';
import { pushZerosAllocationEtfsToEnd } from './pushZerosAllocationEtfsToEnd';
import { TextLink } from './TextLink';

describe.each([
  ['current', TextLink],
  ['older', OlderTextLink],
])('a document link of the %s design', (_, Link) => {
  test.each([
    ['/documents/fund.pdf', `${APP_BASE_URL}/documents/fund.pdf`],
    ['https://funds.example/fund.pdf', 'https://funds.example/fund.pdf'],
  ])('closes the pop-up and opens %s', async (url, webViewUrl) => {
    const onDismiss = jest.fn();
    const Page = () => <Link title="Factsheet" url={url} onDismiss={onDismiss} />;
    renderScreen(makeStore(), Page, { destinations: [Routes.WEBVIEW] });
    fireEvent.press(await screen.findByRole('link', { name: 'Factsheet' }));
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: Routes.WEBVIEW,
      params: { title: 'Factsheet', webViewUrl },
    });
  });
});

test.each([
  ['recommended_portfolio', undefined, 'portfolio_data_clicks', 'Onboarding'],
  ['recommended_portfolio', true, 'portfolio_data_clicks', 'Dashboard'],
  ['add_portfolio', undefined, 'portfolio_data_clicks', 'Dashboard'],
  ['portfolio_details', false, 'portfolio_details', 'Onboarding'],
] as const)('a click in %s with insideDashboard %s is %s in %s', (scope, inside, name, Label2) => {
  const track = jest.spyOn(primaryAnalytics, 'track');
  logPortfolioDataEvent(scope, 'REIT', 'card_click', 'Done', inside);
  expect(track).toHaveBeenLastCalledWith(
    name,
    expect.objectContaining({ Action: 'card_click', Label1: 'REIT', Label2, Outcome: 'Done' }),
  );
});

test('ETFs without a share go to the end, also where the 0 was typed', () => {
  const etfs = [30, '0.00', 70, 0].map((allocation) => ({ allocation }));
  expect(pushZerosAllocationEtfsToEnd(etfs).map(({ allocation }) => allocation)).toEqual([
    30,
    70,
    '0.00',
    0,
  ]);
});
