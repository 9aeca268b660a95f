import {
  diyBundlesReducer,
  editBundle,
  initialState,
  removeBundleStock,
  setSecuritiesData,
  updateStockAllocation,
} from './bundlesSlice';
import { getAvgDividendYield } from './bundleStats';
import { splitPercentage, splitPercentagePrecisely } from './splitPercentage';

test.each([
  [3, [34, 33, 33], [33.34, 33.33, 33.33]],
  [7, [15, 15, 14, 14, 14, 14, 14], [14.29, 14.29, 14.29, 14.29, 14.28, 14.28, 14.28]],
  [0, [], []],
])('%i stocks share 100 %% without a rest', (count, whole, precise) => {
  expect(splitPercentage(count)).toEqual(whole);
  expect(splitPercentagePrecisely(count)).toEqual(precise);
});

const security = (percentage: number) => ({ name: '', percentage, returns: [] });
const securitiesData = { 'A:US': security(34), 'B:US': security(33), 'C:US': security(33) };
const sharesOf = (state: typeof initialState) =>
  Object.values(state.securitiesData).map(({ percentage }) => percentage);

test('removing a stock shares its part, until the customer has chosen the parts', () => {
  const held = diyBundlesReducer(initialState, setSecuritiesData(securitiesData));
  expect(sharesOf(diyBundlesReducer(held, removeBundleStock('A:US')))).toEqual([50, 50]);

  const edited = diyBundlesReducer(
    held,
    updateStockAllocation({ stockId: 'B:US', percentage: 40 }),
  );
  expect(sharesOf(diyBundlesReducer(edited, removeBundleStock('A:US')))).toEqual([40, 33]);
  expect(edited.hasEditedData).toBe(false);
});

test('a changed part of a saved bundle is an unsaved change', () => {
  const saved = { bundleIdentifier: '7', bundleName: 'Chips', bundleStocks: [], securitiesData };
  const state = diyBundlesReducer(initialState, editBundle(saved));
  const change = updateStockAllocation({ stockId: 'B:US', percentage: 40 });
  expect(diyBundlesReducer(state, change).hasEditedData).toBe(true);
});

const asset = (
  percentage: number | string,
  dividendYieldLtm: number | null,
  ...years: number[]
) => ({
  percentage,
  dividendYieldLtm,
  returns: years.map((investmentPeriodInYears) => ({ investmentPeriodInYears, value: 10 })),
});

test.each([
  ['nothing', [], undefined, []],
  ['no yield at all', [asset(100, null)], undefined, []],
  ['a yield of zero', [asset(100, 0)], '0.00', []],
  ['one with a yield', [asset(50, 2), asset('50', null)], '1.00', []],
  ['a period that one lacks', [asset(75, 4, 3, 1), asset(25, 0, 1)], '3.00', [1]],
  ['no parts yet', [asset('', 1), asset('', 2)], '1.50', []],
])('the average of %s', (_, assets, dividendYield, years) => {
  const average = getAvgDividendYield(assets);
  expect(average.dividendYield).toBe(dividendYield);
  expect(average.returns).toEqual(
    years.map((investmentPeriodInYears) => ({ investmentPeriodInYears, value: '10.00' })),
  );
});
