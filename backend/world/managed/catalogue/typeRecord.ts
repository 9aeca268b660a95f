import {
  CUSTOM_PORTFOLIO_TYPES,
  type PortfolioType,
  THEME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import type { ForecastRateTable, TypeRecord } from '@/wealth/catalogue/store/records';
import type { TypeFigures } from '@backend/fixtures/catalogue/figures';
import { selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import {
  figuresOf,
  isGuaranteed,
  type ManagedPortfolio,
  mixAt,
} from '@backend/world/managed/portfolios';

import { cashYields } from './cashYield';
import { compositionOf } from './composition';
import { etfRecord } from './fundRecord';
import {
  benchmarkNames,
  benchmarkReturns,
  DEFAULT_RISK,
  fundReturns,
  fundValues,
  pastReturns,
  priceOfType,
  typeValues,
  updatedOn,
} from './returns';
import { template } from './template';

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

/** How far each year's yield was from today's, the latest first. */
const DIVIDEND_DRIFT = [0, 0.3, 0.1, -0.5, -0.2];

/** What is paid out each year, the latest first. */
function pastDividends(world: World, { payout }: TypeFigures) {
  if (!payout) return undefined;
  const lastYear = new Date(world.clock.now()).getUTCFullYear() - 1;
  return DIVIDEND_DRIFT.map((drift, index) => ({
    year: String(lastYear - index),
    returns: Number((payout.rate + drift).toFixed(2)),
  }));
}

const bySymbol = <Data>(symbols: readonly string[], dataOf: (symbol: string) => Data) =>
  Object.fromEntries(symbols.map((symbol) => [symbol, dataOf(symbol)]));

/** Everything about a type; with a portfolio, made of what that holds. */
export function typeRecord(
  world: World,
  customer: Customer,
  type: PortfolioType,
  web: (path: string) => string,
  portfolio?: ManagedPortfolio,
): TypeRecord {
  const figures = figuresOf({ type });
  const risks = [...(figures.mixByRisk?.keys() ?? [DEFAULT_RISK])];
  const mixOf = (risk: number) => portfolio?.mixes.at(-1)?.shares ?? mixAt(figures, risk);
  const mix = mixOf(portfolio?.risk ?? DEFAULT_RISK);
  const symbols = Object.keys(mix);
  const hasTraits = [...CUSTOM_PORTFOLIO_TYPES, ...THEME_PORTFOLIO_TYPES].includes(type);
  const isFlexibleCash = figures.swing === 0 && !isGuaranteed({ type });
  const forRisks = <Data>(dataOf: (risk: number) => Data) =>
    Object.fromEntries(risks.map((risk) => [risk, dataOf(risk)]));
  const dividends = pastDividends(world, figures);
  const composition = compositionOf({ world, customer, web, hasTraits }, mix, forRisks(mixOf));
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
      'past-performance': bySymbol(symbols, (symbol) => fundReturns(world, customer, symbol)),
    },
    pastValues: forRisks((risk) => typeValues(world, type, risk)),
    etfPastValues: bySymbol(symbols, (symbol) => fundValues(world, symbol)),
    benchmarkDetails: { mapping: forRisks(() => benchmarkNames) },
    ...composition,
    pastDividend: dividends,
    cashProjectedYield: isFlexibleCash ? forRisks(() => cashYields(type)) : undefined,
    forecastRates: forecastRates(world, figures, risks),
  };
}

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
      'past-performance': bySymbol(selectableFunds, (symbol) =>
        fundReturns(world, customer, symbol),
      ),
    },
    etfPastValues: bySymbol(selectableFunds, (symbol) => fundValues(world, symbol)),
    etfComposition: {
      etfs: selectableFunds.map((symbol) =>
        etfRecord({ world, customer, web, hasTraits: true }, symbol),
      ),
    },
  };
}
