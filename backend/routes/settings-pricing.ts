import { TierEnum } from '@/constants/account';
import { CURRENCIES, type Currency } from '@/constants/countries';
import { MANAGEMENT_FEES, TIER_MINIMUMS } from '@/constants/fees';
import { GOTO_LINKS, GotoLinks } from '@/constants/links';
import { CONVERSION_FEE, EXCHANGE_CURRENCY } from '@/constants/money';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { ActRoutes } from '@/constants/routes';
import { ExchangeEnum } from '@/constants/trade';
import type { OneOvraPricing } from '@/home/store/records';
import type { CommissionData, MarketPricing } from '@/store/trade-account/accountDataThunks';
import { CASH_FUND_FEE } from '@backend/fixtures/catalogue/figures';
import { fundFees } from '@backend/fixtures/catalogue/fundProfiles';
import { OPTION_FEE, pricing } from '@backend/fixtures/pricing';
import { ownAccount } from '@backend/http/own';
import { listOf, oneOf, read } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import type { World } from '@backend/world';
import { freeTradesLeft, freeTradesOf } from '@backend/world/brokerage/freeTrades';
import { currencySigns, total } from '@backend/world/core/money';
import { today } from '@backend/world/customer/account';
import { tierOf } from '@backend/world/customer/tier';
import { productLines } from '@backend/world/customer/worth';
import { feeOf, figuresOf } from '@backend/world/managed/portfolios';
import { dateOf, DAY } from '@backend/world/market/hours';

const { get } = service('backend');
const { US, SG, HK } = ExchangeEnum;

const money = (amount: number, currency: Currency) =>
  currencySigns[currency] +
  amount.toLocaleString('en', { minimumFractionDigits: Number.isInteger(amount) ? 0 : 2 });
const minimumIn = (exchange: ExchangeEnum) =>
  money(pricing[exchange].minimum, EXCHANGE_CURRENCY[exchange]);

const optionFee = money(OPTION_FEE, EXCHANGE_CURRENCY[US]);

/** The first day of the next month, when the free trades begin anew. */
function nextMonth(world: World) {
  const now = new Date(world.clock.now());
  return Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 1) / DAY;
}

function nextTierOf(tier: TierEnum) {
  const tiers: TierEnum[] = [TierEnum.BLUE, ...TIER_MINIMUMS.map((one) => one.tier)];
  const place = tiers.indexOf(tier);
  return place < 0 ? undefined : TIER_MINIMUMS[place];
}

/** All that the customer pays, by product line. */
get('COMMON_PRICING', ({ world, customer }): OneOvraPricing => {
  const { currency, ...lines } = productLines(world, customer);
  const worth = Object.values(lines).map((line) => line?.currentWorth.value ?? 0);
  const tier = tierOf(world, customer);
  const yearly = (type: PortfolioType) => `${feeOf(tier, figuresOf({ type }))}% a year`;
  const next = nextTierOf(tier);
  const account = customer.brokeragePortfolioId;
  const freeTrades = freeTradesOf(world, account ?? '', US);
  return {
    tier,
    topCardData: {
      lastUpdated: today(world, customer),
      netWorth: { value: total(worth).toNumber(), currency },
      benefitText: `${freeTrades} free trades in the United States each month`,
      nextTier: next && { name: next.tier, text: `from ${money(next.SGD, CURRENCIES.SGD)}` },
    },
    brokerage: {
      fees: `From ${Math.min(...[US, SG, HK].map((one) => pricing[one].rate))}%`,
      fields: [
        ...[US, SG, HK].map((exchange) => ({
          label: titles[exchange],
          value: `${pricing[exchange].rate}%`,
          subscript: `at least ${minimumIn(exchange)}`,
        })),
        { label: 'Options', value: optionFee, subscript: 'for each contract' },
        {
          label: 'Currency conversion',
          value: `${CONVERSION_FEE}%`,
          subscript: 'part of the rate',
        },
      ],
      cta: account ? { text: 'Discover markets', link: GOTO_LINKS[ActRoutes.DISCOVER] } : undefined,
      promos: account
        ? [
            {
              title: 'Free trades',
              description: `${freeTradesLeft(world, account, US)} of ${freeTrades} left in the United States`,
              link: GOTO_LINKS[ActRoutes.DISCOVER],
              subscript: 'This month',
            },
          ]
        : undefined,
    },
    managedPortfolios: {
      fees: yearly(PORTFOLIO_TYPES.GLOBAL),
      fields: [
        { label: 'Management fee', value: yearly(PORTFOLIO_TYPES.GLOBAL) },
        {
          label: 'The funds’ own fees',
          value: `${fundFees.lowest}% to ${fundFees.highest}% a year`,
          subscript: 'part of their prices',
        },
        { label: 'Deposits and withdrawals', value: 'Free' },
      ],
      cta: { text: 'Add a portfolio', link: GotoLinks.addManagedPortfolio },
      promos: next && [
        {
          title: `Pay less from ${next.tier}`,
          description: `${MANAGEMENT_FEES[next.tier].managed}% a year from ${money(next.SGD, CURRENCIES.SGD)}`,
        },
      ],
    },
    cashManagement: {
      fees: yearly(PORTFOLIO_TYPES.CASH),
      fields: [
        { label: 'Management fee', value: yearly(PORTFOLIO_TYPES.CASH) },
        {
          label: 'The funds’ own fees',
          value: `${CASH_FUND_FEE}% a year`,
          subscript: 'part of their prices',
        },
        { label: 'Deposits and withdrawals', value: 'Free' },
      ],
      cta: { text: 'Add cash management', link: GotoLinks.addCashManagement },
    },
  };
});

const titles: Record<ExchangeEnum, string> = {
  US: 'United States',
  SG: 'Singapore',
  HK: 'Hong Kong',
  AU: 'Australia',
  UCITS: 'UCITS funds',
  CRYPTO: 'Crypto',
};

/** What a trade costs, and what is free for now. */
function termsOf(
  { world, web }: Pick<Call, 'world' | 'web'>,
  exchange: ExchangeEnum,
  [perMonth, left]: [perMonth: number, left: number],
): MarketPricing['promoData'] {
  const { rate, minimum, others } = pricing[exchange];
  const outside = Object.values(others).map(({ displayText }) => displayText);
  const usual = {
    isActive: left === 0,
    promoFields: [
      { type: 'HEADER', text: perMonth > 0 ? 'After that' : 'Commission' },
      { type: 'HERO_TEXT_LITE', text: `${rate}%` },
      { type: 'SUB_TITLE', text: 'of what you buy or sell' },
      {
        type: 'CONTENT_TEXT',
        text: minimum > 0 ? `At least <Bold>${minimumIn(exchange)}</Bold> for each trade` : '',
      },
      {
        type: 'CONTENT_TEXT',
        text: exchange === US ? `Options: <Bold>${optionFee}</Bold> for each contract` : '',
      },
      { type: 'SUB_HEADER', text: outside.length > 0 ? `Plus ${outside.join(', ')}` : '' },
      { type: 'SUB_HEADER', text: `Currency conversion: ${CONVERSION_FEE}%, part of the rate` },
    ],
  };
  if (perMonth === 0) return [usual];
  const free = {
    isActive: left > 0,
    expiry: dateOf(nextMonth(world) - 1),
    promoFields: [
      { type: 'HEADER', text: 'Free trades' },
      { type: 'HERO_TEXT', text: money(0, EXCHANGE_CURRENCY[exchange]) },
      { type: 'SUB_TITLE', text: `commission on ${perMonth} trades each month` },
      { type: 'FOOTER_TEXT', text: 'Trades that you don’t use aren’t carried over.' },
      { type: 'URL', text: 'Learn more', link: web('/pages/trading-fees') },
    ],
  };
  return [free, usual];
}

/** What a customer pays in each market. Without an account they see what they would. */
function commissionFor(call: Pick<Call, 'world' | 'web'>, account: string, markets: string) {
  const { world, web } = call;
  const { exchanges } = read(
    { exchanges: markets ? markets.split(',') : [] },
    { exchanges: listOf(oneOf(Object.values(ExchangeEnum))) },
  );
  const entries = exchanges.map((one): [ExchangeEnum, MarketPricing] => {
    const perMonth = freeTradesOf(world, account, one);
    const left = freeTradesLeft(world, account, one);
    return [
      one,
      {
        title: titles[one],
        logoUrl: web(`/media/flag-${one.toLowerCase()}.svg`),
        remainingFreeTrades: perMonth > 0 ? left : null,
        ...(perMonth > 0 && { freeTradesNextTopUpDate: dateOf(nextMonth(world)) }),
        promoData: termsOf(call, one, [perMonth, left]),
        footer: 'Before taxes. Shown again before you confirm an order.',
        ...(one === US && {
          optionFees: {
            orderTypeToIndividualOrderBaseOvraFees: { MARKET: OPTION_FEE, LIMIT: OPTION_FEE },
            individualOrderMinimumOvraFees: OPTION_FEE,
          },
        }),
      },
    ];
  });
  return Object.fromEntries(entries) satisfies CommissionData;
}

const { post } = service('tavrel');

post('FETCH_COMMISSION_DATA', (call) =>
  commissionFor(call, ownAccount(call, call.path.portfolioId).id, call.path.exchanges),
);

// Who has no account has no number to put there.
post('/portfolios//commission/{{exchanges}}', (call) =>
  commissionFor(call, '', call.path.exchanges),
);
