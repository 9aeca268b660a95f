import { APP_ID, APP_STORE_ID } from '@/constants/build';
import { type Country, DEFAULT_COUNTRY } from '@/constants/countries';
import { DYNAMIC_LINK_PREFIXES, SITE_URL, URL_PREFIXES_BY_REGION } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { getAllUrlParams } from '@/utils/url';

const GOTO = '/goto/';
export const isGotoLink = (url: string) => url.startsWith(GOTO);

/** Whether `url` continues `start` with a segment or a query of its own: "/promotion" isn't below "/promo". */
export const isBelow = (url: string, start: string) =>
  url.startsWith(start) && (start.endsWith('/') || /^(?:[/?#]|$)/.test(url.slice(start.length)));

/** Nothing for links that hold in every region. */
export const getRegionOfPrefix = (prefix: string): Country | undefined =>
  URL_PREFIXES_BY_REGION.find(({ urls }) => urls.includes(prefix))?.country;

function decode(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

export type LinkParams = Record<string, string | string[]>;

/** The first segment, and the query, where a repeated key gives a list. */
export function getDeepLinkPathAndParams(url: string): { path: string; params: LinkParams } {
  const [address = '', query = ''] = url.split('?');
  const path = address.split('/').find(Boolean) ?? '';
  const search = new URLSearchParams(query);
  const values = [...new Set(search.keys())].map((key) => {
    const [first = '', ...more] = search.getAll(key);
    return [key, more.length > 0 ? [first, ...more] : first] as const;
  });
  return { path: decode(path), params: Object.fromEntries(values) };
}

export function getDeepLinkProductFromPath(url: string): ProductEnum {
  if (url.startsWith('/trade/')) return ProductEnum.ACTIVE_TRADING;
  if (!url.includes(GOTO)) return ProductEnum.WEALTH;
  const { isAt, isOneOvra } = getAllUrlParams(url);
  if (isAt === 'true') return ProductEnum.ACTIVE_TRADING;
  return isOneOvra === 'true' ? ProductEnum.ONEOVRA : ProductEnum.WEALTH;
}

/** Of a goto link. */
export const getScreenName = (url: string) => url.replace(GOTO, '').split('?')[0] ?? '';

/** The rest may be a code, a token or somebody's portfolio. */
const HARMLESS = /^(?:isLoginRequired|isAt|isOneOvra|utm_\w+)$/;

/** A link as analytics and crash reports may have it: its values are left out. */
export const describeLink = (url: string) =>
  url
    .replace(/#.*$/s, '')
    .replace(/([?&])([^=&?]*)=[^&?]*/g, (all, sign: string, name: string) =>
      HARMLESS.test(name) ? all : `${sign}${name}=*`,
    );

/** @public */
export const getDynamicLinkBaseUrl = (country: Country) =>
  country === DEFAULT_COUNTRY ? SITE_URL : `${SITE_URL}/${country}`;

/** What the dynamic-link service needs to make a link. Test builds are set to a link domain of their own. @public */
export const getDynamicLinkParams = (
  link: string,
  androidMinVersionCode: string,
  iosMinimumVersion: string,
) => ({
  link,
  domainUriPrefix: DYNAMIC_LINK_PREFIXES[0],
  android: { packageName: APP_ID, minimumVersion: androidMinVersionCode },
  ios: { bundleId: APP_ID, appStoreId: APP_STORE_ID, minimumVersion: iosMinimumVersion },
});
