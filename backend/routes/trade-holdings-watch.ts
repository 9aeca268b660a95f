/*
 * Answers what a brokerage account holds, what it is worth and which documents there are for it.
 * The handlers find the account with `ownAccount`, take positions, orders and cash movements from
 * the brokerage modules and turn them into the app's records; exact amounts become plain numbers
 * or text with two decimals only at the end. Current and past worth come from `worthOf` and
 * `pastWorth`, in the currency asked for. Statements and tax years reach back to the account's
 * first cash movement, which `beginningOf` finds.
 */
import { DERIVATIVE, OptionStatusEnum } from '@/constants/trade';
import type { TaxStatement } from '@/store/trade-account/accountDataThunks';
import type {
  OptionHolding,
  PortfolioHoldingsAnswer,
  PortfolioSummaries,
} from '@/store/trade-account/holdingsThunks';
import type {
  Dividend,
  Holding,
  MonthlyStatement,
  PatternDayTrades,
  TopCardData,
  TradeConfirms,
} from '@/store/trade-account/slice';
import { byMonth } from '@backend/http/months';
import { ownAccount } from '@backend/http/own';
import { currency, number, oneOf, optional, read, text } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import { assetOf } from '@backend/world/brokerage/assets';
import { cashMovements } from '@backend/world/brokerage/cash';
import {
  countDayTrades,
  DAY_TRADE_LIMIT,
  isDayTradingPaused,
  mayDayTradeFreely,
} from '@backend/world/brokerage/dayTrades';
import { ordersOf } from '@backend/world/brokerage/orders';
import { positionsOf, positionsOfToday } from '@backend/world/brokerage/positions';
import { holdingRecord } from '@backend/world/brokerage/records';
import { pastWorth, worthOf } from '@backend/world/brokerage/worth';
import { latestOf } from '@backend/world/core/movements';
import { dateFor, monthsSince, taxYearFor } from '@backend/world/customer/account';
import { dateOf, DAY } from '@backend/world/market/hours';

const { get } = service('tavrel');
const backend = service('backend');

// What the account holds

backend.get('FETCH_HOLDINGS', (call): { holdings: Holding[] } => {
  const account = ownAccount(call, call.path.portfolioId);
  // Unlike `positionsOf`, this is about today: a position sold today still appears, without units,
  // until the day is over.
  const positions = positionsOfToday(call.world, account);
  return { holdings: positions.map((position) => holdingRecord(call.world, account, position)) };
});

// The active holdings have the same source as `FETCH_HOLDINGS`, so both answers agree. Realized
// profit is taken from all positions instead, whether or not units are left, and skips those where
// it is exactly 0. Each profit is in the asset's own currency.
get('FETCH_PORTFOLIO_HOLDINGS_V2', (call): PortfolioHoldingsAnswer => {
  const { world, path } = call;
  const account = ownAccount(call, path.portfolioId);
  return {
    activeHoldings: positionsOfToday(world, account).map((position) => {
      // This answer calls the price `latestTickPrice`, so it is taken out of the record and put
      // back under that name.
      const { currentPrice, ...holding } = holdingRecord(world, account, position);
      return { ...holding, latestTickPrice: currentPrice };
    }),
    realizedPnL: positionsOf(world, account)
      .filter(({ realized }) => !realized.eq(0))
      .map(({ asset, realized }) => ({
        ticker: asset.ticker,
        exchange: asset.country,
        name: asset.name,
        currency: asset.currency,
        assetClass: asset.assetClass,
        profit: realized.toFixed(2),
      })),
  };
});

// Pages through the option positions by expiry. `createdAt` is the mark between pages: the app
// sends back the one of the last contract that it has.
get('DERIVATIVES', (call): OptionHolding[] => {
  const { world, path } = call;
  const { size, sortOrder, createdAt, filterBy } = read(call.query, {
    size: number,
    sortOrder: oneOf(['ASCENDING', 'DESCENDING']),
    createdAt: optional(text),
    filterBy: optional(oneOf(Object.values(OptionStatusEnum))),
  });
  const account = ownAccount(call, path.portfolioId);
  const sign = sortOrder === 'ASCENDING' ? 1 : -1;
  // The index is added before sorting and before the filter by state, so a contract keeps its
  // `createdAt` whichever order or state is asked for. Three bought at the same moment t become t,
  // t + 1 and t + 2 milliseconds. Equal expiries fall through to that time, and `sign` turns both
  // comparisons around together.
  const all = positionsOf(world, account)
    .filter(({ asset }) => asset.assetClass === DERIVATIVE)
    // Several are bought at once when the market opens, but each is a place in the list.
    .map((position, index) => ({ ...position, since: position.since + index }))
    .toSorted(
      (one, other) =>
        sign *
        ((one.asset.contract?.expiry ?? 0) - (other.asset.contract?.expiry ?? 0) ||
          one.since - other.since),
    )
    .map((position) => ({
      ...holdingRecord(world, account, position),
      createdAt: new Date(position.since).toISOString(),
    }));
  // The page before this one ended with that contract, whose state may have changed since.
  const start = all.findIndex((holding) => holding.createdAt === createdAt) + 1;
  // Without a `createdAt`, or with one that matches nothing, the search gives -1 and the page
  // starts at 0. The filter comes after the slice so that the mark is still found when its
  // contract has left the state asked for. The size comes last, or filtered pages would be too
  // short.
  return all
    .slice(start)
    .filter((holding) => !filterBy || holding.optionSecurityMeta?.state === filterBy)
    .slice(0, size);
});

// What it is worth

backend.get('HOME_TOP_CARD_DATA', (call): TopCardData => {
  const { world, customer, path } = call;
  const account = ownAccount(call, path.portfolioId);
  // The same currency goes to both functions, so the last point of the history can equal the
  // current value.
  const of = customer.reportingCurrency;
  const { total, oneDayChange, cost, pending } = worthOf(world, account, of);
  return {
    currentValue: total.toNumber(),
    oneDayChange: oneDayChange.toNumber(),
    netInvested: { equity: cost.equity.toNumber(), options: cost.options.toNumber() },
    pendingBalance: pending.toNumber(),
    historicalNavs: pastWorth(world, account, of),
  };
});

get('HISTORICAL_NAVS', (call): PortfolioSummaries => {
  const { portfolioIds, startDate, endDate, reportingCurrency } = read(call.query, {
    portfolioIds: text,
    startDate: text,
    endDate: text,
    reportingCurrency: currency,
  });
  const account = ownAccount(call, portfolioIds);
  // A date without a time is parsed as midnight UTC, so the division gives a whole day number.
  const from = Date.parse(startDate) / DAY;
  // `pastWorth` is given only a start; the end is cut off below. Dates written as year, month and
  // day sort correctly as text, and the end date itself is included.
  const days = pastWorth(call.world, account, reportingCurrency, from);
  return {
    summaryTypeToSummaryDtosMap: {
      HISTORICAL_NAVS: days
        .filter(({ date }) => date <= endDate)
        .map((historicalNav) => ({ historicalNav })),
    },
  };
});

get('FETCH_DIVIDENDS', (call): Dividend[] =>
  cashMovements(call.world, ownAccount(call, call.path.portfolioId)).flatMap((movement) => {
    // Only movements that belong to a security count as dividends. An empty array makes `flatMap`
    // drop the others.
    if (!movement.security) return [];
    const { ticker, country, name } = assetOf(movement.security);
    // The value is what arrived after tax: 10 with a tax of 3 is shown as 7.00. No tax counts as
    // 0.
    const paid = movement.amount.minus(movement.tax ?? 0);
    return {
      ticker,
      exchange: country,
      name,
      currency: movement.currency,
      value: paid.toFixed(2),
      paymentDate: dateOf(Math.floor(latestOf(movement) / DAY)),
    };
  }),
);

get('FETCH_PDT_DATA', (call): PatternDayTrades => {
  const account = ownAccount(call, call.path.portfolioId);
  const dayTradeCount = countDayTrades(call.world, account.id);
  const isExempt = mayDayTradeFreely(call.world, account);
  const isBlocked = isDayTradingPaused(call.world, account);
  // Spreading `false` adds nothing, so the reason is there only when the account is blocked.
  return {
    dayTradeCount,
    dayTradeLimit: DAY_TRADE_LIMIT,
    isExempt,
    isBlocked,
    ...(isBlocked && { blockedReason: 'You have bought and sold on the same day too often.' }),
  };
});

// Documents, one for each month or year in which the account was there

/** When the account's first money came; now, if there hasn't been any. */
function beginningOf(call: Call<'portfolioId'>): number {
  // Takes the last movement as the first in time, so it relies on `cashMovements` listing the
  // newest first.
  const first = cashMovements(call.world, ownAccount(call, call.path.portfolioId)).at(-1);
  return first ? latestOf(first) : call.world.clock.now();
}

get('MONTHLY_STATEMENTS', (call): MonthlyStatement[] =>
  monthsSince(call.world, call.customer, beginningOf(call)).map(({ year, month }) => ({
    year,
    month,
    url: call.web(`/documents/statement-${year}-${month}.pdf`),
  })),
);

get('TRADE_CONFIRMS', (call): TradeConfirms => {
  // Goes by the day of each fill, as a date for the customer, not by when the order was placed. An
  // order without fills adds nothing, and one filled on two days adds both.
  const dates = ordersOf(call.world, ownAccount(call, call.path.portfolioId).id)
    .flatMap((order) => order.fills.map(({ time }) => dateFor(call.customer, time)))
    .toReversed();
  const record = (date: string) => ({
    date,
    url: call.web(`/documents/confirmation-${date}.pdf`),
  });
  // The Set leaves one confirmation per day, however many fills it had, and keeps the order of the
  // dates.
  return byMonth([...new Set(dates)], (date) => date, record);
});

backend.get('TAX_STATEMENTS', (call): TaxStatement[] => {
  const { world, customer, path } = call;
  const now = taxYearFor(customer, world.clock.now());
  // An account without any money yet begins now, so it has no tax years to list.
  const since = taxYearFor(customer, beginningOf(call));
  return path.listOfStatements.split(',').flatMap((type) =>
    Array.from({ length: now - since }, (_, back) => {
      // Starts with the last completed tax year and goes back to the first. If it is now 2026 and
      // the account began in 2023, the length is 3 and the years are 2025, 2024 and 2023. With
      // several types, all years of one come before the next type.
      const year = now - 1 - back;
      return { id: `${type}-${year}`, type, year };
    }),
  );
});

backend.post('DOWNLOAD_TAX_STATEMENT', ({ body, web }) => {
  // The type becomes part of the file's name in lower case with hyphens: "SOME_FORM" for 2024
  // gives "some-form-2024.pdf".
  const { type, year } = read(body, { type: text, year: number });
  return { url: web(`/documents/${type.toLowerCase().replaceAll('_', '-')}-${year}.pdf`) };
});
