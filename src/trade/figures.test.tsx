import { act, fireEvent, screen } from '@testing-library/react-native';

import { ActRoutes, Routes } from '@/constants/routes';
import { AlertType } from '@/constants/trade';
import { createTargetPriceAlert } from '@/store/trade-account/alertThunks';
import { type OrderRequest, placeOrder } from '@/store/trade-account/orderThunks';
import { fetchForexRate, forexConvert } from '@/store/trade-account/transferThunks';
import type { AppThunk } from '@/store/types';
import { openInstead, openScreen } from '@/testing/openScreen';
import { expectPage } from '@/testing/page';
import { settle } from '@/testing/settle';

const FUND = 'VOO:US';
const ticker = { symbol: 'VOO', country: 'US' } as const;

async function press(name: string | RegExp, role: 'button' | 'radio' | 'tab' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settle();
}

// All that this account has ever done is known to the cent, and no two of its figures are alike: she counts in
// Australian dollars, the fund is in US dollars, and where she lives it is the next day already. What goes on behind the
// cents would round up, so a page that cuts disagrees with the others.
test('every page tells the same account in its own figures', async () => {
  const { backend, store } = await openScreen('ava', ActRoutes.ORDERS, undefined, (world) => {
    world.situation('settled dollars of 10,000', 'ava');
    world.situation('free trades used up', 'ava');
  });
  const send = async (thunk: AppThunk) => {
    act(() => store.dispatch(thunk));
    await settle();
  };
  const order = async (terms: Partial<OrderRequest>) => {
    await send(
      placeOrder({ side: 'BUY', orderType: 'MARKET', ticker: 'VOO', country: 'US', ...terms }),
    );
    backend.clock.advance('3 seconds');
  };
  const setPrice = (time: string, price: number) => {
    backend.clock.set(time);
    backend.prices.set(FUND, price);
  };

  setPrice('2026-03-04T15:30:00Z', 80);
  await order({ units: '50' });
  // The closes that the graph begins with, and that today is measured against. Between them and today lies a dividend.
  setPrice('2026-03-04T20:59:59Z', 80);
  setPrice('2026-03-06T20:59:59Z', 85);
  setPrice('2026-03-09T15:00:00Z', 90);
  await order({ units: '23' });
  await order({ units: '30', side: 'SELL' });
  await order({ units: '7', orderType: 'LIMIT', price: '51', timeInForce: 'GTC' });
  await send(
    fetchForexRate('USD', 'AUD', 1, ({ rate, rateId }) =>
      store.dispatch(forexConvert('USD', 'AUD', '1000', rateId, rate)),
    ),
  );
  await send(createTargetPriceAlert({ alertType: AlertType.AVERAGE_COST, ticker, value: '-7' }));
  backend.prices.set(FUND, 81.36);

  const [, , sale, limit] = backend.possessions('ava').orders;

  // 50 bought at 80.05 and 23 at 90.05 make an average of 83.20; of the 73, 30 were sold at 89.95.
  await openInstead(Routes.BROKERAGE_HOME_TAB);
  expectPage(
    'Portfolio value AUD A$ 15,479 .80 - A$187.98 (1.96%) latest trading day Buying power A$9,507.08',
    'VOO US US$3,498.48 81.36 - 4.27% - US$79.15 (2.21%) 43',
  );
  await press('How your cash is made up');
  expectPage(
    'Settled US$5,328.60 Not settled yet US$0.00 Australian dollar (A$) A$1,518.48',
    '1 USD 1.5200 AUD Total A$9,617.95',
  );

  await openInstead(Routes.PORTFOLIO_INSIGHTS);
  expectPage('A$ 15,479.80 -1.96% latest trading day', 'US$81.36 1D - 4.27%');
  await openInstead(ActRoutes.PORTFOLIO_SCREEN);
  expectPage(
    'A$ 15,479 .80 − A$187.98 (1.96%) latest trading day + A$279.80 (1.84%) All time',
    'Net invested A$5,438.00 Cash A$9,617.95 Unrealised P&L − A$120.31',
    'Realised P&L + A$307.77 Dividends A$104.65 Pending A$544.16',
    'US$3,498.48 Vanguard S&P 500 ETF − 2.21% 43 units × US$81.36 Avg. US$83.20',
  );
  await press('Daily P&L', 'tab');
  expectPage('ETF − 1.96% 43 units');
  await press('$', 'tab');
  expectPage('ETF − US$123.67 43 units');
  await openInstead(ActRoutes.PERFORMANCE_SCREEN);
  expectPage(
    'latest trading day - A$187.98 - 1.96%',
    'Net invested A$5,438.00 Cash A$9,617.95 Pending balance A$544.16',
    'Unrealised P&L − A$120.31 Realised P&L + A$307.77 Dividends A$104.65 Shown in AUD',
  );
  await openInstead(ActRoutes.HOLDINGS);
  expectPage('A$5,317.69 - A$120.31 (2.21%)', '81.36 - 4.27% - US$79.15 (2.21%) 43');
  await openInstead(ActRoutes.STOCK_DETAILS, { securityId: FUND });
  expectPage(
    '81 .36 -3.63 - 4.27%',
    'Value US$3,498.48 Unrealised P&L - US$79.15 (2.21%) Quantity 43',
  );
  await openInstead(ActRoutes.REALIZED_RETURNS);
  expectPage('+ US$202.48');

  await openInstead(ActRoutes.ORDERS);
  expectPage('Buy Limit Qty 7 × US$51.00 Pending 10 Mar 2026');
  await press('Past', 'tab');
  expectPage('Sell Market Qty 30 Executed 10 Mar 2026', 'Qty 50 Executed 5 Mar 2026');
  await openInstead(ActRoutes.ORDER_DETAILS, { orderId: sale?.id });
  expectPage(
    'Placed 10/03/2026 02:00 Executed 10/03/2026 02:00 Quantity 30 Filled 30 Executed price US$89.95',
    'Value filled US$2,698.50 Trading fee US$2.16 Other fees US$0.08 Total US$2,696.26',
  );
  await openInstead(ActRoutes.ORDER_DETAILS, { orderId: limit?.id });
  expectPage('Limit price US$51.00 Time in force Until cancelled Expires 09/04/2026 01:00');
  await openInstead(ActRoutes.TRADE_EXECUTION, { orderSide: 'BUY', stockId: FUND });
  await press('US$500');
  expectPage('US$ 500 Estimated shares 6.1455 ');
  await press('About your buying power');
  expectPage(
    'cash in USD US$5,328.60 Settled cash in AUD A$1,518.48 Total buying power US$6,258.95',
    '1 AUD = 0.6578 USD',
  );

  await openInstead(ActRoutes.TRANSFER_HISTORY);
  expectPage(
    '+US$68.85 9 Mar 2026 Completed Before tax US$81.00 Tax withheld US$12.15',
    'Deposit +US$10,000.00 5 Mar 2026',
  );
  await openInstead(ActRoutes.CONVERSION_HISTORY);
  expectPage('USD → AUD +A$1,518.48 10 Mar 2026 -US$1,000.00 1 USD = 1.5184 AUD');
  await press('Exchange rates');
  expectPage('1 AUD = 0.6578 USD / 0.8815 SGD / 5.1315 HKD');
  await openInstead(ActRoutes.FUND_WITHDRAWAL, { reason: 'FEES' });
  expectPage('AUD balance: A$1,518.48');
  await press(/^Currency/);
  await press(/USD/, 'radio');
  await screen.findByText('USD balance: US$5,328.60');
  await openInstead(ActRoutes.TARGET_PRICE_ALERT, {});
  expectPage('Target US$77.38 -7% from your average cost of US$83.20');
  await openInstead(ActRoutes.CREATE_PRICE_ALERT, {
    stockId: FUND,
    isEditFlow: false,
    alertData: { ticker, alertType: AlertType.AVERAGE_COST, sourceScreen: ActRoutes.ORDERS },
  });
  await press('-5%');
  expectPage('Your average cost US$83.20', 'That’s a price of US$79.04');
  await openInstead(ActRoutes.NOTIFICATIONS);
  expectPage(
    'USD 68.85 from Vanguard S&P 500 ETF has arrived in your brokerage account. 9 Mar 2026, 11:00 PM',
  );
});
