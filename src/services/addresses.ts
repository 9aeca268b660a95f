import { type Language, LANGUAGES } from '@/constants/countries';
import { APP_BASE_URL } from '@/constants/links';

/** Puts parameters behind those that an address has already, and before the place on the page that it names. */
export function addParameters(url: string, parameters: string): string {
  const [address = '', ...place] = url.split('#');
  const query = `${address}${address.includes('?') ? '&' : '?'}${parameters}`;
  return [query, ...place].join('#');
}

/** Adds to the path of an address, whatever stands behind it. */
export const addToPath = (url: string, segment: string) =>
  url.replace(/\/?(?=[?#]|$)/, `/${encodeURIComponent(segment)}`);

export const isPdfAddress = (url: string) => /\.pdf(?:[?#]|$)/i.test(url);

function parse(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

const segmentsOf = ({ pathname }: URL) => pathname.split('/').filter(Boolean);

/**
 * Whether an address lies on the same host as the other one, at its path or below. Comparing the texts would let
 * anybody in who puts our address into a query or at the start of a host name.
 */
export function isWithin(url: string, base: string): boolean {
  const [inner, outer] = [parse(url), parse(base)];
  if (!inner || !outer || inner.protocol !== outer.protocol || inner.host !== outer.host)
    return false;
  const path = segmentsOf(inner);
  return segmentsOf(outer).every((segment, index) => segment === path[index]);
}

/** The page itself with another query, what lies below it, and what it lies below. */
export const isSamePage = (url: string, page: string) => isWithin(url, page) || isWithin(page, url);

/** Pages of ours are in English unless their address asks for another language. */
export const inLanguage = (url: string, language: Language) =>
  language === LANGUAGES.ENGLISH || !isWithin(url, APP_BASE_URL) || /[?&]language=/.test(url)
    ? url
    : addParameters(url, `language=${language}`);
