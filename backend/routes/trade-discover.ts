/*
 * Answers what the app asks about the things that can be traded: a market's movers and
 * collections, news, search, popular securities, what peers hold and a list of UCITS funds.
 * Handlers are registered by key with one of two services; they check their input or look up an
 * id, get their data from the market modules and shape it into the types of the app's store.
 * Securities are identified throughout as "TICKER:COUNTRY". Only the peer picks look into an
 * account, and only the popular securities depend on the customer's region.
 */
import { EXCHANGE_CURRENCY } from '@/constants/money';
import { REGIONS } from '@/constants/regions';
import { DERIVATIVE, ExchangeEnum, MoverCategories } from '@/constants/trade';
import type { PeerPicksAnswer } from '@/store/trade-account/peerPicks';
import type { UcitsList } from '@/store/trade-account/slice';
import type { Collection, DiscoverData } from '@/trade/discover/store/discoverSlice';
import type { NewsArticle, NewsItem, NewsPageData } from '@/trade/discover/store/newsSlice';
import type { Security } from '@/trade/security/store/records';
import type { RelatedCollection } from '@/trade/security/store/slice';
import { ownAccount } from '@backend/http/own';
import { listOf, oneOf, read, stockId, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';
import { heldPositions } from '@backend/world/brokerage/positions';
import { pictureUrl } from '@backend/world/content/pictures';
import { random } from '@backend/world/core/random';
import {
  allCollections,
  collectionGroups,
  collectionRecord,
} from '@backend/world/market/collections';
import { movers } from '@backend/world/market/movers';
import { findArticle, newsOf } from '@backend/world/market/news';
import { quoteOf } from '@backend/world/market/quotes';
import { securityRecord } from '@backend/world/market/records';
import { yearlyReturn } from '@backend/world/market/returns';
import { searchSecurities } from '@backend/world/market/search';
import { allSecurities, findSecurity, has } from '@backend/world/market/securities';

const tavrel = service('tavrel');
const zentik = service('zentik');

/**
 * Shared by the handler for a single market and by `readExchanges`. The latter splits at bare
 * commas without trimming, so a space after a comma would become part of the name.
 */
const exchange = oneOf(Object.values(ExchangeEnum));
/** "US,SG" */
const readExchanges = (list: string) =>
  read({ exchanges: list.split(',') }, { exchanges: listOf(exchange) }).exchanges;

// A market's page

const MOVERS = 10;

zentik.get('DISCOVER_DATA', ({ world, path, web }): DiscoverData => {
  const market = read(path, { exchange }).exchange;
  // The lists below are told apart by position in the test for gainers and losers, so their order
  // matters as much as their titles.
  const top = (category: MoverCategories) => movers(world, category, [market], MOVERS);
  return {
    topMovers: [
      { category: 'Most popular', stocks: top(MoverCategories.BOUGHT_BY_VALUE) },
      { category: 'Top gainers', stocks: top(MoverCategories.GAINERS) },
      { category: 'Top losers', stocks: top(MoverCategories.LOSERS) },
    ],
    collections: collectionGroups(world, web, market),
  };
});

zentik.get('MOVERS_BY_CATEGORY', ({ world, path }): { stocks: Security[] } => {
  // Each market is asked separately and the results are joined, so "US,UCITS" gives the American
  // movers followed by the funds. The markets aren't ranked against each other.
  const { category } = read(path, { category: oneOf(Object.values(MoverCategories)) });
  return {
    stocks: readExchanges(path.exchanges).flatMap((one) => movers(world, category, [one], MOVERS)),
  };
});

zentik.get('COLLECTION_DATA', ({ world, path, web }): Collection => {
  const collection = allCollections.find(({ id }) => id === path.collectionId);
  if (!collection) throw refuse(0, 'We can’t find this collection.', { status: 404 });
  return collectionRecord(world, web, collection);
});

zentik.get('RELATED_COLLECTIONS', ({ query, web }): RelatedCollection[] => {
  // Both parts are compared as they come, capitals included. A security that is in no collection
  // gets an empty list, not a refusal.
  const { ticker, country } = read(query, { ticker: text, country: text });
  return allCollections
    .filter(({ securities }) => securities.some(({ id }) => id === `${ticker}:${country}`))
    .map(({ id, name, category, picture, securities }) => ({
      id,
      name,
      category,
      bgImage: pictureUrl(web, picture, 'cover'),
      tickerCount: securities.length,
    }));
});

// News

const readStockIds = (body: unknown) =>
  read({ tickers: body }, { tickers: listOf(stockId) }).tickers;

// The body is the bare list of securities; `readStockIds` puts it under a name because `read`
// works on named fields.
zentik.post('STOCK_NEWS', ({ world, body, web }): NewsItem[] =>
  newsOf(world, web, readStockIds(body)),
);

// The app sends the securities of its watchlists in the body; they aren't looked up in the
// account. The general news is the same call without any ids.
zentik.post('NEWS_PAGE', ({ world, body, web }): NewsPageData => ({
  genericMarketNews: newsOf(world, web),
  watchlistMarketNews: newsOf(world, web, readStockIds(body)),
}));

zentik.get('NEWS_DETAIL', ({ world, path, web }): NewsArticle => {
  // The security is part of the lookup because one article can belong to several, and the answer
  // shows the one that the reader came from.
  const article = findArticle(world, web, path.articleUrl, `${path.symbol}:${path.country}`);
  if (!article) throw refuse(0, 'We can’t find this article.', { status: 404 });
  return article;
});

// Search

/** "DERIVATIVE" in place of the markets finds the securities that have options, each standing for those. */
tavrel.get('SEARCH_STOCKS', ({ world, path }): Security[] => {
  // Options are searched for in the American market alone. The asset class is set after the
  // spread, since the record's own would otherwise replace it.
  if (path.exchanges === DERIVATIVE)
    return searchSecurities(path.query, [ExchangeEnum.US])
      .filter((security) => has(security, 'OPTIONS'))
      .map((security) => ({ ...securityRecord(world, security), assetClass: DERIVATIVE }));
  return searchSecurities(path.query, readExchanges(path.exchanges)).map((security) =>
    securityRecord(world, security),
  );
});

/**
 * The order here is the order in the answer.
 */
const trending = ['NVDA:US', 'AAPL:US', 'TSLA:US', 'D05:SG', 'VOO:US', '0700:HK', 'BHP:AU'];

tavrel.get('TRENDING_SEARCH', ({ world, customer }): Security[] =>
  trending.flatMap((id) => {
    const security = findSecurity(id);
    // An id without a security is dropped like one from a foreign market, instead of failing the
    // whole list. For a customer whose markets are US and AU this leaves NVDA, AAPL, TSLA, VOO and
    // BHP.
    const isTraded = security && REGIONS[customer.region].markets.includes(security.country);
    return isTraded ? [securityRecord(world, security)] : [];
  }),
);

// Peers and funds

const MOST_HELD = 'Most held';

/** What people like the customer hold: mostly well-known companies. */
tavrel.get('PEER_PICKS', (call): PeerPicksAnswer => {
  const { world, path } = call;
  // Contracts are left out, so an option on a share doesn't count as holding that share.
  const held = heldPositions(world, ownAccount(call, path.portfolioId)).filter(
    ({ asset }) => asset.assetClass !== DERIVATIVE,
  );
  const picks = allSecurities
    .filter(({ country, assetClass }) => country === 'US' && assetClass === 'EQUITY')
    .map((security) => {
      // The logarithm keeps very large companies from dwarfing the rest: a value of 999 gives 3,
      // so the share is 2 plus 24 times the random factor. Adding 1 makes a value of 0 give a
      // share of 2 instead of minus infinity. Neither the customer nor the account enters, so the
      // customer's own holdings don't change the ranking.
      const share =
        2 + Math.log10(security.value + 1) * 8 * random(world.seed, security.id, 'peers');
      return { security, share };
    })
    .toSorted((one, other) => other.share - one.share);
  // A Set keeps the order of insertion, so the sector of the top pick comes first.
  const sectors = [...new Set(picks.map(({ security }) => security.sector))];
  // The picks are sorted before their shares are rounded to one decimal, and each category filters
  // that same list, so the tickers in it stay ranked. `MOST_HELD` lets all picks through, a sector
  // only its own.
  return {
    holdingTickers: held.map(({ asset }) => ({ ticker: asset.ticker, country: asset.country })),
    tickerPeerPercentageDetails: picks.map(({ security: { ticker, country, name }, share }) => ({
      ticker: { ticker, country, name },
      peerPercentage: share.toFixed(1),
    })),
    insightCategoryDetails: [MOST_HELD, ...sectors].map((name) => ({
      name,
      tickers: picks
        .filter(({ security }) => name === MOST_HELD || security.sector === name)
        .map(({ security: { ticker, country } }) => ({ ticker, country })),
    })),
    insightCategoryTickersMinSize: 2,
    insightCategoryTickersMaxSize: 20,
  };
});

/**
 * The periods, in years, for which each fund's return is given.
 */
const YEARS = [1, 3, 5];
/** Funds from Ireland lose less of their dividends than American ones. */
const TAX = 0.15;

// The two maps are keyed by the ticker alone, which is enough because all funds here share one
// country; with a second market, equal tickers would overwrite each other. Dividends turn from
// percentages into fractions, the unit of `TAX`: 1.5 becomes 0.015, and a fund without a dividend
// gets 0.
zentik.get('UCITS_LIST', ({ world }): UcitsList => {
  const funds = allSecurities.filter(({ country }) => country === 'UCITS');
  return {
    tickers: funds.map((fund) => ({
      ...securityRecord(world, fund),
      currencyTradedIn: EXCHANGE_CURRENCY.UCITS,
    })),
    tickersCurrentPriceMap: Object.fromEntries(
      funds.map(({ id, ticker }) => {
        const { price, time } = quoteOf(world, id);
        return [ticker, { price, timestampInMillis: time }];
      }),
    ),
    tickersFundamentalsMap: Object.fromEntries(
      funds.map((fund) => [
        fund.ticker,
        {
          dividendYield: (fund.dividend ?? 0) / 100,
          taxCharged: TAX,
          returns: YEARS.map((years) => ({
            investmentPeriodInYears: years,
            value: yearlyReturn(world, fund, years),
          })),
        },
      ]),
    ),
  };
});
