import { type ReceivedOrder, recurringListTransformer } from './recurringOrders';

test.each([
  ['DAILY', 'FREQ=DAILY;INTERVAL=1', 'Daily', 0],
  ['WEEKLY', 'FREQ=WEEKLY;BYDAY=WE;INTERVAL=1', 'Weekly', { label: 'Wed' }],
  ['WEEKLY', 'FREQ=WEEKLY;BYDAY=TU;INTERVAL=2', 'Biweekly', { label: 'Tue' }],
  ['BIWEEKLY', 'FREQ=WEEKLY;BYDAY=FR', 'Biweekly', { label: 'Fri' }],
  ['MONTHLY', 'FREQ=MONTHLY;BYMONTHDAY=15;INTERVAL=1', 'Monthly', 15],
  ['MONTHLY', 'FREQ=MONTHLY;BYMONTHDAY=28,29,30;INTERVAL=1;BYSETPOS=-1', 'Monthly', 30],
])('%s with %s is %s', (recurrenceType, rule, type, selected) => {
  const order = { recurrenceType, recurrenceRule: `RRULE:${rule}` } as ReceivedOrder;
  expect(recurringListTransformer([order])).toMatchObject([{ recurrenceType: type, selected }]);
});

test('an order without a rule stays as the service sent it', () => {
  const order = { recurrenceType: 'DAILY' } as ReceivedOrder;
  expect(recurringListTransformer([order])).toEqual([order]);
});
