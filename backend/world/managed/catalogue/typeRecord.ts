/*
 * Assembles everything that the catalogue tells about a portfolio type: its page, past returns and
 * values, composition, dividends and forecasts. It first settles which mix of funds belongs to
 * each risk, and the figures by risk then derive from that one choice. A portfolio that is passed
 * in replaces the standard mix with the latest one it holds. The variant for custom mixes builds
 * the same record and then widens its fund lists to all selectable funds.
 */
import {
  CUSTOM_PORTFOLIO_TYPES,
  type PortfolioType,
  THEME_PORTFOLIO_TYPES,
} from '@/constants/portfolios';
import type { TypeRecord } from '@/wealth/catalogue/store/records';
import type { TypeFigures } from '@backend/fixtures/catalogue/figures';
import { selectableFunds } from '@backend/fixtures/catalogue/fundProfiles';
import { paceOf } from '@backend/fixtures/catalogue/funds';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { tierOf } from '@backend/world/customer/tier';
import {
  afterFees,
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
  monthsOfMix,
  pastReturns,
  priceOfType,
  typeValues,
  updatedOn,
} from './returns';
import { template } from './template';

/**
 * Counts the current year too, so a forecast that starts in 2030 ends in 2060.
 */
const FORECAST_YEARS = 31;
/** How many yearly swings the best and the worst course are away from the likely one. */
const SPREAD = 0.25;

/** For each year the same, after all fees. */
function forecastOf(world: World, growth: number, swing: number) {
  // The world's clock decides which year it is, not the machine's, so forecasts move along with
  // simulated time.
  const thisYear = new Date(world.clock.now()).getUTCFullYear();
  // Gives every year the same yearly rate; nothing is compounded here.
  const every = (rate: number) =>
    Object.fromEntries(
      Array.from({ length: FORECAST_YEARS }, (_, index) => [
        String(thisYear + index),
        Number(rate.toFixed(2)),
      ]),
    );
  // With a growth of 6 and a swing of 12, the spread is 0.25 × 12 = 3, which gives 3, 6 and 9.
  // With no swing all three are equal.
  return {
    conservative: every(growth - SPREAD * swing),
    likely: every(growth),
    optimistic: every(growth + SPREAD * swing),
  };
}

const DIVIDEND_YEARS = 5;

/** What was paid out each year, the latest first. */
function pastDividends(world: World, { payout }: TypeFigures) {
  // Undefined, not an empty list, marks a type that pays nothing; the record then gets no dividend
  // entry among its past returns.
  if (!payout) return undefined;
  // The current year isn't over, so the list starts with the one before: in 2030 it runs from 2029
  // down to 2025.
  const lastYear = new Date(world.clock.now()).getUTCFullYear() - 1;
  return Array.from({ length: DIVIDEND_YEARS }, (_, index) => ({
    year: String(lastYear - index),
    returns: payout.rate,
  }));
}

/**
 * Makes an object keyed by fund; no symbols give an empty object.
 */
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
  // Types without a choice of risk get the default as their only key, so the objects by risk below
  // have at least that entry.
  const risks = [...(figures.mixByRisk?.keys() ?? [DEFAULT_RISK])];
  // A mix that the portfolio holds wins over the standard one at every risk, so all risks then
  // show the same figures. Without a portfolio, or before its first mix, the type's own mix for
  // that risk counts.
  const mixOf = (risk: number) => portfolio?.mixes.at(-1)?.shares ?? mixAt(figures, risk);
  // The single mix for what isn't split by risk, such as the list of funds; it follows the
  // portfolio's own risk where there is one.
  const mix = mixOf(portfolio?.risk ?? DEFAULT_RISK);
  const symbols = Object.keys(mix);
  const hasTraits = [...CUSTOM_PORTFOLIO_TYPES, ...THEME_PORTFOLIO_TYPES].includes(type);
  // Guaranteed types are excluded explicitly, since a swing of 0 alone doesn't tell them from cash
  // that can be withdrawn at any time.
  const isFlexibleCash = figures.swing === 0 && !isGuaranteed({ type });
  const forRisks = <Data>(dataOf: (risk: number) => Data) =>
    Object.fromEntries(risks.map((risk) => [risk, dataOf(risk)]));
  const dividends = pastDividends(world, figures);
  const tier = tierOf(world, customer);
  // Hands over the mix itself, because priceOfType would otherwise fall back on the standard one
  // at the default risk.
  const priceOf = (risk: number) => priceOfType(world, type, tier, mixOf(risk));
  // Has to come before the record, which passes it to the page and also spreads its fields.
  const composition = compositionOf({ world, customer, web, hasTraits }, mix, forRisks(mixOf));
  return {
    defaultRisk: DEFAULT_RISK,
    template: template({ world, customer, type, web, composition }),
    updateDate: { LAST_PORTFOLIO_NUMBERS_UPDATE_DATE: updatedOn(world) },
    pastPerformance: {
      ovra: forRisks((risk) => ({
        ...pastReturns(world, customer, priceOf(risk), monthsOfMix(world, mixOf(risk))),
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
    pastValues: forRisks((risk) =>
      typeValues(world, type, priceOf(risk), monthsOfMix(world, mixOf(risk))),
    ),
    etfPastValues: bySymbol(symbols, (symbol) => fundValues(world, symbol)),
    benchmarkDetails: { mapping: forRisks(() => benchmarkNames) },
    ...composition,
    pastDividend: dividends,
    cashProjectedYield: isFlexibleCash ? forRisks(() => cashYields(type)) : undefined,
    forecastRates: forRisks((risk) => {
      const pace = paceOf(mixOf(risk));
      // Fees lower only the growth. The swing stays as it is, so the three courses move down
      // together and keep their distance.
      return forecastOf(world, afterFees(pace.growth, tier, figures), pace.swing);
    }),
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
  // Figures by risk, such as values and forecasts, stay those of the customer's own mix; only the
  // lists by fund are replaced below.
  const record = typeRecord(world, customer, type, web, portfolio);
  // Later keys win, so the spreads must come first. The inner one keeps the portfolio's and the
  // benchmarks' returns, which replacing pastPerformance outright would lose.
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
