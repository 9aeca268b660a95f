import { findBundleProblem, isTypable } from './bundleRules';

test.each([
  [[50, 50], '', 'min_stocks_error_text'],
  [Array<number>(11).fill(9), 'Mix', 'max_stocks_error_text'],
  [['0', 50, 50], 'Mix', 'set_valid_percentage_error_text'],
  [['', 50, 30], 'Mix', 'set_valid_percentage_error_text'],
  [[50, 30, 30], '', 'total_percentage_error_text'],
  [[50, 30, 20], '  ', 'name_error_text'],
  [['50', '30', 20], 'Mix', undefined],
])('%j named %j: %s', (percentages, name, problem) => {
  expect(findBundleProblem(percentages, name)).toBe(problem);
});

test('a percentage is digits only, up to 99', () => {
  const typed = ['', '0', '7', '99', '100', '12.5', '1e1', '0x10', 'abc', '-1', ' 5'];
  expect(typed.filter(isTypable)).toEqual(['', '0', '7', '99']);
});
