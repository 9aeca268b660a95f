import { GOTO_LINKS } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import type { DailyPulseSentimentEnum, FeedbackEnum } from '@/constants/trade';
import type {
  DailyPulseCardData,
  DailyPulseNavigationTab,
} from '@/trade/baskets-stories/store/dailyPulseThunks';
import type { TickerData } from '@/trade/baskets-stories/store/storiesSlice';
import type { World } from '@backend/world';
import { part } from '@backend/world/core/part';
import type { Customer } from '@backend/world/customer/customers';
import { dateOf, DAY } from '@backend/world/market/hours';
import { movers } from '@backend/world/market/movers';
import { findSecurity } from '@backend/world/market/securities';

import { accountOf } from './accounts';
import { heldMovers, indexData, moveOf, percentOf, stockData } from './dailyPulse';
import { worthOf } from './worth';

type Card = Omit<DailyPulseCardData, 'summaryId'>;

interface Reader {
  readDays: Set<string>;
  /** By summary. */
  feedback: Map<string, FeedbackEnum>;
}

const readers = part(() => new Map<Customer['id'], Reader>());

export function readerOf(world: World, { id }: Customer): Reader {
  const reader = readers(world).get(id) ?? { readDays: new Set(), feedback: new Map() };
  readers(world).set(id, reader);
  return reader;
}

export const pulseDate = (world: World, daysAgo = 0) =>
  dateOf(Math.floor(world.clock.now() / DAY) - daysAgo);

/** In percent. Less than this is no news. */
const CALM = 0.1;

function sentimentOf(percent: number): DailyPulseSentimentEnum {
  if (Math.abs(percent) < CALM) return 'NEUTRAL';
  return percent > 0 ? 'POSITIVE' : 'NEGATIVE';
}

const linkTo = (displayText: string, link: string): DailyPulseNavigationTab => ({
  displayText,
  link,
  toBeHighlighted: false,
  moveToNextPage: false,
});

function holdingCards(world: World, customer: Customer): Card[] {
  if (!customer.brokeragePortfolioId) return [];
  const account = accountOf(world, customer);
  const tickerData = heldMovers(world, account).map(({ data }) => data);
  const [first] = tickerData;
  if (!first) return [];
  const { total, invested, oneDayChange } = worthOf(world, account, 'USD');
  return [
    {
      dailyPulseCategory: 'TOP_MOVERS',
      header: 'Your portfolio',
      nav: total.round(2).toNumber(),
      oneDayChangeInPortfolio: oneDayChange.round(2).toNumber(),
      sentiment: sentimentOf((oneDayChange.toNumber() / invested.toNumber()) * 100),
      title: 'What moved most',
      description: 'Your largest moves of the day.',
      tickerData,
      navigationTab: [linkTo('View holdings', GOTO_LINKS[ActRoutes.PORTFOLIO_SCREEN])],
    },
    {
      dailyPulseCategory: 'INDIVIDUAL_TICKERS',
      header: 'A closer look',
      sentiment: sentimentOf(percentOf(first)),
      title: moveOf(first),
      description:
        'It moved more than anything else that you hold. A single day says little about a company: see its news and figures before you act.',
      tickerData: [first],
    },
  ];
}

const averageOf = (stocks: TickerData[]) =>
  stocks.reduce((total, stock) => total + percentOf(stock), 0) / stocks.length;

function marketCards(world: World): Card[] {
  const funds = indexData(world);
  const extremes = (['GAINERS', 'LOSERS'] as const)
    .flatMap((category) => movers(world, category, ['US'], 1))
    .flatMap(({ ticker }) => findSecurity(`${ticker}:US`) ?? []);
  return [
    {
      dailyPulseCategory: 'BENCHMARK_INDEXES',
      header: 'The markets',
      sentiment: sentimentOf(averageOf(funds)),
      title: 'The markets today',
      description: 'These funds follow the largest US companies, and so the market as a whole.',
      tickerData: funds,
    },
    {
      dailyPulseCategory: 'MARKET_MOVERS',
      header: 'Market movers',
      title: 'Furthest up, furthest down',
      description: 'The two ends of the US market, against their last close.',
      tickerData: extremes.map((security) => stockData(world, security)),
      navigationTab: [linkTo('All movers', GOTO_LINKS[ActRoutes.DAILY_TOP_MOVERS])],
    },
  ];
}

function closingCard(world: World, { readDays }: Reader, covered: Card[]): Card {
  const days = [2, 1, 0].map((daysAgo) => pulseDate(world, daysAgo));
  return {
    dailyPulseCategory: 'FEEDBACK',
    header: 'That’s all for today',
    title: 'You’re up to date',
    description: 'Come back tomorrow for the next pulse.',
    tickerData: [],
    tracker: {
      dates: days.map((day) => ({ first: day, second: readDays.has(day) })),
      checkedItems: covered.flatMap(({ header }) => header ?? []),
    },
  };
}

const back = { displayText: 'Previous', toBeHighlighted: false, moveToNextPage: false };

/** In a deck each card leads on; beside that stands its own link, or else the way back. */
function deckButtons({ navigationTab, dailyPulseCategory }: Card, index: number) {
  const displayText = dailyPulseCategory === 'FEEDBACK' ? 'Done' : 'Next';
  return [
    ...(navigationTab ?? (index > 0 ? [back] : [])),
    { displayText, toBeHighlighted: true, moveToNextPage: true },
  ];
}

/** All cards of the day: the customer's own securities first, then the markets. */
export function pulseCards(world: World, customer: Customer, isDeck: boolean) {
  const reader = readerOf(world, customer);
  const covered = [...holdingCards(world, customer), ...marketCards(world)];
  return [...covered, closingCard(world, reader, covered)].map(
    (card, index): DailyPulseCardData => {
      const summaryId = `${pulseDate(world)}-${card.dailyPulseCategory}`;
      const navigationTab = isDeck ? deckButtons(card, index) : card.navigationTab;
      return { ...card, summaryId, navigationTab, feedback: reader.feedback.get(summaryId) };
    },
  );
}
