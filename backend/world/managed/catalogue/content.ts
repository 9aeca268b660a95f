import type { TierEnum } from '@/constants/account';
import {
  CUSTOM_PORTFOLIO_TYPES,
  GUARANTEED_PORTFOLIO_TYPES,
  PORTFOLIO_TYPES,
  type PortfolioType,
} from '@/constants/portfolios';
import type {
  CatalogueEntry,
  Category,
  ContentReply,
  RiskRatingData,
  Tag,
} from '@/wealth/catalogue/store/records';
import {
  goals,
  type Offer,
  type Shelf,
  shelves,
  type Tag as TagName,
  type Text,
} from '@backend/fixtures/catalogue/offers';
import { advice } from '@backend/fixtures/content/videos';
import { riskRatings } from '@backend/fixtures/reference/labels';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { say, sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { tierOf } from '@backend/world/customer/tier';
import { lastDayOf, termRates } from '@backend/world/managed/guaranteed';
import { figuresOf, isSrsTypeTaken } from '@backend/world/managed/portfolios';
import { portfolioToday } from '@backend/world/managed/trading';
import { dateOf, DAY } from '@backend/world/market/hours';

import { cashYieldOf } from './cashYield';
import { cutoffLine, pastReturns, priceOfType } from './returns';

const tagLooks: Record<TagName, { text: Text } & Omit<Tag, 'label'>> = {
  popular: { text: ['Popular', '熱門'], bgColor: '#E4ECFC', color: '#183E8C' },
  free: { text: ['Free', '免費'], bgColor: '#DFF3EA', color: '#0E5C3F' },
  advanced: { text: ['Advanced', '進階'], bgColor: '#ECE9FA', color: '#3B3391' },
  new: { text: ['New', '最新'], bgColor: '#F7ECDA', color: '#6B4F24' },
};

/** Swings in percent a year up to which a rating goes. */
const LIMITS = [2, 6, 9, 15];
const ratingOf = (swing: number) => 1 + LIMITS.filter((limit) => swing > limit).length;

const YEARS = 5;
const PRINCIPAL = 10_000;

interface Shop {
  world: World;
  customer: Customer;
  tier: TierEnum;
  web: (path: string) => string;
}

const textFor =
  ({ customer }: Shop) =>
  (text: Text) =>
    sayText(customer, text);

const tagsOf = (shop: Shop, tag: TagName | undefined): Tag[] => {
  if (!tag) return [];
  const { text, ...look } = tagLooks[tag];
  return [{ label: textFor(shop)(text), ...look }];
};

/** What it has earned or may earn, pays out or guarantees. */
function figuresFor({ world, customer, tier }: Shop, type: PortfolioType): Partial<CatalogueEntry> {
  // A mix that isn't put together yet has none, and no day up to which they are counted.
  if (CUSTOM_PORTFOLIO_TYPES.includes(type)) return { cutoffDate: undefined };
  const { currency, payout, swing, protection } = figuresOf({ type });
  const a = (english: string, chinese: string) => say(customer, english, chinese);
  const perYear = (value: number | string) =>
    a(`<highlight>${value}%</highlight> a year`, `每年 <highlight>${value}%</highlight>`);
  if (GUARANTEED_PORTFOLIO_TYPES.includes(type)) {
    const rates = Object.entries(termRates(world, currency));
    return {
      guaranteedReturn: { value: perYear('{{value}}'), label: a('Guaranteed', '固定回報') },
      guaranteedReturns: Object.fromEntries(
        rates.map(([months, value]) => [
          months,
          {
            value,
            label: a(`${months} ${months === '1' ? 'month' : 'months'}`, `${months} 個月`),
            lockInPeriod: Number(months),
            days: lastDayOf(world, months) - portfolioToday(world),
          },
        ]),
      ),
      defaultMaturityPeriod: rates.at(-1)?.[0],
    };
  }
  const past = pastReturns(world, customer, priceOfType(world, type, tier));
  const inYears = (metric: 'annualized return' | 'cumulative return') =>
    Number(past[metric]?.find(({ period }) => period === YEARS)?.returns ?? 0);
  const grown = Math.round(PRINCIPAL * (1 + inYears('cumulative return') / 100));
  const money = (amount: number) => `${currency} ${amount.toLocaleString('en')}`;
  return {
    // Of cash, every other page says what it may earn.
    pastReturn:
      swing === 0
        ? {
            value: perYear(cashYieldOf(type, tier).projectedReturn),
            label: a('Projected return', '預計回報'),
          }
        : {
            value: perYear(inYears('annualized return').toFixed(2)),
            label: a('Past 5 years', '過去 5 年'),
          },
    ...(payout?.everyMonths === 1 && {
      monthlyPayoutTarget: { value: perYear(payout.rate), label: a('Payout target', '目標派息') },
    }),
    ...(payout?.everyMonths === 3 && {
      dividendYield: { value: perYear(payout.rate), label: a('Dividend yield', '股息率') },
    }),
    ...(protection && {
      upsideLabel: a(
        `Gains up to ${protection.cap}% a year are yours`,
        `每年最多賺取 ${protection.cap}% 升幅`,
      ),
    }),
    // Nobody knows what cash earned then.
    ...(swing > 0 && {
      example: a(
        `${money(PRINCIPAL)} invested 5 years ago would be ${money(grown)} today`,
        `5 年前投資 ${money(PRINCIPAL)}，今天價值 ${money(grown)}`,
      ),
    }),
  };
}

/** Of a fund for accredited investors. It takes money on every business day. */
function fundTerms(world: World, fundType: PortfolioType): Partial<CatalogueEntry> {
  const { minimum = 0, currency } = figuresOf({ type: fundType });
  let day = portfolioToday(world) + 1;
  while (new Date(day * DAY).getUTCDay() % 6 === 0) day += 1;
  return {
    fundType,
    minimumInvestment: { value: minimum, currency },
    subscriptionDate: dateOf(day),
  };
}

/** The advisers' video on how portfolios are built. It says nothing about cash. */
function videoFor({ customer, web }: Shop, type: PortfolioType): CatalogueEntry['video'] {
  const [video] = advice;
  if (!video || figuresOf({ type }).swing === 0) return undefined;
  return {
    title: say(customer, video.title.en, video.title.zh),
    url: web(`/watch?v=${video.code}`),
  };
}

function entryOf(shop: Shop, { type, text, tag, group, srs, nudge }: Offer): CatalogueEntry {
  const { customer, web, world } = shop;
  const t = textFor(shop);
  const listed = portfolioNames[customer.region].find((one) => (one.theme ?? one.type) === type);
  const name = listed ? say(customer, listed.name, listed.chinese ?? listed.name) : type;
  const riskRating = ratingOf(figuresOf({ type }).swing);
  const tags = tagsOf(shop, tag);
  const srsTag = { label: 'SRS', bgColor: '#DCEBF0', color: '#14566B' };
  return {
    portfolioType: type,
    parentGroupKey: group,
    title: name,
    cardTitle: name,
    description: t(text),
    nudgeText: nudge && t(nudge),
    tags: srs ? [...tags, srsTag] : tags,
    tag: { ...(tag && { [tag]: true }), isSrsEnabled: srs !== undefined },
    topCarouselConfig: {
      backgroundImgUrl: web(`/catalogue/ground/${type}`),
      tags,
    },
    config: [
      { type, fundSource: 'CASH', tags: [], isPortfolioCreationDisabled: false },
      ...(srs
        ? [
            {
              type: srs,
              fundSource: 'SRS' as const,
              tags: [],
              isPortfolioCreationDisabled: isSrsTypeTaken(world, customer, srs),
            },
          ]
        : []),
    ],
    isPortfolioCreationDisabled: false,
    riskRating,
    riskConfig: { imgUrl: web(`/catalogue/risk/${riskRating}`) },
    cutoffDate: cutoffLine(world, customer),
    video: videoFor(shop, type),
    ...figuresFor(shop, type),
    ...(type === PORTFOLIO_TYPES.ACCREDITED_INVESTORS_USD &&
      fundTerms(world, listed?.theme ?? type)),
  };
}

function categoryOf(shop: Shop, shelf: Shelf): Category {
  const t = textFor(shop);
  const { key, category, title, text, tag, groups, disclaimer, partner, isGuarded, offers } = shelf;
  return {
    key,
    category,
    title: t(title),
    description: t(text),
    tag: tag && { [tag]: true },
    ...(partner && {
      meta: { [t(partner.caption)]: shop.web(`/catalogue/logo/${partner.name}`) },
      showLogoInSameLine: true,
    }),
    advisoryDisclaimerDetails: disclaimer && { text: t(disclaimer) },
    showCategoryNudge: Boolean(isGuarded) && shop.customer.accreditation !== 'APPROVED',
    subPortfolioCategories: groups?.map((group) => ({
      key: group.key,
      title: t(group.title),
      description: t(group.text),
    })),
    portfolios: offers.map((offer) => entryOf(shop, offer)),
  };
}

export const ratingTexts: Text[] = [
  ['Hardly any ups and downs.', '價格甚少波動。'],
  ['May fall a little in a bad year.', '市況欠佳時或會輕微下跌。'],
  ['May fall by a tenth in a bad year.', '市況欠佳時或會下跌一成。'],
  ['May fall by a fifth in a bad year.', '市況欠佳時或會下跌兩成。'],
  ['May fall by a third or more in a bad year.', '市況欠佳時或會下跌三成或以上。'],
];

function riskRatingData(shop: Shop): RiskRatingData {
  const t = textFor(shop);
  return {
    title: t(['Risk ratings', '風險評級']),
    description: t([
      'A rating says how much the value of a portfolio goes up and down.',
      '評級反映投資組合價值的波動幅度。',
    ]),
    ratings: ratingTexts.map((text, index) => {
      const rating = index + 1;
      const label = riskRatings[rating];
      return {
        rating,
        title: label ? t([label.english, label.chinese]) : '',
        description: t(text),
        imgUrl: shop.web(`/catalogue/risk/${rating}`),
      };
    }),
  };
}

/** What a customer can choose from; `cash` and `managed` are the two product lines. */
export function catalogueFor(
  world: World,
  customer: Customer,
  web: (path: string) => string,
  line?: 'cash' | 'managed',
): ContentReply {
  const shop = { world, customer, tier: tierOf(world, customer), web };
  const own = shelves[customer.region];
  const data = (line ? own[line] : [...own.managed, ...own.cash]).map((one) =>
    categoryOf(shop, one),
  );
  const entries = data.flatMap(({ portfolios }) => portfolios ?? []);
  const t = textFor(shop);
  const risks = riskRatingData(shop);
  return {
    data,
    dataV2: data,
    goalBasedData: goals.flatMap(({ key, title, text, types }) => {
      const portfolios = types.flatMap(
        (type) => entries.find(({ portfolioType }) => portfolioType === type) ?? [],
      );
      const goal = { key, category: key, title: t(title), description: t(text), portfolios };
      return portfolios.length > 0 ? [goal] : [];
    }),
    riskRatingData: risks,
    riskRatingDescriptions: Object.fromEntries(
      risks.ratings.map(({ rating, title }) => [rating, title]),
    ),
  };
}
