import type { Country } from '@/constants/countries';
import { ATTRIBUTION_PREFIXES, URL_PREFIXES_BY_REGION } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';

/** Opens the article in the app of whoever gets it, after their login. */
export function getArticleLink(country: Country, articleUrl: string, stockId = '') {
  const region = URL_PREFIXES_BY_REGION.find((one) => one.country === country);
  const prefix =
    region?.urls.find((url) => ATTRIBUTION_PREFIXES.includes(url)) ?? ATTRIBUTION_PREFIXES[0];
  const article = `articleUrl=${encodeURIComponent(articleUrl)}&stockId=${encodeURIComponent(stockId)}`;
  const target = `/${ActRoutes.NEWS_DETAILS}?${article}&isLoginRequired=true&isAt=true`;
  return `${prefix}?screenData=${encodeURIComponent(target)}`;
}
