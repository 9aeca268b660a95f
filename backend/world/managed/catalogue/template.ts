/*
 * Builds the page about one portfolio type as a nested list of widget objects, with each text in
 * the customer's language. The entry point gathers the names, the shelf texts, the fee and the
 * returns, then lets small helpers fill the sections on returns, contents, steps and questions. A
 * single subject object travels through those helpers unchanged, together with a function that
 * picks the language. Whether the type is guaranteed or custom decides which sections and tiles
 * appear and how they are worded. The asset composition has to be worked out beforehand, since it
 * is only read here.
 */
import { CUSTOM_PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import type {
  KeyValueEntry,
  WidgetConfig,
} from '@/wealth/information/template-widgets/widget.types';
import { type Offer, shelves } from '@backend/fixtures/catalogue/offers';
import { assetData } from '@backend/fixtures/reference/labels';
import { portfolioNames, settlementDurations } from '@backend/fixtures/reference/portfolios';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { tierOf } from '@backend/world/customer/tier';
import { termRates } from '@backend/world/managed/guaranteed';
import { feeOf, figuresOf, isGuaranteed } from '@backend/world/managed/portfolios';

import type { Composition } from './composition';
import { cutoffLine, DEFAULT_RISK, pastReturns, priceOfType } from './returns';

// The widgets bring no room around them: that is up to the page.
const EDGE = 16;
const section = { gap: 12, paddingTop: 24 };

/** Of the past returns, the one that stands at the top. */
const YEARS = 5;

/**
 * What the helpers share; each takes out just the fields that it needs, and none of them changes
 * it.
 */
interface Subject {
  world: World;
  customer: Customer;
  type: PortfolioType;
  /**
   * Turns a path on the site into the address that a widget gets; the logo, the picture and the
   * documents all go through it.
   */
  web: (path: string) => string;
  /**
   * Needs an entry under DEFAULT_RISK in its asset allocation, or the list of asset classes on the
   * page stays empty.
   */
  composition: Composition;
}

/**
 * The page binds this to the customer once, so the helpers pass only the two texts, English first.
 */
type Say = (english: string, chinese: string) => string;

/** What it has earned over several years or, if it is locked away, what it will earn. */
function returnsOf({ world, customer, type }: Subject, a: Say): KeyValueEntry[] {
  // Guaranteed types have no past to show: their rates by term take its place, as in "3 months"
  // with "4%". Keys that are whole numbers come out of an object in ascending order, so the
  // longest term ends up last, and the headline tile relies on that.
  if (isGuaranteed({ type }))
    return Object.entries(termRates(world, figuresOf({ type }).currency)).map(([months, rate]) => ({
      label: a(`${months} ${months === '1' ? 'month' : 'months'}`, `${months} 個月`),
      value: `${rate}%`,
    }));
  // The customer's tier sets the fees taken off, so two customers can see different returns for
  // the same type.
  const price = priceOfType(world, type, tierOf(world, customer));
  // No limit of known months is passed, so these returns are numbers and never the dash, which
  // would turn into NaN when formatted below.
  const past = pastReturns(world, customer, price)['annualized return'] ?? [];
  // Period 0 is the year to date and is dropped, as is anything above 10 years. Of 15, 10, 8, 5,
  // 3, 1 and 0 there remain 10, 8, 5, 3 and 1, which are then reversed to start with the shortest.
  return past
    .filter(({ period }) => period > 0 && period <= 2 * YEARS)
    .map(({ displayText, returns }) => ({
      label: displayText,
      value: `${Number(returns).toFixed(2)}%`,
    }))
    .toReversed();
}

/**
 * Lists the asset classes with their percentages first, then, for protected types, the cap on
 * gains and the part of the losses that is covered.
 */
function contentsOf({ type, composition }: Subject, a: Say): string[] {
  // A buffer of 100 means that no loss is left over a year and gets its own sentence; a buffer of
  // 15 would read as the first 15% being covered.
  const { protection } = figuresOf({ type });
  // The page shows the allocation at the default risk, even when the portfolio has another one. A
  // missing entry gives an empty list instead of an error.
  const classes = composition.portfolioAssetAllocation[DEFAULT_RISK] ?? [];
  return [
    ...classes.map(({ class: key, allocation }) => {
      // A class without a label is shown by its raw key, so a new class still appears on the page.
      const label = assetData.find((one) => one.key === key);
      return a(
        `${label?.english ?? key}: ${allocation}%`,
        `${label?.chinese ?? key}：${allocation}%`,
      );
    }),
    ...(protection
      ? [
          a(`Gains up to ${protection.cap}% a year`, `每年最多賺取 ${protection.cap}% 升幅`),
          protection.buffer === 100
            ? a('No losses over a year', '全年計不會虧損')
            : a(
                `The first ${protection.buffer}% of a year’s losses covered`,
                `承擔每年首 ${protection.buffer}% 跌幅`,
              ),
        ]
      : []),
  ];
}

/** From the first transfer to the last. */
function stepsOf({ type }: Subject, a: Say): KeyValueEntry[] {
  // Only types that pay out get the extra step. An interval of 1 is worded as monthly, and every
  // other value as every 3 months.
  const { payout } = figuresOf({ type });
  // Changes two steps: the customer picks a term instead of having the money invested, and
  // withdraws at its end instead of at will.
  const isLocked = isGuaranteed({ type });
  return [
    { label: a('Today', '今天'), value: a('You transfer money', '你轉入資金') },
    {
      label: a(`After ${settlementDurations[type] ?? '1 business day'}`, '1 個工作天後'),
      value: isLocked
        ? a('You choose a term and lock in its rate', '你選擇期限並鎖定收益率')
        : a('We invest it for you', '我們為你投資'),
    },
    ...(payout
      ? [
          {
            label:
              payout.everyMonths === 1
                ? a('Every month', '每月')
                : a('Every 3 months', '每 3 個月'),
            value: a('You receive a payout', '你收取派息'),
          },
        ]
      : []),
    {
      label: isLocked ? a('At the end of the term', '期滿時') : a('Whenever you like', '隨時'),
      value: a(
        'You withdraw, and the money arrives within 3 business days',
        '你可提款，資金於 3 個工作天內到賬',
      ),
    },
  ];
}

/**
 * The order of the checks matters, as the first that fits gives the answer. Guaranteed types come
 * before those without swing, because a guaranteed type may have no swing either and would then be
 * described as holding bonds. The last answer is for whatever moves with the markets.
 */
function riskOf(type: PortfolioType, a: Say): string {
  const { swing, protection } = figuresOf({ type });
  if (isGuaranteed({ type }))
    return a(
      'Not usually. At the end of the term you get your money back, and what you earned at the rate that you locked in, unless a bank that holds it fails.',
      '一般不會。持有至期滿，你可取回本金及按所鎖定收益率賺取的回報，惟須承受相關銀行的風險。',
    );
  if (swing === 0)
    return a(
      'It’s unlikely, but returns aren’t guaranteed. The money is in short-term bonds.',
      '可能性不高，但回報並無保證。資金投資於短期債券。',
    );
  if (protection)
    return a(
      'Yes. The protection holds over a whole year, and only up to its limit.',
      '會。保障以全年計算，並設有上限。',
    );
  return a(
    'Yes. Its value goes up and down with the markets, so give it time.',
    '會。組合價值隨市場升跌，宜作長線投資。',
  );
}

function questionsOf({ world, customer, type }: Subject, a: Say): KeyValueEntry[] {
  // A yearly percentage that depends on the tier. At 0 the answer says that nothing is charged,
  // instead of quoting "0%".
  const fee = feeOf(tierOf(world, customer), figuresOf({ type }));
  return [
    { label: a('Can I lose money?', '我會虧損嗎？'), value: riskOf(type, a) },
    {
      label: a('What does it cost?', '如何收費？'),
      value:
        fee === 0
          ? a('We charge nothing for managing it.', '我們不收取管理費。')
          : a(
              `${fee}% a year for managing it. Deposits and withdrawals are free.`,
              `每年 ${fee}% 管理費。存款及提款均免費。`,
            ),
    },
  ];
}

/** The page about a portfolio, as widgets. */
export function template(subject: Subject): Record<string, unknown>[] {
  const { world, customer, type, web } = subject;
  const { currency, payout } = figuresOf({ type });
  const fee = feeOf(tierOf(world, customer), figuresOf({ type }));
  const a: Say = (english, chinese) => say(customer, english, chinese);
  // A theme portfolio is listed under its theme, which takes precedence over the type in the
  // comparison. What the region doesn't list is shown by the type itself.
  const listed = portfolioNames[customer.region].find((one) => (one.theme ?? one.type) === type);
  const name = listed ? a(listed.name, listed.chinese ?? listed.name) : type;
  // File names are in lower case with hyphens: a type spelled CORE_GROWTH would lead to
  // "core-growth" in the addresses of the picture, the fact sheet and the presentation.
  const file = type.toLowerCase().replaceAll('_', '-');

  const { managed, cash } = shelves[customer.region];
  // An offer can stand for two types, its own and the one under srs, and both find the same shelf
  // and text.
  const isOf = (offer: Offer) => offer.type === type || offer.srs === type;
  // Managed shelves are searched before cash, so a type that is on both takes its title and text
  // from the managed one.
  const shelf = [...managed, ...cash].find(({ offers }) => offers.some(isOf));
  // A text without Chinese repeats the English. Without an offer both are undefined, and the text
  // widget is left out below.
  const [english, chinese = english] = shelf?.offers.find(isOf)?.text ?? [];
  const [group, chineseGroup = group] = shelf?.title ?? [];

  const isLocked = isGuaranteed({ type });
  // What a mix of one's own starts with is there to be changed, so its past says nothing.
  const isCustom = CUSTOM_PORTFOLIO_TYPES.includes(type);
  // An empty list for custom types also leaves them without a headline tile, since there is then
  // no best to find.
  const returns = isCustom ? [] : returnsOf(subject, a);
  // Locked types lead with the last entry, the longest term; others with the 5 years. That one is
  // found by its label, so the wording here must match what pastReturns writes, in both languages,
  // or the tile disappears without an error.
  const best = isLocked
    ? returns.at(-1)
    : returns.find(({ label }) => label === a(`${YEARS} years`, `${YEARS} 年`));
  // The rate comes with its percent sign: "4.25%" becomes "4.25% a year".
  const perYear = (rate: string) => a(`${rate} a year`, `每年 ${rate}`);
  const tile = (label: string, value: string): WidgetConfig => ({
    type: 'DATA_TILE_WIDGET',
    data: { label, value },
  });

  // Put on the page only for types that aren't custom; the tooltip tells whether the figures are
  // promised rates or past averages.
  const returnsSection = {
    type: 'TAB_SECTION_WIDGET',
    style: section,
    header: {
      title: a('Returns', '回報'),
      tooltip: {
        title: a('Returns', '回報'),
        content: isLocked
          ? a('What you earn a year, by the length of the term.', '各個期限的每年回報。')
          : a(
              'What it earned a year, on average, after our fee. It may earn less in the years to come.',
              '扣除管理費後的過往平均每年回報。未來回報或會較低。',
            ),
      },
    },
    content: [{ type: 'KEY_VALUE_WIDGET', data: { values: returns } }],
  };

  return [
    {
      type: 'TOP_SECTION_WIDGET',
      style: { gap: 12, padding: EDGE },
      content: [
        {
          type: 'HEADER_WIDGET',
          data: {
            fundManagerLogo: web('/media/ovra.svg'),
            portfolioName: name,
            style: { gap: 8 },
          },
        },
        ...(english && chinese
          ? [{ type: 'TEXT_WIDGET', data: { text: a(english, chinese) } }]
          : []),
        {
          type: 'BADGE_WIDGET',
          data: {
            badges: [
              ...(group && chineseGroup ? [a(group, chineseGroup)] : []),
              currency,
              ...(payout ? [a('Pays out', '派息')] : []),
            ],
          },
        },
      ],
    },
    {
      type: 'TOP_SECTION_WIDGET',
      // The line below the tiles has a margin of its own.
      style: { gap: 12, paddingHorizontal: EDGE / 2, paddingBottom: EDGE },
      content: [
        {
          type: 'DATA_TILE_LIST_WIDGET',
          style: { marginHorizontal: EDGE / 2 },
          content: [
            ...(best?.label && best.value
              ? [
                  tile(
                    isLocked ? best.label : a(`Past ${best.label}`, `過去 ${best.label}`),
                    perYear(best.value),
                  ),
                ]
              : []),
            tile(a('Fee', '費用'), fee === 0 ? a('None', '免費') : perYear(`${fee}%`)),
            ...(payout ? [tile(a('Payout', '派息'), perYear(`${payout.rate}%`))] : []),
          ],
        },
        ...(isCustom ? [] : [{ type: 'CUTOFF_DATE_WIDGET', data: cutoffLine(world, customer) }]),
      ],
    },
    {
      type: 'TAB_WIDGET',
      style: { paddingHorizontal: EDGE },
      content: [
        ...(isCustom ? [] : [returnsSection]),
        {
          type: 'TAB_SECTION_WIDGET',
          style: section,
          header: {
            title: isCustom ? a('What it starts with', '起始成分') : a('What’s inside', '組合成分'),
          },
          content: [
            { type: 'BULLET_LIST_WIDGET', data: { bulletPoints: contentsOf(subject, a) } },
            {
              type: 'IMAGE_WIDGET',
              style: { marginTop: 12 },
              header: { title: a('A picture to share', '分享圖片') },
              data: { imageUrl: web(`/media/scene-${file}.svg`) },
            },
          ],
        },
        {
          type: 'TAB_SECTION_WIDGET',
          style: section,
          header: { title: a('How it works', '運作方式') },
          content: [
            { type: 'TIMELINE_WIDGET', data: { values: stepsOf(subject, a) } },
            { type: 'ACCORDION_WIDGET', data: { values: questionsOf(subject, a) } },
          ],
        },
        {
          type: 'TAB_SECTION_WIDGET',
          style: section,
          header: { title: a('Documents', '文件') },
          content: [
            {
              type: 'DOCUMENT_LIST_WIDGET',
              header: { title: a('To read before you invest', '投資前請閱讀') },
              data: {
                links: [
                  {
                    label: a('Fact sheet', '資料便覽'),
                    url: web(`/documents/fact-sheet-${file}.pdf`),
                  },
                  {
                    label: a('Terms and conditions', '條款及細則'),
                    url: web('/documents/terms-and-conditions.pdf'),
                  },
                ],
              },
            },
            {
              type: 'PRESENTATION_BUTTON_WIDGET',
              data: {
                label: a('See the presentation', '查看簡介'),
                url: web(`/documents/presentation-${file}.pdf`),
                documentTitle: name,
              },
            },
            {
              type: 'TEXT_WIDGET',
              data: {
                text: a(
                  'Investing involves risk. Read the documents, and ask us if anything is unclear.',
                  '投資涉及風險。請細閱文件，如有疑問歡迎查詢。',
                ),
              },
            },
          ],
        },
      ],
    },
  ] satisfies WidgetConfig[];
}
