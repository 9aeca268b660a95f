import { say } from '@backend/fixtures/reference/say';
import type { Customer } from '@backend/world/customer/customers';
import { DAY, writeDay } from '@backend/world/market/hours';

import type { Term } from './portfolios';

export const monthsInWords = (customer: Customer, months: string) =>
  say(customer, months === '1' ? '1 month' : `${months} months`, `${months} 個月`);

export const termInWords = (
  customer: Customer,
  { months, rate }: Pick<Term, 'months' | 'rate'>,
) => {
  const length = monthsInWords(customer, months);
  return say(customer, `${length} at ${rate}% p.a.`, `${length}，每年 ${rate}%`);
};

const inChinese = new Intl.DateTimeFormat('zh-HK', { dateStyle: 'medium', timeZone: 'UTC' });

export const dayInWords = (customer: Customer, day: number) =>
  say(customer, writeDay(day), inChinese.format(day * DAY));
