import type { EtfRecord, EtfTraits } from '@/wealth/catalogue/store/records';
import { fundContents } from '@backend/fixtures/catalogue/fundContents';
import { categories, fundProfiles, geographies } from '@backend/fixtures/catalogue/fundProfiles';
import { funds } from '@backend/fixtures/catalogue/funds';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { random } from '@backend/world/core/random';
import type { Customer } from '@backend/world/customer/customers';

import { labelOf, lookThrough, sectorsOf } from './holdings';
import { fundReturns } from './returns';

/** For whom funds are described, and how. */
export interface Reader {
  world: World;
  customer: Customer;
  web: (path: string) => string;
  /** Themes and custom mixes show the traits of their ETFs, the other portfolios a description. */
  hasTraits: boolean;
}

export const classOf = (symbol: string) => funds[symbol]?.assetClass ?? 'equity';

/** Made up, under a country code that no country has, so that it names no real security. */
const isinOf = (symbol: string) =>
  `XX${String(Math.floor(random(0, 'isin', symbol) * 1e10)).padStart(10, '0')}`;

/** From this share on a fund is counted to its largest sector. */
const MAIN_SECTOR = 50;

function headingOf(customer: Customer, symbol: string): string {
  const category = fundProfiles[symbol]?.category;
  return category
    ? sayText(customer, categories[category])
    : labelOf(customer, classOf(symbol)).name;
}

export function traitsOf(customer: Customer, symbol: string): EtfTraits {
  const { category, geography = 'global', tags = [] } = fundProfiles[symbol] ?? {};
  const [largest] = sectorsOf({ [symbol]: 100 });
  return {
    assetClass: classOf(symbol),
    category: category ? [category] : [],
    riskScore: fundContents[symbol]?.riskScore ?? 3,
    geography: sayText(customer, geographies[geography]),
    sector:
      largest && largest.percentage >= MAIN_SECTOR
        ? labelOf(customer, largest.name).name
        : say(customer, 'Many sectors', '多元行業'),
    classification: headingOf(customer, symbol),
    tags,
  };
}

const compact = (locale: string) =>
  new Intl.NumberFormat(locale, { notation: 'compact', maximumFractionDigits: 1 });
const sizes = { english: compact('en'), chinese: compact('zh-HK') };

function figuresOfFund(customer: Customer, symbol: string): Partial<EtfRecord> {
  const { dividend = 0, facts } = fundProfiles[symbol] ?? {};
  const [expenseRatio, size, holdingsCount] = facts ?? [];
  return {
    ...(dividend > 0 && {
      dividendYield: dividend,
      dividendFrequency: ['bonds', 'cash'].includes(classOf(symbol))
        ? say(customer, 'Monthly', '每月')
        : say(customer, 'Quarterly', '每季'),
    }),
    ...(size && {
      expenseRatio,
      fundSize: say(
        customer,
        `USD ${sizes.english.format(size)}`,
        `${sizes.chinese.format(size)}美元`,
      ),
      holdingsCount,
    }),
  };
}

export function etfRecord(
  { world, customer, web, hasTraits }: Reader,
  symbol: string,
  share?: number,
): EtfRecord {
  const { name = symbol, chinese = name } = funds[symbol] ?? {};
  const objective = sayText(customer, fundProfiles[symbol]?.objective ?? ['']);
  const file = symbol.toLowerCase();
  return {
    symbol,
    name: say(customer, name, chinese),
    subCategory: headingOf(customer, symbol),
    ISIN: isinOf(symbol),
    objective,
    ...(hasTraits
      ? { details: traitsOf(customer, symbol), holdings: lookThrough(customer, { [symbol]: 100 }) }
      : { details: [{ text: objective }] }),
    ...figuresOfFund(customer, symbol),
    pastPerformance: fundReturns(world, customer, symbol),
    percentageOfPortfolio: share,
    docs: [
      {
        title: say(customer, 'Fact sheet', '資料便覽'),
        url: web(`/documents/fact-sheet-${file}.pdf`),
      },
      { title: say(customer, 'Prospectus', '基金章程'), url: `/documents/prospectus-${file}.pdf` },
    ],
  };
}
