/*
 * Holds the pages for beginners in English and Chinese, and the links that lead through them. Fees
 * and minimums are written into the texts from the shared constants when the module loads, so the
 * pages follow those figures without being edited. `lessonLinks` runs per request of a page
 * instead: it takes the order from `lessons`, the titles from `learnPages`, and leaves out what a
 * region without a brokerage has no use for. Bodies and links are HTML already, so whoever prints
 * them must not escape them.
 */
import { TierEnum } from '@/constants/account';
import { type Country, CURRENCIES } from '@/constants/countries';
import { MANAGEMENT_FEES, TIER_MINIMUMS } from '@/constants/fees';
import { ProductEnum } from '@/constants/products';
import { REGIONS } from '@/constants/regions';
import { fundFees } from '@backend/fixtures/catalogue/fundProfiles';
import { chineseTiers, pricing } from '@backend/fixtures/pricing';
import { currencySigns } from '@backend/world/core/money';

import type { PageText } from './portfolioPages';

/**
 * `rate` is printed right before a percent sign, so it must be a percentage and not a fraction:
 * 0.5 reads as 0.5%. `minimum` is in US dollars.
 */
const { rate, minimum, freeTrades } = pricing.US;
/**
 * Percentages too, and the same range appears on both tier pages.
 */
const { lowest, highest } = fundFees;

/** What a region's managed portfolios cost. */
function tiersPage(currency: 'SGD' | 'HKD'): PageText {
  // The currency picks the introduction in both languages at once. The parameter's type allows
  // just the two keys, so another currency needs an entry here before it compiles.
  const { en, zh } = {
    SGD: {
      en: 'Your tier goes by everything that you hold with us: managed portfolios, brokerage holdings and cash.',
      zh: '客戶級別按你在本公司的全部資產釐定，包括全權管理組合、證券及現金。',
    },
    HKD: {
      en: 'Your tier goes by everything that you hold with us. We charge nothing for cash management.',
      zh: '客戶級別按你在本公司的全部資產釐定。現金管理不收取管理費。',
    },
  }[currency];
  // The lowest tier is put in front with a minimum of 0, and a minimum of 0 becomes an empty
  // `from`. Others get the currency's sign and grouped digits: 100000 ends in 100,000, in the
  // Chinese text as well.
  const tiers = [{ tier: TierEnum.BLUE, SGD: 0, HKD: 0 }, ...TIER_MINIMUMS].map((one) => ({
    tier: one.tier,
    from: one[currency] ? currencySigns[currency] + one[currency].toLocaleString('en') : '',
    fee: MANAGEMENT_FEES[one.tier].managed,
  }));
  // An empty `from` makes `from && …` empty too, so the first tier shows its name and fee without
  // a threshold. Both languages map the same `tiers`, which keeps their figures equal.
  return {
    title: { en: 'What you pay', zh: '收費' },
    body: {
      en: `<p>${en}</p>
<h3>For managed portfolios</h3>
<ul>${tiers.map(({ tier, from, fee }) => `<li>${tier}${from && `, from ${from}`}: ${fee}% a year`).join('')}</ul>
<p>The funds in them charge ${lowest}% to ${highest}% a year as well, which is part of their prices. Deposits and withdrawals are free.</p>`,
      zh: `<p>${zh}</p>
<h3>全權管理組合的費用</h3>
<ul>${tiers.map(({ tier, from, fee }) => `<li>${chineseTiers[tier]}${from && `（滿 ${from}）`}：每年 ${fee}%`).join('')}</ul>
<p>組合內的基金每年另收 ${lowest}% 至 ${highest}%，已反映在基金價格內。存款及提款均免費。</p>`,
    },
  };
}

/** For those who begin to invest. */
export const learnPages: Partial<Record<string, PageText>> = {
  learn: {
    title: { en: 'Learn to invest', zh: '學習投資' },
    body: {
      en: '<p>Start here if shares and funds are new to you. Each page takes two or three minutes.</p>',
      zh: '<p>如果你初次接觸股票及基金，可由此開始。每頁只需兩三分鐘。</p>',
    },
  },
  'first-investment': {
    title: { en: 'Your first investment', zh: '你的第一項投資' },
    body: {
      en: `<p>Keep three months’ expenses in cash before you invest anything. What you invest should be money that you won’t need for years.</p>
<h3>Start small</h3>
<p>You can buy a part of a share. A small amount teaches you as much about rising and falling prices as a large one.</p>
<h3>Don’t wait for the right day</h3>
<p>Nobody knows it beforehand. Buying the same amount every month spares you the question.</p>`,
      zh: `<p>投資之前，請先預留三個月的生活開支。投入的資金應是你數年內都不需動用的。</p>
<h3>由小額開始</h3>
<p>你可以只買入一股的一部分。即使金額不大，同樣能讓你體會價格升跌。</p>
<h3>毋須等待最佳時機</h3>
<p>沒有人能預知哪天最好。每月投入固定金額，便毋須為此煩惱。</p>`,
    },
  },
  'shares-and-funds': {
    title: { en: 'Shares, funds and ETFs', zh: '股票、基金與 ETF' },
    body: {
      en: `<p>A share is a small part of one company. If the company does badly, so does your money.</p>
<p>A fund holds many shares or bonds, so one bad company matters less. An ETF is a fund that is traded like a share, usually at a low yearly cost.</p>`,
      zh: `<p>股票代表一間公司的一小部分。公司表現欠佳，你的投資亦會受影響。</p>
<p>基金持有多隻股票或債券，單一公司的影響較小。ETF 是可像股票般買賣的基金，每年費用通常較低。</p>`,
    },
  },
  'orders-explained': {
    title: { en: 'Market and limit orders', zh: '市價盤與限價盤' },
    body: {
      en: `<p>A market order is carried out at once, at the price of the moment. That price may differ a little from the one you saw.</p>
<p>With a limit order you name the price. It is carried out only at that price or a better one, which may never come.</p>`,
      zh: `<p>市價盤會按當時市價即時執行，成交價可能與你所見的略有不同。</p>
<p>限價盤由你指定價格，只會以該價格或更佳價格成交，亦可能不會成交。</p>`,
    },
  },
  'trading-fees': {
    title: { en: 'What a trade costs', zh: '交易費用' },
    body: {
      en: `<p>In the United States you pay ${rate}% of what you buy or sell, and at least US$${minimum}. Your first ${freeTrades} trades of each month cost no commission. What you don’t use isn’t carried over.</p>
<p>Exchanges and authorities charge small fees of their own, which we pass on as they are. You see all of them before you confirm an order.</p>`,
      zh: `<p>買賣美國證券的佣金為交易金額的 ${rate}%，最低 ${minimum} 美元。每月首 ${freeTrades} 宗交易免佣金，未用次數不可累積。</p>
<p>交易所及監管機構會另收少量費用，我們會如實轉收。確認訂單前，你可查看所有費用。</p>`,
    },
  },
  'client-tiers-sg': tiersPage(CURRENCIES.SGD),
  'client-tiers-hk': tiersPage(CURRENCIES.HKD),
};

/** In the order in which they are read. */
const lessons = ['first-investment', 'shares-and-funds', 'orders-explained', 'trading-fees'];
/**
 * Must be spelt as in `lessons`: these are plain strings, so the compiler wouldn't notice a name
 * that matches nothing and therefore stays in the list.
 */
const aboutTrading = ['orders-explained', 'trading-fees'];

/** Leads from the list of lessons to each that concerns the region, and from one to the next. */
export function lessonLinks(name: string, region: Country, language: 'en' | 'zh'): string {
  const hasBrokerage = REGIONS[region].products.includes(ProductEnum.ACTIVE_TRADING);
  // Filtering keeps the reading order. Without a brokerage `first-investment` and
  // `shares-and-funds` remain, and the second then ends the series.
  const own = lessons.filter((one) => hasBrokerage || !aboutTrading.includes(one));
  const words = {
    en: { next: 'Next: ', back: 'Back to all topics' },
    zh: { next: '下一頁：', back: '返回所有主題' },
  }[language];
  // The address is relative, so it leads to a sibling of the page being read, and it carries
  // region and language along, without which the next page couldn't keep them. `&amp;` is the
  // ampersand's form inside an attribute. The `li` stays open, which HTML permits; the caller adds
  // the `ul`.
  const link = (page: string, text: string) =>
    `<li><a href="${page}?region=${region}&amp;language=${language}">${text}</a>`;
  const titleOf = (page: string) => learnPages[page]?.title[language] ?? '';

  // Comes before the next check because `learn` isn't itself a lesson and would get no links
  // there.
  if (name === 'learn') return `<ul>${own.map((one) => link(one, titleOf(one))).join('')}</ul>`;
  // Asks `lessons` and not `own`, so pages such as the tiers get nothing, while a lesson opened
  // from a region that doesn't list it still gets a link.
  if (!lessons.includes(name)) return '';
  // Past the last lesson this is undefined: with all four, `trading-fees` is at 3 and `own[4]`
  // doesn't exist, so the link leads back to `learn`.
  const next = own[own.indexOf(name) + 1];
  return `<ul>${next ? link(next, words.next + titleOf(next)) : link('learn', words.back)}</ul>`;
}
