import { calcutateValues } from './calcutateValues';

test.each([
  [100_000, 0.15, 0.02, ['$10,000', '$1,500.0', '$3,000.0', '$1,500.00']],
  [10_000, 0, 0.03, ['$1,500', '$0.0', '$450.0', '$450.00']],
  [10_000, 0.3, 0.01231, ['$616', '$184.7', '$184.7', '$0.00']],
  [10_000, undefined, 0.02, ['-', '-', '-', '-']],
  [10_000, 0.15, undefined, ['-', '-', '-', '-']],
])(
  '%d taxed at %d with a yield of %d',
  (amount, rate, dividendYield, [dividends, ucitsTax, usTax, taxSaved]) => {
    expect(calcutateValues(amount, rate, dividendYield, '$')).toEqual({
      dividends,
      ucitsTax,
      usTax,
      taxSaved,
    });
  },
);
