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
// Australian dollars, the fund is in US dollars, and where she lives it is the next day already.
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
  await order({ units: '20' });
  await order({ units: '30', side: 'SELL' });
  await order({ units: '7', orderType: 'LIMIT', price: '51', timeInForce: 'GTC' });
  await send(
    fetchForexRate('USD', 'AUD', 1, ({ rate, rateId }) =>
      store.dispatch(forexConvert('USD', 'AUD', '1000', rateId, rate)),
    ),
  );
  await send(createTargetPriceAlert({ alertType: AlertType.AVERAGE_COST, ticker, value: '-7' }));
  backend.prices.set(FUND, 81.3);

  const [, , sale, limit] = backend.possessions('ava').orders;

  // 50 bought at 80.04 and 20 at 90.03 make an average of 82.89; of the 70, 30 were sold at 89.95.
  await openInstead(Routes.BROKERAGE_HOME_TAB);
  expectPage(
    'Portfolio value AUD A$ 15,517 .48 - A$151.39 (1.65%) today Buying power A$9,922.54',
    'VOO US US$3,252.00 81.30 - 4.34% - US$63.77 (1.92%) 40',
  );
  await press('How your cash is made up');
  expectPage(
    'Settled US$5,599.87 Not settled yet US$0.00 Australian dollar (A$) A$1,518.48',
    '1 USD 1.5200 AUD Total A$10,030.28',
  );

  await openInstead(ActRoutes.PORTFOLIO_SCREEN);
  expectPage(
    'A$ 15,517 .48 − A$151.39 (1.65%) today + A$326.14 (2.15%) All time',
    'Net invested A$5,039.97 Cash A$10,030.28 Unrealised P&L − A$96.93',
    'Realised P&L + A$321.73 Dividends A$104.65 Pending A$544.16',
    'US$3,252.00 Vanguard S&P 500 ETF − 1.92% 40 units × US$81.30 Avg. US$82.89',
  );
  await press('Daily P&L', 'tab');
  expectPage('ETF − 1.65% 40 units');
  await press('$', 'tab');
  expectPage('ETF − US$99.60 40 units');
  await openInstead(ActRoutes.PERFORMANCE_SCREEN);
  expectPage(
    'today - A$151.39 - 1.65%',
    'Net invested A$5,039.97 Cash A$10,030.28 Pending balance A$544.16',
    'Unrealised P&L − A$96.93 Realised returns + A$321.73 Dividends A$104.65 Shown in AUD',
  );
  await openInstead(ActRoutes.HOLDINGS);
  expectPage('A$4,943.04 - A$96.93 (1.92%)', '81.30 - 4.34% - US$63.77 (1.92%) 40');
  await openInstead(ActRoutes.STOCK_DETAILS, { securityId: FUND });
  expectPage('Value US$3,252.00 Unrealised P&L - US$63.77 (1.92%) Quantity 40');
  await openInstead(ActRoutes.REALIZED_RETURNS);
  expectPage('+ US$211.67');

  await openInstead(ActRoutes.ORDERS);
  expectPage('Buy Limit Qty 7 × US$51.00 Pending 10 Mar 2026');
  await press('Past', 'tab');
  expectPage('Sell Market Qty 30 Executed 10 Mar 2026', 'Qty 50 Executed 5 Mar 2026');
  await openInstead(ActRoutes.ORDER_DETAILS, { orderId: sale?.id });
  expectPage(
    'Placed 10/03/2026 02:00 Quantity 30 Filled 30 Executed price US$89.95',
    'Value filled US$2,698.50 Trading fee US$2.16 Other fees US$0.08 Total US$2,696.26',
  );
  await openInstead(ActRoutes.ORDER_DETAILS, { orderId: limit?.id });
  expectPage('Limit price US$51.00 Time in force Until cancelled Expires 09/04/2026 01:00');
  await openInstead(ActRoutes.TRADE_EXECUTION, { orderSide: 'BUY', stockId: FUND });
  await press('US$500');
  expectPage('US$ 500 Estimated shares 6.15 ');
  await press('About your buying power');
  expectPage(
    'cash in USD US$5,599.87 Settled cash in AUD A$1,518.48 Total buying power US$6,532.54',
    '1 AUD = 0.6579 USD',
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
  await screen.findByText('USD balance: US$5,599.87');
  await openInstead(ActRoutes.TARGET_PRICE_ALERT, {});
  expectPage('Target US$77.09 -7% from your average cost of US$82.89');
  await openInstead(ActRoutes.CREATE_PRICE_ALERT, {
    stockId: FUND,
    isEditFlow: false,
    alertData: { ticker, alertType: AlertType.AVERAGE_COST, sourceScreen: ActRoutes.ORDERS },
  });
  await press('-5%');
  expectPage('Your average cost US$82.89', 'That’s a price of US$78.74');
  await openInstead(ActRoutes.NOTIFICATIONS);
  expectPage('USD 68.85 has arrived in your brokerage account. 9 Mar 2026, 11:00 PM');
});
