import { daysData } from '@/constants/money';

import { type ReceivedOrder, recurringListTransformer } from './recurringOrders';
import { getRecurrenceRule, type RecurringFrequency, RRuleWrapper } from './RRuleWrapper';

const [monday, tuesday, , , friday] = daysData;

const daily = { selectedType: 'Daily' } as const;
const weekly = { selectedType: 'Weekly', recurringTimeLine: monday } as const;
const biweekly = { selectedType: 'Biweekly', recurringTimeLine: friday } as const;
const monthly = (recurringTimeLine: number) =>
  ({ selectedType: 'Monthly', recurringTimeLine }) as const;

// 30 December 2027 is a Thursday, and the year after it has a 29 February.
test.each<[RecurringFrequency, string, string]>([
  [daily, 'FREQ=DAILY;INTERVAL=1', '12-30 12-31 01-01 01-02'],
  [weekly, 'FREQ=WEEKLY;BYDAY=MO;INTERVAL=1', '01-03 01-10 01-17 01-24'],
  [biweekly, 'FREQ=WEEKLY;BYDAY=FR;INTERVAL=2', '12-31 01-14 01-28 02-11'],
  [monthly(15), 'FREQ=MONTHLY;BYMONTHDAY=15;INTERVAL=1', '01-15 02-15 03-15 04-15'],
  [monthly(28), 'FREQ=MONTHLY;BYMONTHDAY=28;INTERVAL=1', '01-28 02-28 03-28 04-28'],
  [monthly(29), 'FREQ=MONTHLY;BYMONTHDAY=28,29;INTERVAL=1;BYSETPOS=-1', '01-29 02-29 03-29 04-29'],
  [
    monthly(30),
    'FREQ=MONTHLY;BYMONTHDAY=28,29,30;INTERVAL=1;BYSETPOS=-1',
    '12-30 01-30 02-29 03-30',
  ],
  [
    monthly(31),
    'FREQ=MONTHLY;BYMONTHDAY=28,29,30,31;INTERVAL=1;BYSETPOS=-1',
    '12-31 01-31 02-29 03-31',
  ],
])('%j is %s, first on %s', (frequency, text, days) => {
  const rule = getRecurrenceRule(frequency);
  expect(rule.toString()).toBe(`RRULE:${text}`);
  const dtstart = new Date('2027-12-30T00:00:00Z');
  const dates = new RRuleWrapper({ ...rule.origOptions, dtstart }).all((_, index) => index < 4);
  expect(dates.map((date) => date.toISOString().slice(5, 10)).join(' ')).toBe(days);
});

test('a choice comes back from the service as it was made', () => {
  const frequency = { selectedType: 'Biweekly', recurringTimeLine: tuesday } as const;
  const recurrenceRule = getRecurrenceRule(frequency).toString();
  const order = { recurrenceRule, recurrenceType: 'WEEKLY' } as ReceivedOrder;
  expect(recurringListTransformer([order])).toMatchObject([
    { recurrenceType: 'Biweekly', selected: tuesday },
  ]);
});

test('texts are read as far as they are rules', () => {
  const optionsOf = (text?: string) => RRuleWrapper.getRruleFromString(text)?.options;
  expect(optionsOf('RRULE:FREQ=MONTHLY;BYMONTHDAY=28,29;BYSETPOS=-1')).toMatchObject({
    interval: 1,
    bymonthday: [28, 29],
  });
  expect(optionsOf('RRULE:FREQ=WEEKLY;BYDAY=WE,MO;INTERVAL=2')).toMatchObject({
    interval: 2,
    byweekday: [2, 0],
  });
  expect(RRuleWrapper.getRruleFromString(undefined)).toBeNull();
  expect(RRuleWrapper.getRruleFromString('every other day')).toBeNull();
});
