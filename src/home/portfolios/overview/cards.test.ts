import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import { getNow } from '@/localisation/dates';
import type { Portfolio } from '@/store/portfolio/records';

import { getAverageReturn } from './averageReturn';
import { getPromotionalEntries } from './cards';

const daysAgo = (days: number) => getNow().subtract(days, 'day').format('YYYY-MM-DD');
const offered = (held: string[], tier?: string, planningDate?: string) =>
  getPromotionalEntries({
    portfolios: held.map((type) => ({ type }) as Portfolio),
    eligibleTypes: [T.CASH, T.REITS, T.GLOBALE100],
    tier,
    planningDate,
    isReferralOn: false,
  }).map((entry) => ('type' in entry ? entry.type : entry.cardType));

test.each([
  ['nobody without a portfolio is offered a second one', [], ['startNew']],
  ['what is held is not offered', [T.CASH], [T.REITS, T.GLOBALE100, 'startNew']],
  ['one property portfolio stands for the other', [T.REITS100], [T.CASH, T.GLOBALE100, 'startNew']],
])('%s', (_case, held, expected) => expect(offered(held)).toEqual(expected));

test.each([
  [30, 'Blue', true],
  [31, 'Blue', false],
  [-5, undefined, true],
  [3, 'Gold', false],
  [3, 'Platinum', false],
])('%s days after the first deposit, tier %s: a first talk is offered: %s', (days, tier, is) =>
  expect(offered([], tier, daysAgo(days)).includes('financial')).toBe(is),
);

test('21 % in two years are 10 % a year', () => {
  // A value at the end of each month, the first one before they begin
  const values = Array.from({ length: 25 }, (_, month) => ({ date: '', value: 100 + month }));
  expect(getAverageReturn([...values.slice(0, -1), { date: '', value: 121 }])).toBe('10.00');
});
