/*
 * Turns the fixture articles into what the app reads: short items for lists, and one whole article
 * with further stories. Items carry an identifier as their address, and the lookup of a whole
 * article matches that same identifier. Publication times count back from the start of the world,
 * not from its clock, so they stay put when the clock moves on. The lists don't consult the
 * withdrawn ids; the lookup does.
 */
import { splitStockId } from '@/constants/security';
import type { NewsArticle, NewsItem } from '@/trade/discover/store/newsSlice';
import { type Article, news, PUBLISHER } from '@backend/fixtures/news';
import type { World } from '@backend/world';
import { pictureUrl, type Web } from '@backend/world/content/pictures';
import { part } from '@backend/world/core/part';

import { HOUR } from './hours';
import { securityRecord } from './records';
import { findSecurity } from './securities';

/** Ids of articles that the publisher has taken back, though lists still name them. */
export const withdrawnArticles = part(() => new Set<string>());

const identifierOf = ({ id }: Article) => `article:archive/${id}`;
const publishedAt = (world: World, { hoursAgo }: Article) =>
  new Date(world.start - hoursAgo * HOUR).toISOString();

/** The security that an article is shown with: one that the reader cares about, if it names one. */
const subjectOf = ({ securities }: Article, wanted: readonly string[] = []) =>
  securities.find((id) => wanted.includes(id)) ?? securities[0] ?? '';

function newsItem(world: World, web: Web, article: Article, wanted?: readonly string[]): NewsItem {
  const { ticker, exchange } = splitStockId(subjectOf(article, wanted));
  return {
    externalId: article.id,
    articleUrl: identifierOf(article),
    ticker,
    country: exchange,
    title: article.title,
    publisher: PUBLISHER,
    publishedAt: publishedAt(world, article),
    imageUrl: pictureUrl(web, article.picture, 'thumbnail'),
  };
}

/**
 * An empty list matches nothing, so newsOf gives no articles for it, but all of them when the list
 * is left out.
 */
const mentions = (article: Article, securities: readonly string[]) =>
  article.securities.some((id) => securities.includes(id));

/** Newest first; of some securities only, when they are named. */
export const newsOf = (world: World, web: Web, securities?: readonly string[]): NewsItem[] =>
  news
    .filter((article) => !securities || mentions(article, securities))
    .map((article) => newsItem(world, web, article, securities));

const MORE_NEWS = 5;

/** With further stories, those about the same securities first. */
export function findArticle(
  world: World,
  web: Web,
  identifier: string,
  stockId: string,
): NewsArticle | undefined {
  const article = news.find((one) => identifierOf(one) === identifier);
  if (!article || withdrawnArticles(world).has(article.id)) return undefined;
  // The asked stock is taken only if the article names it, otherwise the article's first one. A
  // subject that can't be found leaves tickerDetails undefined, and the article is still returned.
  const security = findSecurity(subjectOf(article, [stockId]));
  const [lead = '', ...tail] = article.paragraphs;
  const time = publishedAt(world, article);
  // 1 or 0, so that the difference puts related stories first. The sort is stable: within both
  // groups the order of the fixture stays.
  const isRelated = (one: Article) => Number(mentions(one, article.securities));
  return {
    title: article.title,
    publisherDetails: { name: PUBLISHER },
    tickerDetails: security && securityRecord(world, security),
    PublicationDate: time.slice(0, 10),
    PublicationTime: time,
    LeadParagraph: lead,
    TailParagraphs: tail.join('\n\n'),
    moreNews: news
      .filter((one) => one !== article)
      .toSorted((one, other) => isRelated(other) - isRelated(one))
      .slice(0, MORE_NEWS)
      .map((one) => newsItem(world, web, one, article.securities)),
  };
}
