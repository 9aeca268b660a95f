import { describeStrayAnswers } from './answers';

test('only an answer that no menu offers is reported', () => {
  const answers = { netLiquidAsset: 'PLENTY', riskLevel: 'LOW', annualIncome: 'any' } as const;
  expect(describeStrayAnswers(answers, { netLiquidAsset: 'LESS_THAN_50000' })).toEqual([
    'Net worth dropdown value incorrect: PLENTY with initial value LESS_THAN_50000',
  ]);
});
