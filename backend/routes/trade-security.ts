import { ExchangeEnum } from '@/constants/trade';
import type { AggregatedTicks } from '@/trade/security/store/records';
import { listOf, number, oneOf, optional, read, stockId, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { drawTickerLogo } from '@backend/pages/tickerLogo';
import {
  latestRating,
  metrics,
  ratings,
  targetPrice,
  valuations,
} from '@backend/world/market/analysis';
import { chart, type ChartDuration, durations } from '@backend/world/market/chart';
import { securityEvents } from '@backend/world/market/events';
import { followedContracts } from '@backend/world/market/followedContracts';
import { marketHours } from '@backend/world/market/hours';
import { optionDetails } from '@backend/world/market/optionDetails';
import {
  contractRecord,
  expiryDates,
  findContract,
  optionContracts,
} from '@backend/world/market/options';
import {
  firstCompanies,
  securityDetails,
  securityMeta,
  tradableRecord,
} from '@backend/world/market/records';
import { isMarketOffered } from '@backend/world/market/restrictions';
import { findSecurity, has, type Security } from '@backend/world/market/securities';

const zentik = service('zentik');
const tavrel = service('tavrel');

const unknown = () => refuse(0, 'We can’t find this security.', { status: 404 });

function securityOf({ ticker, country }: { ticker: string; country: string }): Security {
  const security = findSecurity(`${ticker}:${country}`);
  if (!security) throw unknown();
  return security;
}

const stockIds = listOf(stockId);

function durationList(value: unknown): ChartDuration[] {
  if (!Array.isArray(value)) throw new Error('must be a list');
  return value.map(oneOf(durations));
}

// The app asks with its own clock and goes by the answer for the rest of that day.
tavrel.get('FETCH_MARKET_HOURS', ({ world, path }) => {
  const { exchange } = read(path, { exchange: oneOf(Object.values(ExchangeEnum)) });
  const time = Date.parse(path.utcDateTime);
  if (Number.isNaN(time)) throw refuse(0, `"${path.utcDateTime}" is no time.`);
  return marketHours(world, exchange, time);
});

tavrel.get('OPTIONS_CHAIN', ({ world, customer, query }) => {
  const { expiryDate, ...ticker } = read(query, {
    ticker: text,
    country: text,
    expiryDate: optional(text),
  });
  const security = securityOf(ticker);
  const dates = has(security, 'OPTIONS') ? expiryDates(world) : [];
  const chain = optionContracts(world, security, expiryDate ?? dates[0] ?? '');
  followedContracts(world, customer.id).chain = chain;
  return { expiryDates: dates, contracts: chain.map((one) => contractRecord(world, one)) };
});

zentik.get('OPTION_DETAILS', ({ world, customer, query }) => {
  const { ticker, exchange } = read(query, { ticker: text, exchange: text });
  const contract = findContract(`${ticker}:${exchange}`);
  if (!contract) throw unknown();
  followedContracts(world, customer.id).chosen = contract;
  return optionDetails(world, customer.id, contract);
});

zentik.get('SECURITY_DETAILS', ({ world, query }) =>
  securityDetails(world, securityOf(read(query, { ticker: text, country: text }))),
);

tavrel.get('SECURITY_META', ({ world, customer, query }) => {
  const { symbol, exchange } = read(query, { symbol: text, exchange: text });
  const security = securityOf({ ticker: symbol, country: exchange });
  const meta = securityMeta(world, security, customer);
  return { ...meta, isBuyable: meta.isBuyable && isMarketOffered(customer, security.country) };
});

service('web').get(
  ['TICKER_LOGO_URL', '/{{name}}'],
  ({ path }) => {
    const [, ticker = '', country = ''] = path.name.split('_');
    const id = `${ticker}:${country}`;
    const security = findSecurity(id) ?? findContract(id)?.underlying;
    // The app doesn't ask again for what is forbidden.
    if (!security) throw refuse(0, 'It has no logo.', { status: 403 });
    return new Response(drawTickerLogo(security.ticker), {
      headers: { 'content-type': 'image/png', 'cache-control': 'max-age=86400' },
    });
  },
  { open: true },
);

service('backend').get('SIMILAR_STOCKS', ({ world, path }) => ({
  similarStocks: firstCompanies(world, path.exchanges.split(',')),
}));

tavrel.post('FETCH_MINIMAL_SECURITY_DETAILS', ({ world, body }) =>
  read({ tickers: body }, { tickers: stockIds }).tickers.map((id) => {
    const record = tradableRecord(world, id);
    if (!record) throw unknown();
    return record;
  }),
);

zentik.post('AGGREGATED_TICKS', ({ world, body }): AggregatedTicks => {
  const { tickersList, durationsList } = read(body, {
    tickersList: stockIds,
    durationsList: durationList,
  });
  return tickersList.map((id) => {
    const security = findSecurity(id);
    if (!security) throw unknown();
    return {
      aggregatedTicksForDurations: durationsList.map((duration) => ({
        duration,
        ticks: chart(world, security, duration).map(({ time, price }) => ({
          price: String(price),
          timestampInMillis: time,
          timestamp: new Date(time).toISOString(),
        })),
      })),
    };
  });
});

zentik.get('STOCK_ANALYST_RATING', ({ world, path }) => latestRating(world, securityOf(path)));
zentik.get('STOCK_ANALYST_RATING_GRAPH', ({ world, path }) => ratings(world, securityOf(path)));
zentik.get('STOCK_TARGET_PRICE', ({ world, path }) => targetPrice(world, securityOf(path)));
zentik.get('STOCK_VALUATION_ANALYSIS', ({ world, path }) => valuations(world, securityOf(path)));
zentik.get('SECURITY_METRICS', ({ world, query }) =>
  metrics(world, securityOf(read(query, { ticker: text, country: text }))),
);

tavrel.get('STOCK_EVENTS', ({ world, query }) => {
  const { symbol, country, size } = read(query, {
    symbol: text,
    country: text,
    size: optional(number),
  });
  const events = securityEvents(world, securityOf({ ticker: symbol, country }));
  return { majorEvents: events.slice(0, size) };
});
