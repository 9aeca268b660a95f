import { TierEnum } from '@/constants/account';
import { COUNTRIES, type Country, CURRENCIES } from '@/constants/countries';
import { MANAGEMENT_FEES, TIER_MINIMUMS } from '@/constants/fees';
import { MIN_TRANSFER_AMOUNT_VALUE } from '@/constants/money';
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import { funds } from '@backend/fixtures/catalogue/funds';
import type { Text } from '@backend/fixtures/content/text';
import { riskRatings } from '@backend/fixtures/reference/labels';
import { currencySigns } from '@backend/world/core/money';
import { cashYieldOf } from '@backend/world/managed/catalogue/cashYield';
import { ratingTexts } from '@backend/world/managed/catalogue/content';
import { figuresOf } from '@backend/world/managed/portfolios';

import { escapeHtml } from './html';

// What the site says about portfolios. Its figures are those of the catalogue.

export interface PageText {
  title: Text;
  body: Text;
}

type Both = readonly [english: string, chinese: string];

const wrap =
  (tag: string) =>
  ([english, chinese]: Both): Both => [
    `<${tag}>${english}</${tag}>`,
    `<${tag}>${chinese}</${tag}>`,
  ];
const join = (parts: readonly Both[]): Both => [
  parts.map(([english]) => english).join(''),
  parts.map(([, chinese]) => chinese).join(''),
];
const p = (...text: Both) => wrap('p')(text);
const heading = (...text: Both) => wrap('h3')(text);
const list = (items: readonly Both[]) => wrap('ul')(join(items.map(wrap('li'))));

function pageOf([english, chinese]: Both, ...parts: Both[]): PageText {
  const [en, zh] = join(parts);
  return { title: { en: english, zh: chinese }, body: { en, zh } };
}

const fundsOf = (type: PortfolioType) =>
  list(
    Object.entries(figuresOf({ type }).mix).map(([symbol, share]) => {
      const { name = symbol, chinese = name } = funds[symbol] ?? {};
      return [`${escapeHtml(name)}: ${share}%`, `${chinese}：${share}%`];
    }),
  );

const theme = (type: PortfolioType, title: Both, idea: Both, risk: Both) =>
  pageOf(
    title,
    p(...idea),
    heading('What it holds', '組合成分'),
    fundsOf(type),
    p(
      'We choose funds that are large, cheap and easy to sell, and set their shares right again every quarter.',
      '我們挑選規模大、成本低而且容易買賣的基金，並於每季重新調整比重。',
    ),
    heading('What can go wrong', '主要風險'),
    p(...risk),
    p(
      'A theme is a narrow bet. It belongs beside a broad portfolio, not in its place.',
      '主題組合範圍集中，宜配合而非取代分散的投資組合。',
    ),
  );

const [hkd, usd] = [T.PLOVA_HK_HKD, T.PLOVA_HK_USD].map(
  (type) => cashYieldOf(type).projectedReturn,
);
const [preserve, enhance] = [T.INCOME_PRESERVE, T.INCOME_ENHANCED].map(
  (type) => figuresOf({ type }).payout?.rate,
);
const [buffer, downside] = [T.BUFFER_PROTECTED, T.DOWNSIDE_PROTECTED].map(
  (type) => figuresOf({ type }).protection,
);
const chineseNames = { SGD: '新加坡元', HKD: '港元' };
const black = TIER_MINIMUMS.find(({ tier }) => tier === TierEnum.BLACK);
const forPayout = (currency: 'SGD' | 'HKD'): Both => {
  const from = black?.[currency].toLocaleString('en');
  return [
    `You can switch to payout from the Black tier on, which starts at ${currency} ${from} across your portfolios.`,
    `黑色或以上級別的賬戶可轉為派息；各組合總值達 ${from} ${chineseNames[currency]}即屬黑色級別。`,
  ];
};
const forAccredited = figuresOf({ type: T.ACCREDITED_INVESTORS_USD }).minimum?.toLocaleString('en');

const NOT_A_DEPOSIT = p(
  'This isn’t a bank deposit, and no deposit insurance covers it. The return changes with interest rates, and on rare days the value can fall.',
  '此組合並非銀行存款，不受存款保障。回報隨利率變動，價值偶爾亦可能下跌。',
);
const WHOLE_YEAR = p(
  'Protection and cap hold from the start of a year of options to its end. If you join or leave in between, you can lose more or gain less. Our fee comes on top, and you get no dividends.',
  '保障及上限以期權年度的開始至結束計算。若中途加入或退出，虧損可能較大，升幅亦可能較小。管理費另計，且不派發股息。',
);

/** The law of each region has its own name for them. */
const qualifiedInvestors = (
  [english, chinese]: readonly [string, string],
  [wealth, wealthInChinese]: readonly [string, string],
) =>
  pageOf(
    [`${english} investors`, `${chinese}投資者`],
    p(
      `People with ${wealth} can ask to be treated as ${english.toLowerCase()} investors. They may then invest in funds that aren’t offered to the public. We ask for documents that show that you qualify.`,
      `${wealthInChinese}的人士可申請成為${chinese}投資者，從而投資於不向公眾發售的基金。我們會要求你提供證明文件。`,
    ),
    p(
      'You give up some of the protection that the law gives other investors. Such funds tell you less, and can be harder to leave.',
      '你將放棄法律給予一般投資者的部分保障。這類基金披露的資料較少，亦可能較難贖回。',
    ),
  );

/** By the last part of their address, without language, and without region where all say the same. */
export const portfolioPages: Partial<Record<string, PageText>> = {
  'cash-portfolio': pageOf(
    ['About flexible cash', '關於靈活現金組合'],
    p(
      'Plova Flexi keeps your money in a money market fund and in short-term bonds. It earns every day, whatever you keep in it, and you can withdraw whenever you like.',
      '「Plova 靈活」將你的資金投資於貨幣市場基金及短期債券，每日賺取回報，不設最低餘額，並可隨時提款。',
    ),
    p(
      'Fund managers pay a trailer fee to those who sell their funds. We pass all of it on to you. In Hong Kong we charge no management fee.',
      '基金公司會向分銷商支付回佣，我們會全數回贈給你。在香港，我們不收取管理費。',
    ),
    NOT_A_DEPOSIT,
  ),
  'funds-in-hkd-or-usd': pageOf(
    ['Hong Kong dollars or US dollars?', '港元還是美元？'],
    p(
      `Flexible cash is projected to earn ${hkd}% a year in Hong Kong dollars, and ${usd}% in US dollars.`,
      `靈活現金組合的預計回報為港元每年 ${hkd}%、美元每年 ${usd}%。`,
    ),
    p(
      'If you send another currency than that of the portfolio, we convert it. That costs a little each way and the rate can move, so for a short time choose the currency that you will spend.',
      '若你存入的貨幣與組合不同，我們會代為兌換。每次兌換均涉及少量成本，匯率亦會變動，因此短期資金宜選擇你將會使用的貨幣。',
    ),
  ),
  'etf-selection': pageOf(
    ['How we select ETFs', '我們如何挑選 ETF'],
    p(
      'Thousands of ETFs are on sale, and many do the same job. For each market, sector or asset class we ask:',
      '市場上有數以千計的 ETF，不少功能相近。就每個市場、行業或資產類別，我們會考慮：',
    ),
    list([
      ['Does it cost little, compared with others of its kind?', '與同類基金相比，成本是否夠低？'],
      ['Is it large enough to be bought and sold easily?', '規模是否足夠，易於買賣？'],
      ['Does it follow its index closely?', '是否緊貼相關指數？'],
    ]),
    p(
      'We review the list regularly. A place on it is no advice to buy: which ETFs you combine is your choice.',
      '我們會定期檢討名單。入選並不代表建議買入：如何組合 ETF 由你決定。',
    ),
  ),
  'risk-rating': pageOf(
    ['How we rate risk', '風險評級如何釐定'],
    p(
      'We measure how far a portfolio’s value usually strays from its course in a year, and sort it into one of five ratings.',
      '我們量度投資組合的價值在一年內通常有多大波動，並將其分為五個等級。',
    ),
    list(
      ratingTexts.map(([text, chineseText], index) => {
        const { english, chinese } = riskRatings[index + 1] ?? {};
        return [`<b>${english}.</b> ${text}`, `<b>${chinese}：</b>${chineseText}`];
      }),
    ),
    p(
      'A rating looks back. In a crisis a portfolio can fall further than its rating suggests.',
      '評級以過往數據為依據。在市場危機中，實際跌幅可能更大。',
    ),
  ),
  'automated-transfers': pageOf(
    ['Automated transfers', '自動投資'],
    p(
      'Keep your money in flexible cash, where it earns every day, and let us move a part of it into another portfolio at regular times. You choose the amount and the day.',
      '將資金存放於靈活現金組合每日賺取回報，再由我們定期將部分資金轉至另一個組合。金額及日期由你決定。',
    ),
    p(
      'The same amount buys more when prices are low and less when they are high. That spares you choosing the moment; it doesn’t protect you from losses.',
      '同一金額在價格低時買入較多，價格高時買入較少。你毋須捕捉入市時機，但這並不能避免虧損。',
    ),
    p('It’s free, and you can stop it at any time.', '服務費用全免，並可隨時停止。'),
  ),
  'income-version-b': pageOf(
    ['An income every month', '每月賺取收入'],
    p(
      'Rendo invests in bonds from around the world and pays out what they earn, month by month. Take the money, or leave it to grow.',
      'Rendo 投資於環球債券，並每月派息。你可以收取派息，或留作再投資。',
    ),
    heading('Rendo Preserve', 'Rendo 穩健收息'),
    p(
      `Aims to pay ${preserve}% a year, with more of its money in sound borrowers.`,
      `目標每年派息 ${preserve}%，較多資金投資於優質債券。`,
    ),
    fundsOf(T.INCOME_PRESERVE),
    heading('Rendo Enhance', 'Rendo 增強收息'),
    p(
      `Aims to pay ${enhance}% a year, and takes more risk for it.`,
      `目標每年派息 ${enhance}%，所承擔的風險亦較高。`,
    ),
    fundsOf(T.INCOME_ENHANCED),
    heading('Before you invest', '投資前須知'),
    p(
      `Payouts aren’t guaranteed and may come out of the money that you invested. Bonds lose value when interest rates rise. ${forPayout('SGD')[0]}`,
      `派息並無保證，並可能從本金中支付。利率上升時，債券價格會下跌。${forPayout('SGD')[1]}`,
    ),
  ),
  'esg-and-clean-energy': theme(
    T.THEME_ESG_AND_CLEAN_ENERGY,
    ['ESG & Clean Energy', 'ESG 及潔淨能源'],
    [
      'Companies that make power from sun and wind, beside large ones that treat people and nature better than their rivals do.',
      '投資於以太陽能及風力發電的公司，以及在社會和環境方面表現較佳的大型企業。',
    ],
    [
      'Clean energy depends on subsidies and cheap loans, and suffers when either ends.',
      '潔淨能源行業依賴補貼及低息貸款，兩者一旦減少便會受壓。',
    ],
  ),
  'disruptive-technology': theme(
    T.THEME_DISRUPTIVE_TECHNOLOGY,
    ['Disruptive Technology', '顛覆性科技'],
    [
      'The makers of chips and software, and young companies that use both to change an industry.',
      '投資於晶片及軟件製造商，以及運用科技改變行業的年輕公司。',
    ],
    [
      'These shares are priced for fast growth, and fall hard when it is late.',
      '這類股票的價格已反映高速增長，若增長遜於預期，股價可大幅下跌。',
    ],
  ),
  'healthcare-innovation': theme(
    T.THEME_HEALTHCARE_INNOVATION,
    ['Healthcare Innovation', '醫療創新'],
    [
      'People live longer and spend more on their health. This portfolio joins established drug makers with those that work on new treatments.',
      '人均壽命延長，醫療開支隨之增加。此組合結合成熟的藥廠及研發新療法的公司。',
    ],
    [
      'Most new medicines fail their trials, and governments can cut the prices of those that pass.',
      '大部分新藥未能通過臨床試驗，即使成功，政府亦可能壓低藥價。',
    ],
  ),
  'china-growth': theme(
    T.THEME_CHINA_GROWTH,
    ['China Growth', '中國增長'],
    [
      'China’s large companies, with extra weight on the internet firms that its consumers use every day.',
      '投資於中國大型企業，並側重消費者每日使用的互聯網公司。',
    ],
    [
      'Everything rests on one country. New rules or a trade dispute can move all of it at once.',
      '組合集中於單一國家，政策轉變或貿易爭端可同時影響所有持股。',
    ],
  ),
  'global-income': theme(
    T.THEME_GLOBAL_INCOME,
    ['Global Income', '環球收益'],
    [
      'Interest from bonds and rents from property, gathered in many countries.',
      '從多個國家的債券利息及物業租金賺取收益。',
    ],
    [
      'Bonds and property both lose value when interest rates rise, and a borrower may not pay.',
      '利率上升時，債券及房地產價格均會下跌，發債體亦可能違約。',
    ],
  ),
  'buffer-protection': pageOf(
    ['How the buffer works', '緩衝保障如何運作'],
    p(
      `The portfolio follows the S&amp;P 500 through options. They take the first ${buffer?.buffer}% of a year’s loss; what goes beyond is yours. In return, gains end at ${buffer?.cap}% a year.`,
      `組合透過期權追蹤標普 500 指數。期權承擔每年首 ${buffer?.buffer}% 跌幅，超出部分由你承擔；每年升幅則以 ${buffer?.cap}% 為上限。`,
    ),
    WHOLE_YEAR,
  ),
  'downside-protection': pageOf(
    ['How downside protection works', '下行保障如何運作'],
    p(
      `The portfolio follows the S&amp;P 500 through options that make up for all of a year’s loss. In return, gains end at ${downside?.cap}% a year.`,
      `組合透過期權追蹤標普 500 指數，期權會抵銷全年的跌幅；每年升幅則以 ${downside?.cap}% 為上限。`,
    ),
    WHOLE_YEAR,
  ),
  'accredited-investor': qualifiedInvestors(
    ['Accredited', '認可'],
    ['a high income or large assets', '高收入或擁有大量資產'],
  ),
  'accredited-investor-hk': qualifiedInvestors(
    ['Professional', '專業'],
    ['a portfolio of HK$8 million or more', '持有 800 萬港元或以上投資組合'],
  ),
  reviews: pageOf(
    ['About the reviews', '關於評價'],
    p(
      'The reviews in this demonstration are samples. We wrote them ourselves, and the people and publications in them are made up.',
      '此示範中的評價均為樣本，由我們自行撰寫，當中的人物及刊物均屬虛構。',
    ),
    p(
      'Somebody else’s experience says little about yours. Before you choose a portfolio, look at what it holds, what it costs and how far it can fall.',
      '他人的經驗未必適用於你。選擇投資組合前，請先了解其成分、收費及潛在跌幅。',
    ),
  ),
};

/** Those whose figures are of the visitor's region. Australia has no portfolios, and reads what Singapore does. */
export function regionalPortfolioPages(region: Country): Partial<Record<string, PageText>> {
  const isHK = region === COUNTRIES.HK;
  const currency = isHK ? CURRENCIES.HKD : CURRENCIES.SGD;
  const dollars = chineseNames[currency];
  const cash = cashYieldOf(isHK ? T.PLOVA_HK_HKD : T.CASH);
  const least = MIN_TRANSFER_AMOUNT_VALUE[currency].toLocaleString('en');
  const accredited: Both = [
    `The portfolio for accredited investors starts at USD ${forAccredited}.`,
    `認可投資者組合的最低投資額為 ${forAccredited} 美元。`,
  ];
  return {
    'projected-yield': pageOf(
      ['How we project the yield', '預計收益率如何計算'],
      p(
        `We start with what the funds in the portfolio earn today, and take off what it costs to hold them. For ${isHK ? 'Hong Kong' : 'Singapore'} dollars that comes to:`,
        `我們以組合內基金現時的收益率為起點，再扣除持有成本。以${dollars}組合為例：`,
      ),
      list([
        [`The funds earn ${cash.grossReturn}%`, `基金收益率 ${cash.grossReturn}%`],
        [`They charge ${cash.fundFee}%`, `基金收費 ${cash.fundFee}%`],
        [`Of that, we give ${cash.rebates}% back to you`, `我們回贈其中 ${cash.rebates}%`],
        cash.managementFee
          ? [`We charge up to ${cash.managementFee}%`, `我們最多收取 ${cash.managementFee}%`]
          : ['We charge nothing', '我們不收取管理費'],
        [
          `<b>Left for you: ${cash.projectedReturn}% a year</b>`,
          `<b>你的預計回報：每年 ${cash.projectedReturn}%</b>`,
        ],
      ]),
      p('A projection isn’t a promise.', '預計回報並非承諾。'),
      NOT_A_DEPOSIT,
    ),
    dividends: pageOf(
      ['Reinvest or pay out?', '再投資還是派息？'],
      p(
        'Reinvested dividends stay in your portfolio and earn with the rest. Paid out, they go to the bank account that you have chosen for payouts.',
        '再投資的股息會留在組合內，繼續賺取回報；選擇派息，股息便會存入你指定的銀行賬戶。',
      ),
      p(...forPayout(currency)),
    ),
    'minimum-investment': pageOf(
      ['How much do I need to start?', '最低投資額是多少？'],
      p(
        `Your first transfer from your bank is at least ${currency} ${least}; your portfolio can hold any amount. We buy fractions of funds, so even a small deposit is spread just like a large one. What needs more:`,
        `首次由銀行轉入的款項不可少於 ${least} ${dollars}，組合內則可持有任何金額。我們可買入不足一個單位的基金，即使小額資金亦能同樣分散投資。以下情況要求較高：`,
      ),
      list(isHK ? [forPayout(currency)] : [forPayout(currency), accredited]),
      p(
        `Management costs ${MANAGEMENT_FEES[TierEnum.BLUE].managed}% a year, and less as your portfolios grow:`,
        `管理費為每年 ${MANAGEMENT_FEES[TierEnum.BLUE].managed}%，並隨組合總值增加而下調：`,
      ),
      list(
        TIER_MINIMUMS.map(({ tier, [currency]: minimum }) => {
          const fee = MANAGEMENT_FEES[tier].managed;
          const from = currencySigns[currency] + minimum.toLocaleString('en');
          return [`${fee}% from ${from}`, `滿 ${from}：${fee}%`];
        }),
      ),
    ),
  };
}
