import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { ExchangeEnum } from '@/constants/trade';
import type { OneOvraPricing } from '@/home/store/records';
import type { CommissionData } from '@/store/trade-account/accountDataThunks';
import { OPTION_FEE, pricing } from '@backend/fixtures/pricing';
import { ownAccount } from '@backend/http/own';
import { listOf, oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';
import { freeTradesLeft } from '@backend/world/brokerage/execution';
import { total } from '@backend/world/core/money';
import { today } from '@backend/world/customer/account';
import { productLines } from '@backend/world/customer/worth';
import { feeOf, figuresOf } from '@backend/world/managed/portfolios';
import { dateOf, DAY } from '@backend/world/market/hours';

const { get } = service('backend');

/** All that the customer pays, by product line. */
get('COMMON_PRICING', ({ world, customer }): OneOvraPricing => {
  const { currency, ...lines } = productLines(world, customer);
  const worth = Object.values(lines).map((line) => line?.currentWorth.value ?? 0);
  const { US, SG } = ExchangeEnum;
  const yearly = (type: PortfolioType) => `${feeOf(customer.tier, figuresOf({ type }))}% a year`;
  const cash = customer.region === 'hk' ? PORTFOLIO_TYPES.PLOVA_HK_HKD : PORTFOLIO_TYPES.CASH;
  return {
    tier: customer.tier,
    topCardData: {
      lastUpdated: today(world, customer),
      netWorth: { value: total(worth).toNumber(), currency },
      benefitText: `${pricing[US].freeTrades} free trades in the United States each month`,
    },
    brokerage: {
      fees: `From ${Math.min(pricing[US].rate, pricing[SG].rate)}%`,
      fields: [US, SG].map((exchange) => ({
        label: titles[exchange],
        value: `${pricing[exchange].rate}%`,
        subscript: `at least ${pricing[exchange].minimum}`,
      })),
    },
    managedPortfolios: {
      fees: yearly(PORTFOLIO_TYPES.GLOBAL),
      fields: [{ label: 'Management fee', value: yearly(PORTFOLIO_TYPES.GLOBAL) }],
    },
    cashManagement: {
      fees: yearly(cash),
      fields: [{ label: 'Management fee', value: yearly(cash) }],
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

/** What the customer pays in each market. */
service('tavrel').post('FETCH_COMMISSION_DATA', (call): CommissionData => {
  const { world, path, web } = call;
  const account = ownAccount(call, path.portfolioId);
  const exchange = oneOf(Object.values(ExchangeEnum));
  const exchanges = path.exchanges ? path.exchanges.split(',') : [];
  const now = new Date(world.clock.now());
  const nextMonth = Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 1) / DAY;
  return Object.fromEntries(
    read({ exchanges }, { exchanges: listOf(exchange) }).exchanges.map((one) => {
      const { rate, minimum, freeTrades } = pricing[one];
      const left = freeTradesLeft(world, account.id, one);
      return [
        one,
        {
          title: titles[one],
          logoUrl: web(`/media/flag-${one.toLowerCase()}.svg`),
          remainingFreeTrades: freeTrades > 0 ? left : null,
          ...(freeTrades > 0 && { freeTradesNextTopUpDate: dateOf(nextMonth) }),
          promoData: [
            {
              isActive: true,
              promoFields: [
                { type: 'HERO_TEXT', text: `${rate}%` },
                { type: 'SUB_TITLE', text: `of each trade, at least ${minimum}` },
              ],
            },
          ],
          ...(one === 'US' && {
            optionFees: {
              orderTypeToIndividualOrderBaseOvraFees: { MARKET: OPTION_FEE, LIMIT: OPTION_FEE },
              individualOrderMinimumOvraFees: OPTION_FEE,
            },
          }),
        },
      ];
    }),
  );
});
