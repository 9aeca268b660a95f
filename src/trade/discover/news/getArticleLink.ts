import { IS_BUILD_FOR_STORE } from '@/constants/build';
import type { Country } from '@/constants/countries';
import {
  ONELINK_URL_PREFIXES,
  PROD_ONELINK_URL_PREFIXES,
  URL_PREFIXES_BY_REGION,
} from '@/constants/links';
import { ActRoutes } from '@/constants/routes';

const attributionPrefixes = IS_BUILD_FOR_STORE ? PROD_ONELINK_URL_PREFIXES : ONELINK_URL_PREFIXES;

/** Opens the article in the app of whoever gets it, after their login. */
export function getArticleLink(country: Country, articleUrl: string, stockId = '') {
  const region = URL_PREFIXES_BY_REGION.find((one) => one.country === country);
  const prefix =
    region?.urls.find((url) => attributionPrefixes.includes(url)) ?? attributionPrefixes[0];
  const article = `articleUrl=${encodeURIComponent(articleUrl)}&stockId=${encodeURIComponent(stockId)}`;
  const target = `/${ActRoutes.NEWS_DETAILS}?${article}&isLoginRequired=true&isAt=true`;
  return `${prefix}?screenData=${encodeURIComponent(target)}`;
}
