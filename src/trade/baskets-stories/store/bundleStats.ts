import Big from 'big.js';

import { NO_OF_DECIMAL } from '@/constants/money';
import { truncateExactDecimals } from '@/localisation/amounts';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { sum, toDecimal } from '@/utils/decimal';

import { ReturnTypeEnum } from './bundleLimits';
import type { BundleSecurityData, BundleStock } from './bundlesSlice';

type Asset = Pick<BundleSecurityData, 'percentage' | 'dividendYieldLtm' | 'returns'>;

interface AverageReturn {
  investmentPeriodInYears: number;
  /** Two decimals */
  value: string;
}

/** Without any weight every value counts the same. */
function getWeightedAverage(values: readonly (number | string)[], weights: readonly Big[]) {
  const total = sum(weights);
  const weightOf = (i: number) => (total.eq(0) ? new Big(1) : (weights[i] ?? new Big(0)));
  const weighted = values.map((value, i) => (toDecimal(value) ?? new Big(0)).times(weightOf(i)));
  return sum(weighted)
    .div(total.eq(0) ? values.length : total)
    .toFixed(2);
}

/** What a mix of assets yields, by the share of each. Periods that one of them lacks are left out. */
export function getAvgDividendYield(assets: readonly Asset[]): {
  dividendYield: string | undefined;
  returns: AverageReturn[];
} {
  const weights = assets.map(({ percentage }) => toDecimal(percentage) ?? new Big(0));
  const byPeriod = new Map<number, number[]>();
  for (const { investmentPeriodInYears: years, value } of assets.flatMap(({ returns }) => returns))
    byPeriod.set(years, [...(byPeriod.get(years) ?? []), value]);
  return {
    dividendYield: assets.some(({ dividendYieldLtm }) => dividendYieldLtm != null)
      ? getWeightedAverage(
          assets.map(({ dividendYieldLtm }) => dividendYieldLtm ?? 0),
          weights,
        )
      : undefined,
    returns: [...byPeriod]
      .filter(([, values]) => values.length === assets.length)
      .sort(([a], [b]) => a - b)
      .map(([investmentPeriodInYears, values]) => ({
        investmentPeriodInYears,
        value: getWeightedAverage(values, weights),
      })),
  };
}

/** Bundles are bought in fractions, and most products need the passed account review. */
export const isStockUnavailableForBundle = (
  { fractionable, eip }: Pick<BundleStock, 'fractionable' | 'eip'>,
  { isCarPassed }: { isCarPassed: boolean },
) => !fractionable || (!eip && !isCarPassed);

type Basket = Pick<SmartBasket, 'returns'> & { basketAssetsData?: Record<string, Asset> };

/** A basket's own figures stand in where those of its assets are missing. */
export function useBundleStats(
  basket: Basket | null | undefined,
  { sortReturns = 'ASC' }: { sortReturns?: 'ASC' | 'DESC' } = {},
) {
  if (!basket) return { returns: [], dividendYield: undefined };
  const own = basket.returns ?? [];
  const average = getAvgDividendYield(Object.values(basket.basketAssetsData ?? {}));
  const dividendYield =
    average.dividendYield ??
    own.find(
      ({ returnType, investmentPeriodInYears }) =>
        returnType === ReturnTypeEnum.DIV_YIELD && investmentPeriodInYears === 1,
    )?.value;
  const returns: { investmentPeriodInYears: number; value: number | string }[] = average.returns
    .length
    ? average.returns
    : own.filter(({ returnType }) => returnType === ReturnTypeEnum.ANNUAL_RETURN);
  const direction = sortReturns === 'ASC' ? 1 : -1;
  return {
    returns: [...returns].sort(
      (a, b) => direction * (a.investmentPeriodInYears - b.investmentPeriodInYears),
    ),
    dividendYield: dividendYield
      ? truncateExactDecimals(dividendYield, NO_OF_DECIMAL.TICKER_CHANGE_PERCENTAGE)
      : undefined,
  };
}
