import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import type { ForecastRateTable, TypeRecord } from '@/wealth/catalogue/store/records';
import { fundContents } from '@backend/fixtures/catalogue/fundContents';
import type { TypeFigures } from '@backend/fixtures/catalogue/figures';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { figuresOf, type ManagedPortfolio } from '@backend/world/managed/portfolios';
import { mixOf } from '@backend/world/managed/transactions';

import { compositionOf, etfRecord } from './composition';
import {
  benchmarkNames,
  benchmarkReturns,
  DEFAULT_RISK,
  fundReturns,
  pastReturns,
  priceOfType,
  updatedOn,
} from './returns';
import { template } from './template';

/** Of the one type whose risk customers choose. */
const RISKS = [6.5, 8, 10, 12, 14, DEFAULT_RISK, 16, 18, 20, 22, 26];

const risksOf = (type: PortfolioType) => (type === PORTFOLIO_TYPES.GLOBAL ? RISKS : [DEFAULT_RISK]);

const FORECAST_YEARS = 31;
/** How many yearly swings the best and the worst course are away from the likely one. */
const SPREAD = 0.25;

function forecastRates(
  world: World,
  { growth, swing }: TypeFigures,
  risks: readonly number[],
): ForecastRateTable {
  const thisYear = new Date(world.clock.now()).getUTCFullYear();
  const every = (rate: number) =>
    Object.fromEntries(
      Array.from({ length: FORECAST_YEARS }, (_, index) => [
        String(thisYear + index),
        Number(rate.toFixed(2)),
      ]),
    );
  return Object.fromEntries(
    risks.map((risk) => {
      // The figures are those of the usual risk.
      const scale = risks.length > 1 ? risk / DEFAULT_RISK : 1;
      return [
        risk,
        {
          conservative: every((growth - SPREAD * swing) * scale),
          likely: every(growth * scale),
          optimistic: every((growth + SPREAD * swing) * scale),
        },
      ];
    }),
  );
}

/** Of the funds that cash is kept in; it is part of their prices. */
const CASH_FUND_FEE = 0.2;

function cashYield({ growth, fee, rebate }: TypeFigures): TypeRecord['cashProjectedYield'] {
  const grossReturn = Number((growth + CASH_FUND_FEE + fee - rebate).toFixed(2));
  const overall = {
    grossReturn,
    fundFee: CASH_FUND_FEE,
    rebates: rebate,
    managementFee: fee,
    projectedReturn: growth,
    yield: growth,
    rebatePercentage: 100 * (rebate / CASH_FUND_FEE),
  };
  return { [DEFAULT_RISK]: { overall } };
}

const DIVIDEND_YEARS = 5;

/** What is paid out each year, the latest first. */
function pastDividends(world: World, { payout }: TypeFigures) {
  if (!payout) return undefined;
  const lastYear = new Date(world.clock.now()).getUTCFullYear() - 1;
  return Array.from({ length: DIVIDEND_YEARS }, (_, index) => ({
    year: String(lastYear - index),
    returns: payout.rate,
  }));
}

/** Everything about a type; with a portfolio, made of what that holds. */
export function typeRecord(
  world: World,
  customer: Customer,
  type: PortfolioType,
  web: (path: string) => string,
  portfolio?: ManagedPortfolio,
): TypeRecord {
  const figures = figuresOf({ type });
  const risks = risksOf(type);
  const mix = portfolio ? mixOf(portfolio) : figures.mix;
  const forRisks = <Data>(dataOf: (risk: number) => Data) =>
    Object.fromEntries(risks.map((risk) => [risk, dataOf(risk)]));
  const dividends = pastDividends(world, figures);
  const composition = compositionOf(world, customer, mix, risks, web);
  return {
    defaultRisk: DEFAULT_RISK,
    template: template({ world, customer, type, web, composition }),
    updateDate: { LAST_PORTFOLIO_NUMBERS_UPDATE_DATE: updatedOn(world) },
    pastPerformance: {
      ovra: forRisks((risk) => ({
        ...pastReturns(world, customer, priceOfType(world, type, risk)),
        ...(dividends && {
          'calendar year dividend': dividends.map(({ year, returns }, index) => ({
            period: index + 1,
            returns,
            displayText: year,
            year,
          })),
        }),
      })),
      ...benchmarkReturns(world, customer),
      'past-performance': Object.fromEntries(
        Object.keys(mix).map((symbol) => [symbol, fundReturns(world, customer, symbol)]),
      ),
    },
    benchmarkDetails: { mapping: forRisks(() => benchmarkNames) },
    ...composition,
    pastDividend: dividends,
    cashProjectedYield: figures.swing === 0 ? cashYield(figures) : undefined,
    forecastRates: forecastRates(world, figures, risks),
  };
}

/** Everything that may be put into a custom mix. */
export const selectableFunds = Object.keys(fundContents).filter((symbol) => symbol !== 'SPYO');

/** The record for custom mixes lists every fund on offer, beside those of the customer's own mix. */
export function customRecord(
  world: World,
  customer: Customer,
  type: PortfolioType,
  web: (path: string) => string,
  portfolio?: ManagedPortfolio,
): TypeRecord {
  const record = typeRecord(world, customer, type, web, portfolio);
  return {
    ...record,
    pastPerformance: {
      ...record.pastPerformance,
      'past-performance': Object.fromEntries(
        selectableFunds.map((symbol) => [symbol, fundReturns(world, customer, symbol)]),
      ),
    },
    etfComposition: {
      etfs: selectableFunds.map((symbol) => etfRecord(world, customer, symbol, web)),
    },
  };
}
