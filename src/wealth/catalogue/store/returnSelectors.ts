import { createSelector } from '@reduxjs/toolkit';

import { PORTFOLIO_TYPES, THEME_PORTFOLIO_TYPES } from '@/constants/portfolios';
import { formatNumberWithCommas, roundOff } from '@/localisation/amounts';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import { selectAppCountry } from '@/localisation/store/selectors';
import type { RootState } from '@/store/rootReducer';

import { PastReturnPeriods, PerformanceMetrics } from './enums';
import type { PastReturn } from './records';
import { getCashProjectedReturn, getTypeRecord } from './selectors';

const DEFAULT_RISK = 15;
/** What the growth column starts from. */
const PRINCIPAL = 100_000;

type Returns = PastReturn['returns'] | undefined;

const returnsIn = (periods: PastReturn[] | undefined, period: number): Returns =>
  periods?.find((one) => one.period === period)?.returns;

const getterOf =
  (metric: PerformanceMetrics) =>
  (
    state: RootState,
    type: string,
    period: number = PastReturnPeriods.LAST_5_YEARS,
    risk: number | string = DEFAULT_RISK,
  ): Returns =>
    returnsIn(getTypeRecord(state, type)?.pastPerformance?.ovra?.[risk]?.[metric], period);

/** Percent a year. */
export const getAnnualReturn = getterOf(PerformanceMetrics.ANNUAL_RETURN);
const selectTypeRecords = (state: RootState) => state.portfolioDataReducer.typeRecords;

/** @public */
export const getAllThemePortfoliosPastReturns = createSelector(
  [
    selectTypeRecords,
    (_state: RootState, period: number = PastReturnPeriods.LAST_5_YEARS) => period,
    (_state: RootState, _period?: number, risk: number | string = DEFAULT_RISK) => risk,
  ],
  (records, period, risk): Record<string, Returns> =>
    Object.fromEntries(
      THEME_PORTFOLIO_TYPES.map((type) => [
        type,
        returnsIn(
          records[type]?.pastPerformance?.ovra?.[risk]?.[PerformanceMetrics.ANNUAL_RETURN],
          period,
        ),
      ]),
    ),
);

/** What the index brought in that a portfolio is compared with. */
export function getAnnualReturnSAndP(
  state: RootState,
  type: string,
  period: number = PastReturnPeriods.LAST_5_YEARS,
  risk: number | string = DEFAULT_RISK,
): NonNullable<Returns> | '' {
  const { GLOBAL_EQUITY_100 } = COUNTRY_CONSTANTS[selectAppCountry(state)].PORTFOLIOS;
  const source = type === GLOBAL_EQUITY_100 ? 'MSCI World' : 'S&P';
  const { benchmarkDetails, pastPerformance } = getTypeRecord(state, type) ?? {};
  const index = benchmarkDetails?.mapping[risk]?.[source] ?? '';
  const periods = pastPerformance?.[source]?.[index]?.[PerformanceMetrics.ANNUAL_RETURN];
  return returnsIn(periods, period) ?? '';
}

/** In the order of the cards. @public */
export const getReturnsForCrossSellCards = createSelector(
  [
    (state: RootState) => getCashProjectedReturn(state, PORTFOLIO_TYPES.CASH),
    (state: RootState) => getCashProjectedReturn(state, PORTFOLIO_TYPES.PLOVA_USD),
    (state: RootState) => getCashProjectedReturn(state, PORTFOLIO_TYPES.PLOVA_HK_USD),
    (state: RootState) => getCashProjectedReturn(state, PORTFOLIO_TYPES.PLOVA_HK_HKD),
    (state: RootState) => getAnnualReturn(state, PORTFOLIO_TYPES.GLOBALE100),
    (state: RootState) => getAnnualReturn(state, PORTFOLIO_TYPES.GLOBAL),
    (state: RootState) => getAnnualReturn(state, PORTFOLIO_TYPES.REITS),
  ],
  (
    PLOVA,
    PLOVA_USD,
    PLOVA_HK_USD,
    PLOVA_HK_HKD,
    GLOBAL_EQUITY_100,
    GLOBAL_RISK_MANAGED,
    REIT_RISK_MANAGED,
  ) => ({
    PLOVA,
    PLOVA_USD,
    PLOVA_HK_USD,
    PLOVA_HK_HKD,
    GLOBAL_EQUITY_100,
    GLOBAL_RISK_MANAGED,
    REIT_RISK_MANAGED,
  }),
);

type Column = 'annual' | 'growth' | 'cumulative';
export type PastReturnRow = { year: string } & Partial<Record<Column, string>>;

const isKnown = (returns: Returns): returns is number => Boolean(returns) && returns !== '-';
const percentText = (returns: Returns) => (isKnown(returns) ? `${returns}%` : '-');

/** The rows of a table of past returns. What isn't known is a dash. */
export const selectPortfolioPastReturn = createSelector(
  [
    (state: RootState, type: string, risk: number | string) =>
      getTypeRecord(state, type)?.pastPerformance?.ovra?.[risk],
    (_state: RootState, _type: string, _risk: number | string, years: readonly number[]) => years,
    (
      _state: RootState,
      _type: string,
      _risk: number | string,
      _years: readonly number[],
      columns: readonly Column[],
    ) => columns,
  ],
  (metrics, years, columns): PastReturnRow[] =>
    years.map((year) => {
      const annual = returnsIn(metrics?.[PerformanceMetrics.ANNUAL_RETURN], year);
      const cumulative = returnsIn(metrics?.[PerformanceMetrics.CUMULATIVE_RETURN], year);
      const hasAnnual = columns.includes('annual');
      return {
        year: `Year ${year}`,
        ...(hasAnnual && { annual: percentText(annual) }),
        ...(hasAnnual &&
          columns.includes('growth') && {
            growth: isKnown(annual)
              ? formatNumberWithCommas(roundOff(PRINCIPAL * (1 + annual / 100) ** year, 2))
              : '-',
          }),
        ...(columns.includes('cumulative') && { cumulative: percentText(cumulative) }),
      };
    }),
);
