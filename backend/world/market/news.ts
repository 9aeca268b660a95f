import type { NewsItem } from '@/trade/discover/store/newsSlice';
import { news } from '@backend/fixtures/news';
import type { World } from '@backend/world';

import { HOUR } from './hours';

const items = (world: World, web: (path: string) => string) =>
  news.map(({ hoursAgo, security, title }, index): NewsItem & { security: string } => {
    const [ticker = '', country = ''] = security.split(':');
    return {
      security,
      externalId: `news-${index}`,
      articleUrl: web(`/pages/news-${index}`),
      ticker,
      country,
      title,
      publisher: 'Example Markets',
      publishedAt: new Date(world.start - hoursAgo * HOUR).toISOString(),
      imageUrl: web(`/media/scene-news-${index}.svg`),
    };
  });

/** Newest first; of some securities only, when they are named. */
export const newsOf = (
  world: World,
  web: (path: string) => string,
  securities?: readonly string[],
): NewsItem[] =>
  items(world, web)
    .filter(({ security }) => securities?.includes(security) ?? true)
    .map(({ security: _, ...item }) => item);
