import { camelToHyphen } from './text';

test.each([
  ['TabHome', 'tab-home'],
  ['ETFDetails', 'etf-details'],
  ['ActStockDetails', 'act-stock-details'],
  ['UATLogin', 'uat-login'],
  ['FAQ', 'faq'],
  ['', ''],
])('%s → %s', (name, hyphenated) => {
  expect(camelToHyphen(name)).toBe(hyphenated);
});
