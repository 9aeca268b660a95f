import { GOTO_LINKS } from '@/constants/links';
import { REGIONS } from '@/constants/regions';
import { ActRoutes } from '@/constants/routes';
import {
  DailyPulseABTestingCategory,
  DailyPulseCategory,
  ExchangeEnum,
  FeedbackEnum,
} from '@/constants/trade';
import type { SecurityFigures } from '@/trade/baskets-stories/store/bundlesThunks';
import type { DailyPulseData } from '@/trade/baskets-stories/store/dailyPulseThunks';
import type {
  MarketingStory,
  StoryItem,
  StoryPage,
} from '@/trade/baskets-stories/store/storiesSlice';
import type { SmartBasketDetails, SmartBasketsAnswer } from '@/trade/discover/store/discoverThunks';
import { basketLimits, baskets, CASHBACK_PERCENTAGE } from '@backend/fixtures/baskets';
import { pricing } from '@backend/fixtures/pricing';
import { marketingStories, type PictureStory, stories } from '@backend/fixtures/stories';
import { ownAccount } from '@backend/http/own';
import { filled, listOf, number, oneOf, read, stockId, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import { drawBanner } from '@backend/pages/banner';
import { accountOf } from '@backend/world/brokerage/accounts';
import { assetOf } from '@backend/world/brokerage/assets';
import {
  basketRecord,
  basketStocks,
  bundleRecommendations,
} from '@backend/world/brokerage/basketRecords';
import {
  addBundle,
  bundlesOf,
  changeBundle,
  checkAccountReview,
  findBasket,
  findBundle,
  removeBundle,
} from '@backend/world/brokerage/bundles';
import { marketStory, portfolioStory } from '@backend/world/brokerage/dailyPulse';
import { pulseCards, pulseDate, readerOf } from '@backend/world/brokerage/pulseCards';
import type { Web } from '@backend/world/content/pictures';
import { figuresOf } from '@backend/world/market/returns';

const { get, post, put, del } = service('tavrel');

const storyPages = ({ id, pages }: Pick<PictureStory, 'id' | 'pages'>, web: Web) =>
  pages.map(({ cta }, index): StoryPage => ({
    id: `${id}-${index}`,
    read: false,
    imageUrl: web(`/stories/${id}/${index}`),
    ...(cta && { ctaText: cta.text, link: cta.link, type: 'REDIRECTION', color: 'BLUE' }),
  }));

service('backend').get('MARKETING_STORY', ({ path, web }): MarketingStory => {
  const story = marketingStories.find(({ id, type }) => id === path.id && type === path.type);
  if (!story) throw refuse(0, 'There is no such story.', { status: 404 });
  return { id: Number(story.id), stories: storyPages(story, web) };
});

get('STORIES', ({ web }): StoryItem[] =>
  stories.map(({ id, title, pages }) => ({
    id,
    title,
    thumbnailUrl: web(`/media/scene-${id}-tile.svg`),
    read: false,
    count: pages.length,
    stories: storyPages({ id, pages }, web),
  })),
);

get('DAILY_PULSE_STORIES', ({ world, customer, web }): StoryItem[] => [
  ...(customer.brokeragePortfolioId
    ? portfolioStory(world, accountOf(world, customer), GOTO_LINKS[ActRoutes.PORTFOLIO_SCREEN])
    : []),
  marketStory(world, web),
]);

service('web').get(
  '/stories/{{id}}/{{index}}',
  ({ path }) => {
    const story = [...stories, ...marketingStories].find(({ id }) => id === path.id);
    const page = story?.pages[Number(path.index)];
    if (!page) throw refuse(0, 'There is no such page.', { status: 404 });
    return new Response(drawBanner(page, 'page'), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
    });
  },
  { open: true },
);

// The daily pulse's cards

const CARDS_PER_PAGE = 3;

get('DAILY_PULSE', ({ world, customer, query }): DailyPulseData => {
  const { page, dailyPulseABTestingCategory: variant } = read(query, {
    page: number,
    dailyPulseABTestingCategory: oneOf(Object.values(DailyPulseABTestingCategory)),
  });
  if (!Number.isInteger(page) || page < 1) throw refuse(0, 'Pages are counted from 1.');
  const cards = pulseCards(world, customer, variant === DailyPulseABTestingCategory.CATEGORY_A);
  const start = (page - 1) * CARDS_PER_PAGE;
  return { date: pulseDate(world), cards: cards.slice(start, start + CARDS_PER_PAGE) };
});

post('DAILY_PULSE_FEEDBACK', ({ world, customer, body }) => {
  const { summaryId, feedback } = read(body, {
    category: oneOf(Object.values(DailyPulseCategory)),
    summaryId: text,
    date: text,
    feedback: oneOf(Object.values(FeedbackEnum)),
  });
  readerOf(world, customer).feedback.set(summaryId, feedback);
});

post('DAILY_PULSE_READ', ({ world, customer, path: { date } }) => {
  // A pulse that was opened before midnight may be marked after it.
  if (![pulseDate(world), pulseDate(world, 1)].includes(date))
    throw refuse(0, 'There is no pulse for this day.', { status: 404 });
  readerOf(world, customer).readDays.add(date);
});

// Baskets and bundles

get('SMART_BASKETS', (call): SmartBasketsAnswer => {
  const { world, customer, path, web } = call;
  const account = ownAccount(call, path.portfolioId);
  const markets = REGIONS[customer.region].markets.filter(
    (exchange) => !customer.excludedExchanges?.includes(exchange),
  );
  const readyMade = Object.entries(baskets)
    .filter(([, { exchange }]) => markets.includes(exchange))
    .map(([identifier, basket]) => basketRecord(world, web, identifier, basket));
  const own = bundlesOf(world, account.id).map((bundle) =>
    basketRecord(world, web, bundle.identifier, bundle),
  );
  return {
    baskets: [...readyMade, ...own],
    cashbackPercentage: CASHBACK_PERCENTAGE,
    basketMetaData: basketLimits,
  };
});

get('SMART_BASKET_DETAILS', (call): SmartBasketDetails => {
  const { world, path, web } = call;
  const basket = findBasket(world, ownAccount(call, path.portfolioId).id, path.basketIdentifier);
  const { minimum } = pricing[basket.exchange];
  return {
    basketDto: basketRecord(world, web, path.basketIdentifier, basket),
    securitiesInfo: basketStocks(world, basket),
    cashbackPercentage: CASHBACK_PERCENTAGE,
    feesForExchangeHavingFlatFeesForSmallOrderValue: minimum ? String(minimum) : null,
  };
});

get('CUSTOM_BUNDLE_STOCK_RECOMMENDATIONS', (call) =>
  bundleRecommendations(call.world, ownAccount(call, call.path.portfolioId)),
);

service('zentik').post('SECURITIES_DATA', ({ world, body }): SecurityFigures[] =>
  read(body, { tickers: listOf(stockId) }).tickers.map((id) => {
    const { ticker: symbol, country, security } = assetOf(id);
    return { ticker: { symbol, country }, ...figuresOf(world, security) };
  }),
);

const ticker = (value: unknown) => read(value, { symbol: text, country: text }).symbol;

function readBundle(call: Call) {
  const { portfolioId, composition, ...fields } = read(call.body, {
    portfolioId: text,
    name: filled,
    composition: listOf((part) => read(part, { ticker, percentage: number })),
    exchange: oneOf(Object.values(ExchangeEnum)),
  });
  const shares = composition.map((part) => [part.ticker, part.percentage]);
  const account = ownAccount(call, portfolioId).id;
  const bundle = { ...fields, composition: Object.fromEntries(shares) };
  if (Object.keys(bundle.composition).length < shares.length)
    throw refuse(0, 'Each stock can be in a basket only once.');
  checkAccountReview(call.customer, bundle);
  return { account, bundle };
}

post('CREATE_BUNDLE', (call) => {
  const { account, bundle } = readBundle(call);
  const added = addBundle(call.world, account, bundle);
  call.holdsWhile(() => bundlesOf(call.world, account).includes(added));
  return { basketIdentifier: added.identifier };
});

put('UPDATE_BUNDLE', (call) => {
  const { account, bundle } = readBundle(call);
  const { basketIdentifier } = call.path;
  changeBundle(call.world, account, findBundle(call.world, account, basketIdentifier), bundle);
  return { basketIdentifier };
});

del('DELETE_BUNDLE', (call) => {
  const { world, query, path } = call;
  const account = ownAccount(call, read(query, { portfolioId: text }).portfolioId).id;
  removeBundle(world, account, findBundle(world, account, path.basketIdentifier));
});
