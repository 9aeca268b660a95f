import { act, renderHook } from '@testing-library/react-native';

import { useGroupedTransactionsFilter } from './list/useGroupedTransactionsFilter';
import { groupTransactionsByStatus, writeMoney } from './model';

const at = (rate: number) => ({
  newConversionInfo: {
    fromCurrency: 'SGD',
    fromAmount: '1.00',
    toCurrency: 'USD',
    toAmount: 1,
    rate,
  },
});

it.each([
  ['a row that is its own item', {}, [{ status: 'Completed', hasOnlyTransaction: true }]],
  ['a total of 0', { amount: 5, aggregatedAmount: 0 }, [{ amount: 0 }]],
  ['empty lists', { transactions: { Completed: [], Processing: [] } }, []],
  [
    'one rate',
    { transactions: { Completed: [at(1), at(1)] } },
    [{ hasDifferentFxRate: false, hasOnlyTransaction: false }],
  ],
  [
    'two rates',
    { transactions: { Completed: [at(1), at(2), at(1)] } },
    [{ hasDifferentFxRate: true }],
  ],
  [
    'buys at two rates',
    { type: 'BUY', transactions: { Completed: [at(1), at(2)] } },
    [{ hasDifferentFxRate: false }],
  ],
  [
    'an empty nudge',
    { transactions: { Completed: [{}], Processing: [{ transactionNudge: {} }] } },
    [{ status: 'Requested' }, { status: 'Completed' }],
  ],
  [
    'a nudge',
    { transactions: { Processing: [{}, { transactionNudge: { title: 'Soon' } }] } },
    [{ status: 'Processing' }],
  ],
])('makes the sections of %s', (_, row, sections) => {
  expect(groupTransactionsByStatus({ type: 'TRANSFER_IN', ...row })).toMatchObject(sections);
});

it('writes a zero out, and no sign for a missing amount', () => {
  expect([writeMoney('SGD', 0), writeMoney('SGD', undefined)]).toEqual(['S$0.00', '']);
});

it('offers the types that head a day, filters all rows, and starts anew with a new list', () => {
  const names = { TRANSFER_IN: 'Deposit', INTERNAL_TRANSFER_OUT: 'Transfer out', BUY: 'Buy' };
  const toTrade = { type: 'TRANSFER_OUT', transferToTrade: true };
  const days: Parameters<typeof useGroupedTransactionsFilter>[0] & object = [
    { c: [{ type: 'BUY' }, { type: 'TRANSFER_IN' }, toTrade] },
    { b: [{ type: 'SELL' }] },
    { a: [toTrade] },
  ];
  const { result, rerender } = renderHook(
    (list: typeof days) => useGroupedTransactionsFilter(list, names),
    { initialProps: days },
  );
  expect(Object.keys(result.current[1])).toEqual(['INTERNAL_TRANSFER_OUT', 'BUY']);
  act(() => result.current[2]('INTERNAL_TRANSFER_OUT'));
  expect(result.current[0]).toEqual([{ c: [toTrade] }, { a: [toTrade] }]);
  rerender([...days]);
  expect(result.current[0]).toEqual(days);
});
