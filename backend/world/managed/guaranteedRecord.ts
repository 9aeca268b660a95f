import { GUARANTEED_TERMS } from '@/constants/portfolios';
import type { BannerInfo, GuaranteedPortfolioDetails } from '@/store/portfolio/records';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { toCents } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { reservedOf } from '@backend/world/funding/transit';
import { dateOf } from '@backend/world/market/hours';

import { amountsOf, lastDayOf, nextRate, offerOf, termRates } from './guaranteed';
import { standing } from './past';
import { currencyOf, type ManagedPortfolio, type Term } from './portfolios';
import { isMatured, termOf } from './term';
import { SOON } from './termNotices';
import { dayInWords, monthsInWords, termInWords } from './termWords';
import { navOf, portfolioToday, unitsOf } from './trading';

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
  const rate = term && !matured ? term.rate : nextRate(world, portfolio);
  const value = navOf(world, portfolio);
  const today = portfolioToday(world);
  /** What a term would bring that begins today. */
  const returnFor = (count: string, percent: number) =>
    toCents(value.times(percent / 100).times((lastDayOf(world, count) - today) / 365));
  const { invested, atMaturity } = term
    ? amountsOf(world, portfolio, term)
    : { invested: value, atMaturity: value.plus(returnFor(months, rate)) };
  const isFunded = unitsOf(world, portfolio).gt(0);

  return {
    currentValue: value.toNumber(),
    investedAmount: invested.toNumber(),
    netInvested: standing(world, portfolio)?.invested.toNumber() ?? 0,
    returnAtMaturity: atMaturity.minus(invested).toNumber(),
    maturityValue: atMaturity.toNumber(),
    returnRate: rate,
    lockInRate: rate,
    tenure: monthsInWords(customer, term?.months ?? months),
    maturityDate: term && dateOf(term.maturesOn),
    matured,
    portfolioLabel: termInWords(customer, term ?? { months, rate }),
    maturityOptionInfo: {
      transferToPortfolioId: null,
      bankId: null,
      ...maturity,
    },
    nextMaturityPeriod: months,
    tenureDetails: Object.fromEntries(
      Object.entries(termRates(world, currencyOf(portfolio)))
        .filter(([count]) => GUARANTEED_TERMS.some((one) => one === count))
        .map(([count, generalLockInRate]) => [
          count,
          {
            label: monthsInWords(customer, count),
            generalLockInRate,
            maturityDate: dateOf(lastDayOf(world, count)),
            returnAtMaturity: returnFor(count, generalLockInRate).toNumber(),
          },
        ]),
    ),
    ...(matured && isFunded && { maturityStateMessage: afterTerm(world, customer, portfolio) }),
    ...(isFunded &&
      !term &&
      (offer && reservedOf(world, portfolio).eq(0)
        ? {
            lockInCtaInfo: {
              title: say(customer, `Lock in ${rate}% p.a.`, `鎖定每年 ${rate}% 收益率`),
              description: say(
                customer,
                `Your money is here, but earns nothing yet. This rate holds until ${dayInWords(customer, offer.lastDay)}.`,
                `資金已到賬，但尚未開始賺取回報。此收益率有效至 ${dayInWords(customer, offer.lastDay)}。`,
              ),
            },
          }
        : {
            lockInDisabledMessage: offer
              ? say(
                  customer,
                  'Money is on its way out\nA rate can be locked in for what stays once it has gone.',
                  '資金正在轉出\n轉出完成後，可為留下的資金鎖定收益率。',
                )
              : say(
                  customer,
                  'Your money is here\nYour rate will be ready in a moment.',
                  '資金已到賬\n稍後即可鎖定收益率。',
                ),
          })),
    ...(!isFunded && {
      portfolioStatusMessage: term
        ? say(customer, 'All the money has left this portfolio.', '此投資組合的資金已全數轉出。')
        : say(customer, 'Waiting for funds', '等待資金'),
    }),
    bannerInfo: term && bannerOf(world, customer, portfolio, term),
  };
}

/** What becomes of the money whose term has ended. */
function afterTerm(world: World, customer: Customer, portfolio: ManagedPortfolio): string {
  const leaving = reservedOf(world, portfolio);
  if (leaving.eq(0))
    return say(
      customer,
      'Your money stays here and earns nothing until you tell us what comes next.',
      '資金會留在此處，期間不會賺取回報，直至你作出下一步指示。',
    );
  return leaving.lt(navOf(world, portfolio))
    ? say(
        customer,
        'Part of your money is on its way. The rest earns nothing. You can reinvest it once that part has gone.',
        '部分資金正在轉出，其餘資金留在此處，不會賺取回報。轉出完成後，你可選擇再投資。',
      )
    : say(customer, 'Your money is on its way', '資金正在轉出');
}

function bannerOf(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio,
  { maturesOn, rate }: Term,
): BannerInfo {
  const left = maturesOn - portfolioToday(world);
  const days = left === 1 ? '1 day' : `${left} days`;
  if (left > SOON)
    return portfolio.terms.length > 1
      ? {
          type: 'REINVESTED',
          title: say(customer, `Reinvested at ${rate}% p.a.`, `已按每年 ${rate}% 收益率再投資`),
          subtitle: say(
            customer,
            `Your return earns with the rest for another ${days}.`,
            `回報已連同本金再投資，尚有 ${left} 天到期。`,
          ),
        }
      : {
          type: 'LOCKED_IN',
          title: say(customer, `Locked in for another ${days}`, `尚有 ${left} 天到期`),
        };
  if (!isMatured(world, portfolio))
    return {
      type: 'MATURING',
      title:
        left > 0
          ? say(customer, `Matures in ${days}`, `將於 ${left} 天後到期`)
          : say(customer, 'Matures today', '今日到期'),
      subtitle: say(
        customer,
        'Please check what should happen with your money then.',
        '請確認到期後如何處理資金。',
      ),
    };
  if (reservedOf(world, portfolio).gt(0))
    return { type: 'LEAVING', title: afterTerm(world, customer, portfolio) };
  return {
    type: unitsOf(world, portfolio).gt(0) ? 'MATURED' : 'COMPLETED',
    title: say(customer, `Your term at ${rate}% p.a. has ended`, `已期滿，收益率為每年 ${rate}%`),
  };
}
