import type { GuaranteedPortfolioDetails } from '@/store/portfolio/records';
import { GUARANTEED_TERMS } from '@/constants/portfolios';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { toCents } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { dateOf } from '@backend/world/market/hours';

import { isMatured, offerOf, rateOfToday, termOf, termRates } from './guaranteed';
import { standing } from './past';
import { currencyOf, type ManagedPortfolio } from './portfolios';
import { navOf, portfolioDay, portfolioToday, unitsOf } from './trading';

const interest = (rate: number, days: number) => 1 + ((rate / 100) * days) / 365;

const inWords = (time: number, locale: string) =>
  new Date(dateOf(portfolioDay(time))).toLocaleDateString(locale, {
    dateStyle: 'medium',
    timeZone: 'UTC',
  });

/** Everything that only guaranteed portfolios have. */
export function guaranteedRecord(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
): GuaranteedPortfolioDetails {
  const { months, maturity } = portfolio;
  const term = termOf(world, portfolio);
  const offer = offerOf(world, portfolio);
  const matured = isMatured(world, portfolio);
  const rate = term && !matured ? term.rate : rateOfToday(world, portfolio);
  const invested = toCents(unitsOf(world, portfolio));
  const days = term ? term.maturesOn - term.lockedOn : Math.round((Number(months) * 365) / 12);
  const maturityValue = toCents(invested.times(interest(term?.rate ?? rate, days)));
  const isFunded = invested.gt(0);
  const label = (count: string) =>
    count === '1'
      ? say(customer, '1 month', '1 個月')
      : say(customer, `${count} months`, `${count} 個月`);

  return {
    currentValue: navOf(world, portfolio).toNumber(),
    investedAmount: invested.toNumber(),
    netInvested: standing(world, portfolio)?.invested.toNumber() ?? 0,
    returnAtMaturity: maturityValue.minus(invested).toNumber(),
    maturityValue: maturityValue.toNumber(),
    returnRate: rate,
    lockInRate: rate,
    tenure: label(term?.months ?? months),
    maturityDate: term && dateOf(term.maturesOn),
    matured,
    portfolioLabel: say(
      customer,
      `${label(term?.months ?? months)} at ${rate}% p.a.`,
      `${label(term?.months ?? months)}，年利率 ${rate}%`,
    ),
    maturityOptionInfo: {
      transferToPortfolioId: null,
      bankId: null,
      ...maturity,
    },
    tenureDetails: Object.fromEntries(
      Object.entries(termRates(world, currencyOf(portfolio)))
        .filter(([count]) => GUARANTEED_TERMS.some((one) => one === count))
        .map(([count, generalLockInRate]) => [count, { label: label(count), generalLockInRate }]),
    ),
    ...(matured &&
      isFunded && {
        maturityStateMessage: say(
          customer,
          'Your money stays here until you tell us what comes next.',
          '資金會留在此處，直至你作出下一步指示。',
        ),
      }),
    ...(isFunded &&
      !term &&
      (offer
        ? {
            lockInCtaInfo: {
              title: say(customer, `Lock in ${rate}% p.a.`, `鎖定年利率 ${rate}%`),
              description: say(
                customer,
                `Your money is here. Lock in your rate by ${inWords(offer.until, 'en-GB')}.`,
                `資金已到賬。請於 ${inWords(offer.until, 'zh-HK')} 前鎖定利率。`,
              ),
            },
          }
        : {
            lockInDisabledMessage: say(
              customer,
              'Your money is here. Your rate will be ready in a moment.',
              '資金已到賬，利率即將可供鎖定。',
            ),
          })),
    ...(!isFunded && {
      portfolioStatusMessage: say(customer, 'Waiting for funds', '等待資金'),
    }),
    ...(term &&
      !matured && {
        bannerInfo: {
          type: 'LOCKED_IN',
          title: say(
            customer,
            `Locked in for another ${term.maturesOn - portfolioToday(world)} days`,
            `尚有 ${term.maturesOn - portfolioToday(world)} 天到期`,
          ),
        },
      }),
  };
}
