/*
 * Checks how the form's starting values are picked from a stored record and how its answers are
 * written back into one.
 */
import { COUNTRIES } from '@/constants/countries';
import type { FinancialAssessment } from '@/store/user/records';

import { getStartingValues, toAssessment } from './answers';

const FRESH = { targetAmount: 1, confirm: true };
/**
 * The amount is 9,000 at the top and 500 inside the objective, so a result shows which of them
 * won.
 */
const stored: FinancialAssessment = {
  investmentObjective: { goal: 'HOME', targetAmount: 500, depositMonthly: 200 },
  targetAmount: 9_000,
  confirm: false,
  riskPreference: 'LOW',
  regulatoryInformation: { isPoliticallyExposed: true },
};

test('the stored goal starts with its answers, and without the nested records', () => {
  // The top level wins, hence 9,000. MEDIUM fills in for a missing value, and confirm is true
  // although false is stored.
  expect(getStartingValues('HOME', stored, FRESH)).toEqual({
    targetAmount: 9_000,
    depositMonthly: 200,
    riskPreference: 'LOW',
    otherInvestmentsValue: 'MEDIUM',
    confirm: true,
  });
});

test.each<[string, FinancialAssessment | undefined]>([
  ['nothing stored', undefined],
  ['another goal', stored],
  ['a goal without answers', { investmentObjective: { goal: 'WEALTH' } }],
])('%s starts at the least amount', (_, record) => {
  // The last record matches the goal but has no answers, so the fresh ones show through.
  expect(getStartingValues('WEALTH', record, FRESH)).toMatchObject(FRESH);
});

// SG writes 700 at both levels. HK writes only inside the objective, so the top keeps 9,000. In
// both, the old depositMonthly goes with the replaced objective.
test.each([
  [
    COUNTRIES.SG,
    { targetAmount: 700 },
    { targetAmount: 700, investmentObjective: { goal: 'OTHER', targetAmount: 700 } },
  ],
  [
    COUNTRIES.HK,
    { targetPeriod: 'THREE_TO_TEN', ifInvestedMoreThanHalfOfAssets: false },
    {
      investmentObjective: {
        goal: 'OTHER',
        targetPeriod: 'THREE_TO_TEN',
        ifInvestedMoreThanHalfOfAssets: false,
      },
    },
  ],
] as const)('in %s the objective is replaced and the rest kept', (region, values, changes) => {
  expect(toAssessment('OTHER', values, stored, region)).toEqual({ ...stored, ...changes });
});
