import { screen } from '@testing-library/react-native';

import type { EndpointKey } from '@/constants/endpoints';
import { ActRoutes, type RouteName, Routes } from '@/constants/routes';
import { openInstead, openScreen } from '@/testing/openScreen';

const DAY = 24 * 60 * 60_000;

const rows: [customer: string, route: RouteName, params: object, endpoint: EndpointKey][] = [
  ['mei', Routes.MARKETING_BANNER, { bannerId: 701 }, 'CONTENT_DASHBOARD'],
  ['mei', Routes.MENU, {}, 'GET_ALL_KIDS'],
  ['mei', Routes.REFERRAL_HISTORY, {}, 'PROMO_HISTORY'],
  ['mei', Routes.CHOOSE_PORTFOLIO_NEW, {}, 'PORTFOLIO_CONTENT_DATA'],
  ['mei', Routes.MANAGE_FUNDS, { portfolioId: 100_101 }, 'PORTFOLIOS_DATA_API'],
  ['mei', Routes.SELECT_ETF, {}, 'PORTFOLIOS_CUSTOM_DATA'],
  ['mei', ActRoutes.ADD_BANK, {}, 'BANK_DETAIL'],
  ['mei', ActRoutes.HOLDINGS, {}, 'FETCH_TOTAL_CASH_BALANCE'],
  ['mei', ActRoutes.HOLDINGS_STOCK, { securityId: 'AAPL:US' }, 'SECURITY_META'],
  ['mei', ActRoutes.DIVIDENDS, {}, 'FETCH_DIVIDENDS'],
];

test.each(rows)(
  '%s opens %s with %j again days later: it is shown at once, and %s asked for anew',
  async (customer, route, params, endpoint) => {
    const { backend } = await openScreen(customer, route, params as never);
    const now = Date.now;
    jest.spyOn(Date, 'now').mockImplementation(() => now() + 2 * DAY);
    backend.requests();
    backend.faults.next(endpoint, { status: 500 });
    await openInstead(route, params);
    expect(backend.requests().map((request) => request.endpoint)).toContain(endpoint);
    expect(screen.queryByRole('button', { name: /^(reload|retry)$/i })).toBeNull();
  },
);
