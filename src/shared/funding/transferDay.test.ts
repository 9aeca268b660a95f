import { daysData, TransferFrequency } from '@/constants/money';
import { loadTranslations } from '@/localisation/strings';

import { getFrequencyTextValue, readSchedule, toDayOrDate, withFrequency } from './transferDay';

const { DAILY, WEEKLY, BIWEEKLY, MONTHLY } = TransferFrequency;

test.each([
  [WEEKLY, 3, 'Weekly on Wednesday', '每週 星期三'],
  [BIWEEKLY, 5, 'Biweekly on Friday', '每兩週 星期五'],
  [MONTHLY, 11, 'Monthly on 11th', '每月 11日'],
  [DAILY, 1, 'Daily', '每日'],
] as const)('%s with %i is read, written and sent back', async (frequency, dayOrDate, en, zh) => {
  const schedule = readSchedule({ frequency, dayOrDate });
  expect(schedule.day && toDayOrDate(schedule.day)).toBe(dayOrDate);
  expect(getFrequencyTextValue(schedule, await loadTranslations('en', 'sg'))).toBe(en);
  expect(getFrequencyTextValue(schedule, await loadTranslations('zh', 'hk'))).toBe(zh);
});

test('a weekday that there isn’t is left for the customer to choose', () => {
  expect(readSchedule({ frequency: WEEKLY, dayOrDate: 9 }).day).toBeUndefined();
});

test('another frequency keeps a day that fits it', () => {
  const friday = { frequency: WEEKLY, day: daysData[4] };
  expect(withFrequency(friday, BIWEEKLY).day).toBe(daysData[4]);
  expect(withFrequency(friday, MONTHLY).day).toBe(1);
  expect(withFrequency({ frequency: MONTHLY, day: 15 }, WEEKLY).day).toBe(daysData[0]);
});
