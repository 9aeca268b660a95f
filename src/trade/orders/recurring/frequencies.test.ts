import { daysData } from '@/constants/money';

import { dayOf, frequencyOf, getMax } from './frequencies';

it.each([
  [{ Weekly: 2, Monthly: 2, Daily: 1 }, 'Monthly'],
  [{ Weekly: 2, Monthly: 0, Daily: 2 }, 'Weekly'],
  [{ Daily: 0 }, 'Daily'],
  [{}, undefined],
])('the fullest of %j is %s', (counts, fullest) => {
  expect(getMax(counts)).toBe(fullest);
});

it.each([
  [{ recurrenceType: 'Monthly', selected: 31 }, 'Monthly', '31st'],
  [{ recurrenceType: 'Biweekly', selected: daysData[4] }, 'Biweekly', 'Friday'],
  [{ recurrenceType: 'Daily', selected: 0 }, 'Daily', undefined],
  [{ recurrenceType: 'Monthly', selected: Number.NaN }, 'Monthly', undefined],
  [{ recurrenceType: 'WEEKLY', selected: undefined }, 'Weekly', undefined],
])('%j is listed as %s, on %s', (order, frequency, day) => {
  expect([frequencyOf(order), dayOf(order)]).toEqual([frequency, day]);
});
