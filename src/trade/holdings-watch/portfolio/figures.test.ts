import type { ExchangeEnum } from '@/constants/trade';
import { getFxRates } from '@/store/trade-account/fxRates';
import type { Dividend, Holding, RealizedPnl } from '@/store/trade-account/slice';

import { getDefaultExchangeFilter, getPositions } from './list/positions';
import { summariseDividends, summarisePnl } from './totals';

const rates = getFxRates({ '(USD, SGD)': '1.25' });

describe('realised returns', () => {
  const summarise = (...records: [ExchangeEnum, string, string][]) =>
    summarisePnl(
      records.map(
        ([exchange, currency, profit]) => ({ exchange, currency, profit }) as RealizedPnl,
      ),
      'USD',
      rates,
    );

  test('of one market in two currencies are converted one by one', () => {
    const { exchangeWisePnl, totalRealizedPnl } = summarise(
      ['SG', 'USD', '100'],
      ['SG', 'SGD', '100'],
    );
    expect(exchangeWisePnl).toEqual({ SG: { value: 225, currency: 'SGD' } });
    expect(totalRealizedPnl).toBe(180);
  });

  test('count as they are without a rate, and order the markets by their own sums', () => {
    const { orderedExchange, totalRealizedPnl } = summarise(
      ['AU', 'AUD', '-5'],
      ['US', 'USD', '90'],
      ['HK', 'HKD', '90'],
      ['SG', 'SGD', '100'],
    );
    expect(orderedExchange).toEqual(['SG', 'US', 'HK', 'AU']);
    expect(totalRealizedPnl).toBe(255);
  });
});

test('dividends add up to the cent, by security and market', () => {
  const paid = (exchange: ExchangeEnum, value: string) =>
    ({ ticker: 'ABC', exchange, value, currency: 'USD' }) as Dividend;
  const records = [paid('US', '0.70'), paid('UCITS', '2'), paid('US', '0.10')];
  const { exchangeWiseDividends, totalDividends } = summariseDividends(records, 'SGD', rates);
  expect(exchangeWiseDividends.US?.dividendsByStockId).toEqual({
    'ABC:US': { value: 0.8, dividendsList: [records[0], records[2]] },
  });
  expect(totalDividends).toBe(3.5);
});

test('options stand with their underlying, held or not, and the largest position comes first', () => {
  const shares = (ticker: string, currentVal: number, currency = 'USD') =>
    ({ ticker, country: 'US', currency, currentVal }) as Holding;
  const option = (underlyingTicker: string, value: number) =>
    ({ ...shares('contract', value), optionSecurityMeta: { underlyingTicker } }) as Holding;
  const positions = getPositions(
    [shares('A', 110, 'SGD'), shares('B', 50)],
    [option('B', 20), option('C', -200), option('B', 20)],
    'USD',
    rates,
  );
  expect(
    positions.map(({ stockId, holding, options }) => [stockId, holding?.ticker, options?.length]),
  ).toEqual([
    ['C:US', undefined, 1],
    ['B:US', 'B', 2],
    ['A:US', 'A', undefined],
  ]);
});

test.each([
  ['SG', 'SG'],
  ['HK', 'ALL'],
  [undefined, 'ALL'],
])('with the default %s the list opens on %s', (stored, market) =>
  expect(getDefaultExchangeFilter([{ label: 'Singapore', value: 'SG' }], stored)).toBe(market),
);
