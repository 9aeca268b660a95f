import { COUNTRIES, type Country, CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { currencySign } from '@/localisation/amounts';

/** Schemes, documents and services of a region, as its customers know them. */
const OWN: Record<Country, string> = {
  [COUNTRIES.SG]:
    'SRS|Supplementary Retirement|CPF|公積金|CDP|NRIC|Singpass|MyInfo|PayNow|e?GIRO|UEN|MAS|SGX|[Aa]ccredited investors?|認可投資者',
  [COUNTRIES.HK]: 'HKID|SFC|香港身份證',
  [COUNTRIES.AU]: 'BSB|ASX|Medicare|[Ss]uperannuation',
};
/** What belongs to a product line. "No brokerage account" is no promise of one. */
const LINES: Partial<Record<ProductEnum, string>> = {
  [ProductEnum.WEALTH]: 'Plova|Rendo|[Mm]anaged portfolios?|[Cc]ash management|tier',
  [ProductEnum.ACTIVE_TRADING]: '[Bb]uying power|Options trading|[Yy]our brokerage account',
};

const regions = Object.values(COUNTRIES);

function patternOf(country: Country): RegExp {
  const { products, currencies } = REGIONS[country];
  const money = Object.values(CURRENCIES)
    .filter((code) => !currencies.includes(code))
    .flatMap((code) => [code, currencySign[code].replace('$', '\\$')]);
  const schemes = regions.filter((other) => other !== country).map((other) => OWN[other]);
  const lines = Object.entries(LINES)
    .filter(([line]) => !products.includes(line as ProductEnum))
    .map(([, words]) => words);
  return new RegExp(`(?<![A-Za-z])(${[...money, ...schemes, ...lines].join('|')})(?![A-Za-z])`);
}
const patterns = new Map(regions.map((country) => [country, patternOf(country)]));

/** The first text that names what there isn't in the region. Singapore has both product lines, and customers abroad. */
export const findForeignWord = (texts: string[], country: Country) =>
  country === COUNTRIES.SG ? undefined : texts.find((text) => patterns.get(country)?.test(text));
