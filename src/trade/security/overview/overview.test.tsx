import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigationRef } from '@/app/navigation/navigation';
import { ActRoutes } from '@/constants/routes';
import * as analytics from '@/services/analytics/logEvent';
import { updateTickerPrice } from '@/store/actions';
import { renderScreen } from '@/testing/renderScreen';
import { settle } from '@/testing/settle';
import { logIn, storeOver } from '@/testing/signIn';
import { fetchSecurityDetailsData } from '@/trade/security/store/thunks';
import { createBackend } from '@backend/index';

import { PriceProjectionCard } from './PriceProjectionCard';
import { StockProfileContainer } from './StockProfileContainer';
import { TargetPriceButton } from './TargetPriceButton';

const apple = { ticker: 'AAPL', country: 'US', currency: 'USD' } as const;

async function open(Page: ComponentType) {
  const backend = createBackend();
  const store = storeOver(backend);
  await logIn(store, backend, 'mei');
  store.dispatch(fetchSecurityDetailsData('AAPL:US'));
  store.dispatch(fetchSecurityDetailsData('BA:US'));
  renderScreen(store, Page, { destinations: [ActRoutes.CREATE_PRICE_ALERT] });
  await settle();
  return store;
}

test('only a security with a profile has the section, whose events name the state that it leaves', async () => {
  const log = jest.spyOn(analytics, 'logAnalytics');
  await open(() =>
    ['AAPL:US', 'BA:US'].map((id) => <StockProfileContainer key={id} stockId={id} />),
  );
  fireEvent.press(screen.getByRole('button', { name: 'About', expanded: false }));
  fireEvent.press(screen.getByRole('button', { name: 'About', expanded: true }));
  expect(log.mock.calls.slice(-2).map(([event]) => event?.[1])).toEqual([
    'tr_stock_details_profile_collapse_click',
    'tr_stock_details_profile_expand_click',
  ]);
});

test('the distance to the target follows the live price, and there is none from 0', async () => {
  const store = await open(() => (
    <PriceProjectionCard {...apple} currentPrice={240} targetPrice={1250} />
  ));
  const tick = (cp: number, later: number) =>
    act(() => {
      const price = { s: 'AAPL', c: 'US', cp, lp: 240, t: Date.parse('2026-03-05') + later };
      store.dispatch(updateTickerPrice({ 'AAPL:US': price }));
    });
  tick(2500, 1);
  expect(screen.getByText('US$1250.00')).toBeOnTheScreen();
  expect(screen.getByText('50.00%')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: '-' })).toBeOnTheScreen();
  tick(0, 2);
  expect(screen.queryByText(/%/)).toBeNull();
});

test('the bell leads to a new alert on the security', async () => {
  await open(() => (
    <TargetPriceButton {...apple} stockId="AAPL:US" assetClass="EQUITY" scrolled={false} />
  ));
  fireEvent.press(screen.getByRole('button', { name: 'Price alerts' }));
  fireEvent.press(await screen.findByText('Create a price alert'));
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ActRoutes.CREATE_PRICE_ALERT,
    params: {
      stockId: 'AAPL:US',
      isEditFlow: false,
      alertData: { ticker: { symbol: 'AAPL', country: 'US' }, alertType: 'TARGET_PRICE' },
    },
  });
});
