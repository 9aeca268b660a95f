import { tradeOrders } from '@/localisation/tables/en-sg/trade-orders';

import { checkRecurringAmount, hasRecurringBuyError, isAllowedAmount } from './amountRules';

const texts = tradeOrders.at.trade_screen;
const us = { country: 'US', currency: 'USD' } as const;
const fractions = { ...us, currentPrice: 200, minTradableUnitsIncr: '0.0001' };
const wholeShares = {
  ...us,
  currentPrice: 100,
  minTradableUnitsIncr: '1',
  minTradableValueIncr: '0.01',
};

it.each([
  ['', true],
  ['.', true],
  ['0.123456789', true],
  ['20000010', true],
  ['20000011', false],
  ['00', false],
  ['1.2.', false],
  ['0.1234567891', false],
])('"%s" may be typed: %s', (text, isAllowed) => {
  expect(isAllowedAmount(text)).toBe(isAllowed);
});

it.each([
  ['25.', fractions, undefined],
  ['', fractions, 'Enter an amount'],
  ['.', fractions, 'Enter a valid amount'],
  ['005', fractions, 'Enter a valid amount'],
  ['1e3', fractions, 'Enter a valid amount'],
  ['0.99', fractions, 'Enter at least US$1'],
  ['5.001', fractions, 'Use up to 2 decimal places'],
  ['1000000.01', fractions, 'Enter up to US$1,000,000'],
  ['100', wholeShares, 'Enter at least US$101'],
  ['101', wholeShares, undefined],
  ['6.06', { ...fractions, currentPrice: 60_051 }, 'Enter at least US$6.07'],
  ['9', { country: 'HK', currency: 'HKD' } as const, 'Enter at least HK$10'],
])('judges "%s" (case %#)', (amount, asset, error) => {
  expect(checkRecurringAmount(amount, asset, texts).error).toBe(error);
});

it('lets an amount beyond the buying power pass, but not as covered', () => {
  const check = (amount: string) =>
    checkRecurringAmount(amount, fractions, texts, { buyingPower: '100' });
  expect(check('100')).toEqual({ error: undefined, hasSufficientFunds: true });
  expect(check('100.01')).toEqual({ error: undefined, hasSufficientFunds: false });
});

it('keeps an odd lot below the value of one lot', () => {
  const setError = jest.fn();
  const passes = (amount: string) =>
    hasRecurringBuyError(
      amount,
      'SGD',
      texts,
      setError,
      null,
      null,
      2,
      0.01,
      100,
      0,
      'SG',
      'ODD_LOT_MARKET',
    );
  expect([passes('199'), passes('200')]).toEqual([true, false]);
  expect(setError.mock.calls).toEqual([['Enter up to S$200']]);
});
