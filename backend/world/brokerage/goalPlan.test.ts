/*
 * Checks that the suggested ways to a goal really lead there when fed back into the plan, one
 * change at a time. The later tests cover the edges: a target that outruns saving, and a goal
 * whose last day has passed.
 */
import { type GoalPlan, projectedValues, trackingStatus, waysToGoal } from './goalPlan';

const plan: GoalPlan = {
  amount: 100_000,
  years: 7,
  monthlyInvestment: 500,
  expectedReturnRate: 0.06,
  inflationRate: 0,
};
const upTo = (value: number, step: number) => Math.ceil(value / step) * step;

test.each([
  ['from nothing', {}, { value: 0, yearsGone: 0 }],
  ['with prices that rise', { inflationRate: 0.025 }, { value: 5000, yearsGone: 0 }],
  ['without returns', { expectedReturnRate: 0 }, { value: 0, yearsGone: 0 }],
  ['on the way', { inflationRate: 0.025, amount: 150_000 }, { value: 21_000, yearsGone: 2.3 }],
])(
  'each suggestion leads to the goal, rounded as the app does it: %s',
  (_name, change, standing) => {
    const late = { ...plan, ...change };
    expect(trackingStatus(late, standing)).not.toBe('ON_TRACK');
    const ways = waysToGoal(late, standing, 40);
    const changes = [
      { amount: Math.floor(ways.amount / 5000) * 5000 },
      { years: ways.years ?? 0 },
      { monthlyInvestment: upTo(ways.monthlyInvestment ?? 0, 50) },
      // As exact as they are, they are enough too.
      { amount: ways.amount },
      { monthlyInvestment: ways.monthlyInvestment ?? 0 },
    ];
    for (const one of changes)
      expect(trackingStatus({ ...late, ...one }, standing)).toBe('ON_TRACK');
    // Ten cents less a month misses the target by more than the half cent of tolerance, yet stays
    // above 80% of it.
    const nearly = { monthlyInvestment: (ways.monthlyInvestment ?? 0) - 0.1 };
    expect(trackingStatus({ ...late, ...nearly }, standing)).toBe('INTERMEDIATE');
  },
);

test('a goal whose price runs away can’t be reached by waiting', () => {
  const standing = { value: 0, yearsGone: 0 };
  // After 8 years 48,000 is saved, but the target is already about 430,000, and the gap keeps
  // widening.
  const runaway = { ...plan, expectedReturnRate: 0, inflationRate: 0.2 };
  expect(waysToGoal(runaway, standing, 40).years).toBeUndefined();
});

test('nothing more can grow after the last day', () => {
  const standing = { value: 90_000, yearsGone: 7.5 };
  expect(trackingStatus(plan, standing)).toBe('INTERMEDIATE');
  // No month is left to invest in. With 8 years the half year left yields about 95,700, with 9
  // about 107,600, so 9 is the first that suffices.
  expect(waysToGoal(plan, standing, 40)).toMatchObject({
    amount: 90_000,
    years: 9,
    monthlyInvestment: undefined,
  });
  expect(projectedValues(plan, standing, 60)).toEqual([{ years: 0, value: 90_000 }]);
});
