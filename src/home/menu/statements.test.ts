import { getStatementsTarget } from './statements';

const all = { hasBrokerage: true, hasPortfolios: true, isBrokerageFunded: true };

test.each([
  ['au', all, 'brokerage'],
  ['hk', all, 'portfolios'],
  ['sg', all, 'choice'],
  ['sg', { ...all, hasBrokerage: false }, 'portfolios'],
  ['sg', { ...all, hasPortfolios: false }, 'brokerage'],
  ['sg', { ...all, isBrokerageFunded: false }, 'portfolios'],
] as const)('statements in %s with %o: %s', (country, accounts, target) => {
  expect(getStatementsTarget(country, accounts)).toBe(target);
});
