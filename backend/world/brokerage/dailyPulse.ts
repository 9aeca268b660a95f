/*
 * Composes two stories for the app's daily pulse: one about the customer's own securities and one
 * about the markets. Prices come from security records, reduced by stockData to the fields a story
 * shows, and percentOf turns them into the day's move. The movers are ranked by the size of that
 * move, which decides who appears on the portfolio pages. Finally story numbers the pages and
 * marks everything unread.
 */
import { DERIVATIVE } from '@/constants/trade';
import type { StoryItem, StoryPage, TickerData } from '@/trade/baskets-stories/store/storiesSlice';
import type { World } from '@backend/world';
import { dateOf, DAY } from '@backend/world/market/hours';
import { newsOf } from '@backend/world/market/news';
import { securityRecord } from '@backend/world/market/records';
import { findSecurity, type Security } from '@backend/world/market/securities';

import type { BrokerageAccount } from './accounts';
import { heldPositions } from './positions';

/**
 * What differs between pages. The id and the read mark are added by story.
 */
type Page = Omit<StoryPage, 'id' | 'read'>;

const COUNT = 3;
const indexFunds = ['VOO:US', 'QQQ:US'];

/**
 * Takes the two prices under the names that stories use for them and leaves out the rest of the
 * record.
 */
export function stockData(world: World, security: Security) {
  const { ticker, exchange, currency, name, fractionable, ...prices } = securityRecord(
    world,
    security,
  );
  const { currentPrice: currPrice, lastClosingPrice: prevClose } = prices;
  return { ticker, exchange, currency, name, fractionable, currPrice, prevClose };
}

/**
 * A price of 110 after a close of 100 gives about 10, and 95 gives about -5.
 */
export const percentOf = ({ currPrice, prevClose }: TickerData) =>
  (currPrice / prevClose - 1) * 100;

/**
 * The word carries the direction and the number has no sign: -2.34 reads "fell by 2.3%". No change
 * at all counts as a rise of 0.0%.
 */
export function moveOf(stock: TickerData) {
  const percent = percentOf(stock);
  return `${stock.name} ${percent < 0 ? 'fell' : 'rose'} by ${Math.abs(percent).toFixed(1)}%`;
}

/** The customer's securities that moved most, in either direction. */
export const heldMovers = (world: World, account: BrokerageAccount) =>
  heldPositions(world, account)
    .filter(({ asset }) => asset.assetClass !== DERIVATIVE)
    .map(({ asset, since }) => ({ since, data: stockData(world, asset.security) }))
    .toSorted((one, other) => Math.abs(percentOf(other.data)) - Math.abs(percentOf(one.data)))
    .slice(0, COUNT);

/**
 * An id that isn't found turns into an empty list, which flatMap drops, so the rest are still
 * shown.
 */
export const indexData = (world: World) =>
  indexFunds.flatMap((id) => findSecurity(id) ?? []).map((fund) => stockData(world, fund));

/**
 * Page ids are made from the key and the position, such as "marketInsights-0", so moving a page
 * changes its id.
 */
const story = (
  key: StoryItem['dailyPulseKey'] & string,
  title: string,
  pages: Page[],
): StoryItem => ({
  id: key,
  title,
  thumbnailUrl: '',
  read: false,
  count: pages.length,
  dailyPulseKey: key,
  stories: pages.map((page, index) => ({ ...page, id: `${key}-${index}`, read: false })),
});

/** How the customer's own securities did today. Without any there is nothing to tell. */
export function portfolioStory(world: World, account: BrokerageAccount, holdingsLink: string) {
  // Contracts are left out of the movers, so an account that holds nothing else gets no story
  // either.
  const movers = heldMovers(world, account);
  const [first] = movers;
  if (!first) return [];
  const navigationTab = [{ displayText: 'View holdings', link: holdingsLink }];
  // The list is sorted by the size of the move, so the first entry is the one the last page can
  // call the biggest. The time since which it is held is divided into whole days for its date.
  return [
    story('portfolioinsights', 'Your day', [
      { dailyPulseCategory: 'PORTFOLIO_PERFORMANCE', navigationTab },
      {
        dailyPulseCategory: 'TOP_MOVERS',
        cardContentHeader: 'What moved most',
        tickerData: movers.map(({ data }) => data),
        navigationTab,
      },
      {
        dailyPulseCategory: 'INDIVIDUAL_TICKERS',
        cardContentHeader: moveOf(first.data),
        cardContent: 'It moved more than anything else that you hold.',
        sentiment: percentOf(first.data) < 0 ? 'NEGATIVE' : 'POSITIVE',
        tickerData: [first.data],
        lastBoughtDate: dateOf(Math.floor(first.since / DAY)),
        navigationTab: [],
      },
    ]),
  ];
}

/** The markets of the day. */
export function marketStory(world: World, web: (path: string) => string): StoryItem {
  // There may be no news. The second page is kept even so, just without a headline and publisher.
  const [latest] = newsOf(world, web);
  return story('marketInsights', 'Markets', [
    {
      dailyPulseCategory: 'BENCHMARK_INDEXES_PERFORMANCE',
      cardContentHeader: 'The markets today',
      tickerData: indexData(world),
      navigationTab: [],
    },
    {
      dailyPulseCategory: 'BENCHMARK_INDEXES_NEWS',
      cardContentHeader: latest?.title,
      cardContent: latest?.publisher,
      imageUrl: web('/media/scene-markets.svg'),
      navigationTab: [],
    },
  ]);
}
