/*
 * Checks the tax bands, the caps and the reading of typed amounts, one row per case: income,
 * contribution, status, tax without SRS and saving. For 90,000 and 15,300 the tax falls from 4,500
 * to 2,979, as 10,000 leaves the 11.5% band and 5,300 the 7% band.
 */
import { calculateTaxSavings } from './calculateTaxSavings';

// The taxes without SRS on round incomes are those that the tax authority publishes.
test.each([
  ['no tax to save', '20,000', '5,000', 'citizen', 0, 0],
  ['down into the free band', '30,000', '15,300', 'citizen', 200, 200],
  ['within one band', '80,000', '10,000', 'citizen', 3350, 700],
  ['across two bands', '90,000', '15,300', 'citizen', 4500, 1521],
  ['above the cap of citizens', '120,000', '35,700', 'citizen', 7950, 1759.5],
  ['the cap of foreigners', '120,000', '40,000', 'foreigner', 7950, 4105.5],
  ['the middle bands', '320,000', '', 'citizen', 44_550, 0],
  ['the top band', '1,010,000', '15,300', 'citizen', 201_550, 3619],
  ['no income yet', '', '15,300', 'citizen', 0, 0],
] as const)('%s', (_, income, contribution, status, taxWithoutSrs, saving) => {
  // The result arrives through a callback, so a mock catches it.
  const onResult = jest.fn();
  calculateTaxSavings({ income, contribution }, status, onResult);
  expect(onResult).toHaveBeenCalledWith({
    taxWithoutSrs,
    saving,
    payableTax: taxWithoutSrs - saving,
  });
});
