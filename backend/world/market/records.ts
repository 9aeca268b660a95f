import { DERIVATIVE } from '@/constants/trade';
import type { Security as SecurityRecord } from '@/trade/security/store/records';
import type { SecurityMeta } from '@/trade/security/store/slice';
import type { SecurityDetailsAnswer } from '@/trade/security/store/stockDataTransformer';
import type { World } from '@backend/world';
import { toTwoDecimals } from '@backend/world/core/money';

import { earningsRatioAt } from './analysis';
import { closes, yearRange } from './chart';
import { securityEvents } from './events';
import { calendar, DAY, localTime } from './hours';
import { contractName, findContract } from './options';
import { securityQuote } from './prices';
import { quoteOf } from './quotes';
import { isTradable } from './restrictions';
import { allSecurities, findSecurity, has, type Security, stepsPerUnit } from './securities';

/** A security as every list shows it. */
export function securityRecord(world: World, security: Security): SecurityRecord {
  const { id, ticker, country, name, assetClass, currency, lot } = security;
  const { price, time, lastClose } = securityQuote(world, id);
  return {
    id,
    ticker,
    country,
    exchange: country,
    name,
    assetClass,
    currency,
    currentPrice: price,
    lastClosingPrice: lastClose,
    currentPriceTimestampInMillis: time,
    fractionable: lot < 1,
    isEtf: has(security, 'ETF'),
    eip: !has(security, 'REVIEW'),
  };
}

/** What an order form needs to know of a security or an option contract. */
export function tradableRecord(world: World, id: string) {
  const contract = findContract(id);
  const security = contract?.underlying ?? findSecurity(id);
  if (!security) return undefined;
  const { country, currency, lot } = security;
  const { price, lastClose } = quoteOf(world, id);
  const prices = { currentPrice: price, lastClosingPrice: lastClose, livePrice: price };
  if (contract)
    return {
      ticker: contract.ticker,
      name: contractName(contract),
      country,
      currency,
      assetClass: DERIVATIVE,
      isEtf: false,
      ...prices,
      minTradableUnitsSize: '1',
      minTradableUnitsIncr: '1',
      minTradableValueIncr: '0.01',
    };
  return {
    ticker: security.ticker,
    name: security.name,
    country,
    currency,
    assetClass: security.assetClass,
    isEtf: has(security, 'ETF'),
    ...prices,
    minTradableUnitsSize: String(lot),
    minTradableUnitsIncr: String(lot),
    minTradableValueIncr: String(1 / stepsPerUnit(country, price)),
    minTradableValueBuffer: '1',
    roundingMultiple: '1',
    ...(country === 'SG' && { oddLotToRoundLotSwitchMargin: 10 }),
    ...(has(security, 'PENNY_SHARE') && { pennyStockMaxThresholdPrice: '5' }),
  };
}

/** What a customer may do with a security. */
export function securityMeta(
  world: World,
  security: Security,
  { isCarPassed }: { isCarPassed: boolean },
): SecurityMeta {
  const dividend = securityEvents(world, security).findLast(
    ({ eventState, eventType }) => eventState === 'UPCOMING' && eventType === 'DIVIDEND',
  );
  return {
    isBuyable: isTradable(world, security.id, 'BUY'),
    isSellable: isTradable(world, security.id, 'SELL'),
    isOptionsTradingEnabled: has(security, 'OPTIONS'),
    isCarRestricted: has(security, 'REVIEW') && !isCarPassed,
    isEtf: has(security, 'ETF'),
    isFractionable: security.lot < 1,
    minTradableUnitsSize: String(security.lot),
    ...(has(security, 'ANNOUNCEMENT') && dividend && { caAnnouncement: dividend }),
  };
}

/** To begin with, for whoever holds nothing yet: the first companies of each market. */
export const firstCompanies = (world: World, exchanges: string[]) =>
  exchanges.flatMap((exchange) =>
    allSecurities
      .filter((security) => security.country === exchange && !has(security, 'ETF'))
      .slice(0, 4)
      .map((security) => securityRecord(world, security)),
  );

/** Of the same sector and market. */
const similarSecurities = ({ id, sector, country }: Security) =>
  allSecurities
    .filter((one) => one.id !== id && one.sector === sector && one.country === country)
    .slice(0, 6);

const instant = (time: number) => new Date(time).toISOString();

/** Everything about one security. Ratios and sizes move with its price. */
export function securityDetails(world: World, security: Security): SecurityDetailsAnswer {
  const { id, country, price: start, swing, value, dividend = 0 } = security;
  const { price, time, lastCloseTime, outside } = securityQuote(world, id);
  const now = world.clock.now();
  const { at, zone } = calendar(world, country);
  const { close } = at(now);
  const { low, high } = yearRange(world, security);
  const year = closes(world, security, Math.floor(now / DAY) - 365);
  const ratio = earningsRatioAt(world, security, { price, time: now });
  const ratios = [...year.map((point) => earningsRatioAt(world, security, point) ?? 0), ratio ?? 0];
  const average = ratios.reduce((sum, one) => sum + one) / ratios.length;
  const yearlyDividend = toTwoDecimals((dividend * start) / price);

  return {
    ...securityRecord(world, security),
    fullName: security.fullName ?? security.name,
    closedAt: localTime(zone, now < close ? lastCloseTime : close),
    currentPriceTimestamp: instant(time),
    lastClosingPriceTimestamp: instant(lastCloseTime),
    outsideMarketHoursPrice: outside?.price ?? null,
    outsideMarketHoursPriceTimestamp: outside && instant(outside.time),
    afterHoursPrice: outside?.price ?? null,
    priceEarningsRatio: ratio,
    lowestLastYearPeRatio: ratio && Math.min(...ratios),
    highestLastYearPeRatio: ratio && Math.max(...ratios),
    averageLastYearPeRatio: ratio && toTwoDecimals(average),
    deviation: swing,
    avgVolume: Math.round((value * 4e6) / start),
    yearHigh: high,
    yearLow: low,
    marketCap: Math.round((value * 1e9 * price) / start),
    dividendYield: yearlyDividend,
    pastTwelveMonthsDividendYield: yearlyDividend,
    yearOfListing: security.since,
    isTradable: true,
    companyDetails: { description: security.about },
    similarSecurities: similarSecurities(security).map((one) => securityRecord(world, one)),
  };
}
