/*
 * Joins hand-picked collections with one for each sector of an exchange, and turns them into what
 * the app shows. The list is built once, when the module loads, and is the same for all worlds;
 * only the tickers have been looked up by then. Returns, news and security records depend on a
 * world, so they are worked out anew on each call, in short form for the groups of an exchange and
 * in full for a single collection.
 */
import { CollectionTypeEnum } from '@/constants/discover';
import { ExchangeEnum } from '@/constants/trade';
import type {
  Collection as CollectionRecord,
  CollectionGroup,
  CollectionSummary,
} from '@/trade/discover/store/discoverSlice';
import { type CollectionText, editedCollections, sectors } from '@backend/fixtures/collections';
import type { World } from '@backend/world';
import { pictureUrl, type Web } from '@backend/world/content/pictures';

import { dateOf, DAY } from './hours';
import { newsOf } from './news';
import { securityRecord } from './records';
import { yearlyReturn } from './returns';
import { allSecurities, findSecurity, has, type Security } from './securities';

export interface Collection extends Omit<CollectionText, 'tickers'> {
  /** "us-theme-cloud-computing" */
  id: string;
  exchange: ExchangeEnum;
  securities: Security[];
}

/**
 * A sector with fewer than two securities on the exchange gets no collection. The name and
 * category are set after the spread, so they win over fields of the same name in the fixture.
 */
const sectorsOf = (exchange: ExchangeEnum): CollectionText[] =>
  Object.entries(sectors)
    .map(([name, sector]) => ({
      ...sector,
      category: CollectionTypeEnum.SECTOR,
      name,
      tickers: allSecurities
        .filter((one) => one.country === exchange && one.sector === name)
        .map(({ ticker }) => ticker),
    }))
    .filter(({ tickers }) => tickers.length > 1);

function collectionOf(exchange: ExchangeEnum, { tickers, ...text }: CollectionText): Collection {
  // Each run of other characters becomes one hyphen, digits included, so names within a category
  // must differ in more than their digits to keep ids apart.
  const id = `${exchange} ${text.category} ${text.name}`.toLowerCase().replace(/[^a-z]+/g, '-');
  const securities = tickers.map((ticker) => {
    const security = findSecurity(`${ticker}:${exchange}`);
    // Thrown while the module loads, since the list is built then: a wrong ticker stops the start
    // instead of leaving a gap in a collection.
    if (!security) throw new Error(`The collection ${id} names ${ticker}, which isn't listed`);
    return security;
  });
  return { ...text, id, exchange, securities };
}

/** UCITS funds have a page of their own. */
export const allCollections: readonly Collection[] = Object.values(ExchangeEnum)
  .filter((exchange) => exchange !== ExchangeEnum.UCITS)
  .flatMap((exchange) =>
    [...(editedCollections[exchange] ?? []), ...sectorsOf(exchange)].map((text) =>
      collectionOf(exchange, text),
    ),
  );

const LOGOS = 3;
/** These are shown with their securities beside them. */
const unfolded: CollectionTypeEnum[] = [CollectionTypeEnum.SECTOR, CollectionTypeEnum.CRYPTO_ETFS];

function summaryOf(world: World, web: Web, collection: Collection): CollectionSummary {
  const { id, name, category, picture, securities, tag } = collection;
  // Counted from the start of the world and not from its clock, so the four weeks of a tag stay
  // put while time moves on.
  const firstDay = Math.floor(world.start / DAY);
  // The metric is the plain mean, in which each security counts the same whatever its size. It
  // needs at least one security, as the sum is divided by their number.
  const returns = securities.reduce((sum, one) => sum + yearlyReturn(world, one, 1), 0);
  const shape = category === CollectionTypeEnum.MARKET_VIEW ? 'poster' : 'cover';
  return {
    id,
    name,
    imageUrl: pictureUrl(web, picture, shape),
    metric: Number((returns / securities.length).toFixed(2)),
    metricDescription: '1Y return',
    logoTickers: securities
      .slice(0, LOGOS)
      .map(({ ticker, country }) => ({ symbol: ticker, country })),
    count: securities.length,
    ...(tag && {
      tag,
      tagValidityStartDate: dateOf(firstDay - 7),
      tagValidityEndDate: dateOf(firstDay + 21),
    }),
    ...(unfolded.includes(category) && {
      stocks: securities.map((one) => securityRecord(world, one)),
    }),
  };
}

export const collectionGroups = (world: World, web: Web, exchange: ExchangeEnum) =>
  Object.values(CollectionTypeEnum).flatMap((category): CollectionGroup[] => {
    // Groups come in the order in which the enum lists its categories, and a category without
    // collections on this exchange is left out.
    const customCollectionsList = allCollections
      .filter((one) => one.exchange === exchange && one.category === category)
      .map((one) => summaryOf(world, web, one));
    return customCollectionsList.length > 0 ? [{ category, customCollectionsList }] : [];
  });

/** How much each security counts, by the title of the composition. The root keeps a giant from taking all. */
const weightings: Record<string, (security: Security) => number> = {
  'Equal weight': () => 1,
  'By size': ({ value }) => Math.sqrt(value),
};

/** Whole percentages that add up to 100: what rounding down leaves goes to the largest remainders. */
function sharesOf(weights: readonly number[]): number[] {
  // The weights must add up to more than zero. Three equal ones give 33.33 each, rounded down to
  // 99 together, so one point is left; sorting keeps the order of equal remainders, and the result
  // is 34, 33, 33.
  const total = weights.reduce((sum, weight) => sum + weight, 0);
  const exact = weights.map((weight) => (weight / total) * 100);
  const left = 100 - exact.reduce((sum, share) => sum + Math.floor(share), 0);
  const favoured = [...exact.entries()]
    .toSorted(([, one], [, other]) => (other % 1) - (one % 1))
    .slice(0, left)
    .map(([index]) => index);
  return exact.map((share, index) => Math.floor(share) + Number(favoured.includes(index)));
}

/** Open to everybody, and in America, where baskets start small, sold in fractions. */
const fitsBasket = (security: Security) =>
  !has(security, 'REVIEW') && (security.country !== ExchangeEnum.US || security.lot < 1);

/**
 * Securities that don't fit a basket are dropped before the weighing, so the percentages add up to
 * 100 among the rest. With fewer than two left there is nothing to divide.
 */
function compositionsOf(world: World, { securities }: Collection) {
  const parts = securities.filter(fitsBasket);
  if (parts.length < 2) return [];
  return Object.entries(weightings).map(([title, weightOf]) => {
    // By size, values of 100 and 400 weigh 10 and 20, which makes 33 and 67 percent. Shares keep
    // the order of the parts, so the index pairs them.
    const shares = sharesOf(parts.map(weightOf));
    return {
      title,
      stocks: parts.map((one, i) => ({
        ...securityRecord(world, one),
        percentage: shares[i] ?? 0,
      })),
    };
  });
}

export function collectionRecord(world: World, web: Web, collection: Collection): CollectionRecord {
  const { id, name, category, exchange, description, picture, securities } = collection;
  const stockIds = securities.map((one) => one.id);
  return {
    id,
    name,
    category,
    exchange,
    description,
    imageUrl: pictureUrl(web, picture, 'cover'),
    stocks: securities.map((one) => securityRecord(world, one)),
    news: newsOf(world, web, stockIds),
    compositions: compositionsOf(world, collection),
  };
}
