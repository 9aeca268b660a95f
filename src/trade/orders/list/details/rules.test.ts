import { getOrderStatusMessages } from '@/store/trade-account/getOrderStatusMessages';

import { getCancelState, getOrderAmounts } from './orderFigures';

test.each([
  ['On {{x}}.', '2026-03-31T17:00:00Z', 'On 01 Apr 2026.'],
  ['On {{x}}.', '2026-03-31', 'On 31 Mar 2026.'],
  ['{{x}} units', '100', '100 units'],
  ['Code {{x}}', '2026-13-45', 'Code 2026-13-45'],
  ['Sold {{x}} units at {{x}}.', undefined, 'Sold units at.'],
])('"%s" with %s', (message, x, expected) => {
  const messages = [{ type: 'ERROR', message, messageParams: x ? { x } : undefined }] as const;
  expect(getOrderStatusMessages(messages, 'sg').errorMessage).toBe(expected);
});

test('only the first note counts', () => {
  const notes = ['One', 'Two'].map(
    (message) => ({ type: 'INFO', message, messageTitle: `Note ${message}` }) as const,
  );
  expect(getOrderStatusMessages(notes, 'sg')).toEqual({
    infoMessage: 'One',
    infoMessageTitle: 'Note One',
    errorMessage: null,
  });
});

test.each([
  ['PARTIALLY_FILLED', 'US', 'possible'],
  ['SUBMITTED', 'UCITS', 'possible'],
  ['SCHEDULED', 'UCITS', 'tooLate'],
  ['SCHEDULED', 'US', 'possible'],
  ['PENDING_CANCELLATION', 'US', 'requested'],
  ['PARTIALLY_FILLED_CANCELLED', 'US', 'ended'],
] as const)('cancelling a %s order in %s: %s', (status, country, expected) => {
  expect(getCancelState({ status, ticker: { symbol: 'X', country } })).toBe(expected);
});

test.each([
  ['BUY', '101.69'],
  ['SELL', '98.51'],
] as const)('the total of a %s with its fees is %s', (side, total) => {
  const fee = (feeCharged: string) => ({ displayText: '', feeDetail: '', feeCharged });
  const order = {
    side,
    executedValue: '100.10',
    platformFees: '1.49',
    thirdPartyFeeDetail: { a: fee('0.10'), b: fee('') },
  };
  expect(getOrderAmounts(order)?.total.toString()).toBe(total);
});
