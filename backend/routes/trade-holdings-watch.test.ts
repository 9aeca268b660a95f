/*
 * Tests an account's holdings, worth, daily change and alerts, mostly by comparing answers that
 * must agree with each other. Each test logs a customer in to a backend of its own with `start`,
 * then moves prices and the clock by hand and looks again. Amounts that pass through currency
 * conversion or a moving market are compared with a tolerance, counts and states exactly.
 */
import type { Holding } from '@/store/trade-account/slice';
import { createBackend } from '@backend/index';
import { inDollars, logIn } from '@backend/testing';

async function start(id = 'mei') {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const portfolioId = backend.customer(id).brokeragePortfolioId ?? '';
  // Whatever placeholders a path has.
  const path = { portfolioId, currency: 'USD', exchange: 'US', page: '0', limit: '50' };
  const get = async (key: string, query?: Record<string, string>) =>
    (await app(key, undefined, { path, query })).body;
  // By default a market order to buy AAPL in the US. It has no amount, so the caller has to give
  // one, and whatever the caller gives replaces the defaults.
  const place = async (order: object) =>
    app('PLACE_ORDER', {
      portfolioId,
      clientId: 'TAVREL',
      side: 'BUY',
      ticker: 'AAPL',
      country: 'US',
      orderType: 'MARKET',
      ...order,
    });
  return { backend, app, portfolioId, get, place };
}

test('the brokerage’s figures agree wherever they stand', async () => {
  const { get, portfolioId } = await start();
  const query = { startDate: '2026-03-01', endDate: '2026-03-04', summaryTypes: 'HISTORICAL_NAVS' };
  const { holdings } = await get('FETCH_HOLDINGS');
  const { activeHoldings } = await get('FETCH_PORTFOLIO_HOLDINGS_V2');
  const cash = await get('FETCH_TOTAL_CASH_BALANCE');
  const config = await get('TAVREL_CONFIG');
  const top = await get('HOME_TOP_CARD_DATA');
  const { summaryTypeToSummaryDtosMap: summaries } = await get('HISTORICAL_NAVS', {
    ...query,
    portfolioIds: portfolioId,
    reportingCurrency: 'USD',
  });
  // Compares the values in sequence, so both answers must also list the holdings in the same
  // order.
  expect(activeHoldings.map((one: { currentVal: number }) => one.currentVal)).toEqual(
    holdings.map((one: { currentVal: number }) => one.currentVal),
  );
  // Holdings can be in different currencies, so each is converted before it is added.
  const totalOf = (key: 'currentVal' | 'cost', all: Holding[] = holdings) =>
    all.reduce((sum, one) => sum + inDollars(one[key], one.currency), 0);
  const options = holdings.filter(({ optionSecurityMeta }: Holding) => optionSecurityMeta);
  expect(Number(top.netInvested.options)).toBeCloseTo(totalOf('cost', options), 0);
  expect(Number(top.netInvested.equity)).toBeCloseTo(totalOf('cost') - totalOf('cost', options), 0);
  // Money set aside for buy orders that are still pending is in neither the holdings nor the cash,
  // so it is added for the total to match.
  const worth =
    totalOf('currentVal') + Number(cash.totalCashBalance) + Number(config.pendingBuyOrderAmount);
  expect(top.currentValue).toBeCloseTo(worth, 0);
  expect(top.historicalNavs.at(-1)).toMatchObject({ date: '2026-03-04', value: top.currentValue });
  // Both ends of the period count: 1 to 4 March is four days.
  expect(summaries.HISTORICAL_NAVS).toHaveLength(4);
  expect(summaries.HISTORICAL_NAVS.at(-1).historicalNav.value).toBe(top.currentValue);
});

test('the day’s change counts what was bought and what was sold today', async () => {
  const { backend, get, place } = await start();
  // The few seconds give the market order time to be filled before anyone looks.
  const trade = async (side: 'BUY' | 'SELL') => {
    await place({ side, ticker: 'TSLA', units: '4' });
    backend.clock.advance('3 seconds');
  };
  const look = async () => {
    const { oneDayChange } = await get('HOME_TOP_CARD_DATA');
    const { holdings } = await get('FETCH_HOLDINGS');
    const tesla = holdings.find((one: { ticker: string }) => one.ticker === 'TSLA');
    return { oneDayChange, tesla };
  };
  await trade('BUY');
  const { oneDayChange, tesla } = await look();
  // None of the shares are from yesterday, so what was added today is the whole cost.
  expect(tesla).toMatchObject({ unitsTillYesterday: 0, addedToday: tesla.cost, soldToday: 0 });
  // Halving the price makes the loss per share equal to the new price: from 400 to 200, four
  // shares lose 800, which is 4 × 200.
  const price = tesla.currentPrice / 2;
  backend.prices.set('TSLA:US', price);
  const fallen = await look();
  expect(fallen.oneDayChange - oneDayChange).toBeCloseTo(-4 * price, 0);

  await trade('SELL');
  const sold = await look();
  // A position sold today stays in the list with no units, because its result is still part of the
  // day's change. Selling at the fallen price therefore leaves that change almost as it was.
  expect(sold.tesla).toMatchObject({ units: 0, cost: 0, soldToday: expect.any(Number) });
  // Meanwhile the others have moved a little.
  expect(Math.abs(sold.oneDayChange - fallen.oneDayChange)).toBeLessThan(price / 2);
  // On the next day the empty position no longer matters and disappears.
  backend.clock.advance('1 day');
  expect((await look()).tesla).toBeUndefined();
});

test('contracts that ended long ago have no part in the day’s change', async () => {
  // Only a position closed today may be listed without units, as the sold shares are in the test
  // above.
  const { holdings } = await (await start('daniel')).get('FETCH_HOLDINGS');
  expect(holdings.filter((one: { units: number }) => one.units === 0)).toEqual([]);
});

test('an alert goes off once', async () => {
  const { backend, app, get, portfolioId } = await start();
  const notices = async () =>
    (await get('FETCH_NOTIFICATIONS')).filter(({ title }: { title: string }) =>
      title.endsWith('your target'),
    );
  // The customer may have alerts already, so the test counts from here.
  const { length } = await get('FETCH_ALL_ALERTS');
  await app(
    'FETCH_ALL_ALERTS',
    { alertType: 'TARGET_PRICE', ticker: { symbol: 'KO', country: 'US' }, value: '100' },
    { path: { portfolioId } },
  );
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(length + 1);
  // The price goes past the target of 100 and then back below it. An alert that was still active
  // could go off again on the way down, but only one notice may come.
  backend.prices.set('KO:US', 1234.5);
  backend.prices.set('KO:US', 90);
  expect(await notices()).toMatchObject([{ body: 'Coca-Cola is at USD 1,234.50.' }]);
  // Having gone off, the alert is no longer in the list.
  expect(await get('FETCH_ALL_ALERTS')).toHaveLength(length);
});
