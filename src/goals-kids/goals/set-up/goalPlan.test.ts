import { GoalInputFieldsEnum } from '@/constants/trade';
import type { Goal, GoalMeta, GoalTracking } from '@/goals-kids/store/goalSlice';

import { getFirstPlan, getGoalPayload, getSuggestions, isSuggestionInBounds } from './goalPayload';
import { formatValue, truncateto2Decimals } from './planValues';

const goal = {
  type: 'HOUSE',
  name: 'A home',
  amount: '100000',
  initialInvestment: 5000,
  monthlyInvestment: '850.00',
  duration: { unit: 'YEARS', value: 7 },
  expectedReturnRate: 0.07,
  inflationRate: 0.025,
  securityIds: ['VOO:US'],
  url: 'house.svg',
} satisfies Goal;

test('a plan that nobody touched is the goal itself', () => {
  const plan = getFirstPlan(goal, '  My home ');
  expect(plan).toMatchObject({ expectedReturn: 7, inflationRate: 2.5, adjustForInflation: true });
  expect(getGoalPayload(goal, plan)).toEqual({
    ...goal,
    name: 'My home',
    amount: 100_000,
    monthlyInvestment: 850,
  });
  const withoutInflation = { ...plan, adjustForInflation: false };
  expect(getGoalPayload(goal, withoutInflation).inflationRate).toBe(0);
});

const scale = (stepSize: number) => ({ minValue: 0, maxValue: 10, stepSize });
const scales: GoalMeta['goalMetaScaleValues'] = {
  goalAmountScale: scale(500),
  yearsScale: scale(1),
  monthlyInvestmentScale: scale(50),
  initialInvestmentScale: scale(1),
};
const tracking = (amount?: string, years?: number, monthly?: string) =>
  ({
    goalAmountToStayOnTrack: amount,
    durationInYearsToStayOnTrack: years,
    monthlyInvestmentToStayOnTrack: monthly,
  }) as GoalTracking;

test.each([
  // Never past what would help: the target goes down, the others up.
  [tracking('1234.00', 7.2, '901.20'), [1000, 8, 950]],
  [tracking('1500', 7, '900'), [1500, 7, 900]],
  [tracking('1234'), [1000, Number.NaN, Number.NaN]],
])('suggestions stand on the steps of the sliders', (details, rounded) => {
  const { goalAmount, duration, monthlyInvestment } = getSuggestions(details, scales);
  expect([goalAmount, duration, monthlyInvestment]).toEqual(rounded);
});

test.each([
  [20, true],
  [21, false],
  [Number.NaN, false],
])('of a slider up to 20, %d years are offered: %s', (duration, isOffered) => {
  const suggestions = { goalAmount: 0, duration, monthlyInvestment: 0 };
  const card = { id: GoalInputFieldsEnum.HORIZON, minValue: 1, maxValue: 20 };
  expect(isSuggestionInBounds(suggestions, card)).toBe(isOffered);
});

test('amounts are cut, not rounded', () => {
  expect([12.999, '0.5', 5e21, 1e-7, -1.239].map(truncateto2Decimals)).toEqual([
    12.99, 0.5, 1e20, 0, -1.23,
  ]);
  expect(formatValue('1234567.899')).toBe('1,234,567.89');
});
