import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { quickTransferDay } from '@/funding/withdrawals/transfers/arrival';
import { TRANSLATIONS } from '@/localisation/tables/en-sg';

import { type Destination, toTransferRequest } from './transferRequest';
import { checkValues, validationSchema } from './validationSchema';

const { errors } = TRANSLATIONS;
const { minimum_amount_text } = errors.withdraw_funds;

test.each([
  ['', errors.required_text],
  ['0.99', minimum_amount_text.replace('{{currency}}', 'S$')],
  ['1', undefined],
  ['900', undefined],
  ['900.01', 'Enter up to S$900, or choose a full transfer'],
  ['12.345', errors.add_funds.invalid_decimal_format_text],
  ['12.34', undefined],
  ['12.3.4', errors.add_funds.invalid_amount_text],
  ['-5', minimum_amount_text.replace('{{currency}}', 'S$')],
  ['5 dollars', errors.add_funds.invalid_amount_text],
])('of 900.99 the part "%s" is answered by %s', (amount, message) => {
  const schema = validationSchema(errors, 900.99, true);
  expect(checkValues(schema, { currency: 'SGD', amount }).message).toBe(message);
});

test('separators count for nothing, and all of a portfolio always passes', () => {
  const values = { currency: 'SGD', amount: '12,345.60' };
  expect(checkValues(validationSchema(errors, 20_000, true), values).isValid).toBe(true);
  expect(checkValues(validationSchema(errors, 100, false), values).isValid).toBe(true);
});

const target = { id: 7, name: 'World', type: PORTFOLIO_TYPES.GLOBALE100, theme: null };
const toPortfolio: Destination = { kind: 'portfolio', target };
const toBrokerage: Destination = { kind: 'brokerage', portfolioId: '700001' };
const toNew: Destination = { kind: 'new', name: 'Money Pot' };

test.each([
  ['a part', '1,234.56', true, toPortfolio, { transferToPortfolioId: 7, isQuickTransfer: true }],
  ['a whole portfolio', '12,345.60', false, toPortfolio, { transferToPortfolioId: 7 }],
  ['a part for a new portfolio', '12.', true, toNew, { portfolioName: 'Money Pot' }],
  [
    'a part for the brokerage',
    '50',
    true,
    toBrokerage,
    { transferToTrade: true, transferToTradePortfolioId: '700001', isQuickTransfer: true },
  ],
])('the request for %s', (_, amount, isPartial, destination, rest) => {
  const request = { amount, isPartial, destination, supportsQuickTransfer: true };
  expect(toTransferRequest(request)).toEqual({
    amount: amount.replace(',', '').replace(/\.$/, ''),
    type: isPartial ? 'PARTIAL' : 'FULL',
    ...rest,
  });
});

test.each([
  ['Wednesday at noon', '2026-12-23T12:00', 'today'],
  ['Wednesday at the deadline', '2026-12-23T19:00', 'tomorrow'],
  ['Friday evening', '2026-12-25T20:00', 'monday'],
  ['Saturday', '2026-12-26T09:00', 'monday'],
  ['Sunday evening', '2026-12-27T21:00', 'tomorrow'],
])('a quick transfer asked for on %s', (_, time, day) => {
  expect(quickTransferDay(Date.parse(`${time}+08:00`), 'sg', '7:00 pm')).toBe(day);
});
