import type { PortfolioType } from '@/constants/portfolios';
import type {
  WithdrawalBanner,
  WithdrawalReasonsReply,
} from '@/funding/withdrawals/withdrawalReasons';
import { paceOf } from '@backend/fixtures/catalogue/funds';
import { shelves } from '@backend/fixtures/catalogue/offers';
import { sayText } from '@backend/fixtures/reference/say';
import {
  withdrawalBanners,
  withdrawalReasons,
  type WithdrawalSource,
} from '@backend/fixtures/withdrawalReasons';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import {
  figuresOf,
  isSrs,
  type ManagedPortfolio,
  mixOf,
  portfoliosOf,
} from '@backend/world/managed/portfolios';
import { isLocked } from '@backend/world/managed/term';

/** Portfolios that the brokerage account's cash can go to. */
export const transferablePortfolios = (world: World, customer: Customer) =>
  portfoliosOf(world, customer).filter(
    (portfolio) => !isSrs(portfolio) && !isLocked(world, portfolio),
  );

const MOST_SUGGESTIONS = 3;

/** What else is on offer to everybody, the calmest first. */
function calmerTypes({ region }: Customer, portfolio: ManagedPortfolio): PortfolioType[] {
  const { swing } = paceOf(mixOf(portfolio));
  return shelves[region].managed
    .flatMap(({ isGuarded, offers }) => (isGuarded ? [] : offers))
    .map(({ type }) => ({ type, swing: figuresOf({ type }).swing }))
    .filter((offer) => offer.swing < swing)
    .toSorted((one, other) => one.swing - other.swing)
    .slice(0, MOST_SUGGESTIONS)
    .map(({ type }) => type);
}

function bannerFor(
  world: World,
  customer: Customer,
  portfolio: ManagedPortfolio | undefined,
): WithdrawalBanner | undefined {
  const { calmerPortfolios, ownPortfolios } = withdrawalBanners;
  if (!portfolio)
    return transferablePortfolios(world, customer).length === 0
      ? undefined
      : {
          type: 'TRADE_BANNER',
          title: sayText(customer, ownPortfolios.title),
          description: sayText(customer, ownPortfolios.text),
          redirectionType: 'TRANSFER_TO_WEALTH',
        };
  // Money of the retirement scheme can't change portfolios.
  const portfolioTypeList = isSrs(portfolio) ? [] : calmerTypes(customer, portfolio);
  if (portfolioTypeList.length === 0) return undefined;
  return {
    type: 'CROSS_SELL_BANNER',
    title: sayText(customer, calmerPortfolios.title),
    description: sayText(customer, calmerPortfolios.text),
    portfolioTypeList,
  };
}

function sourceOf(portfolio: ManagedPortfolio | undefined): WithdrawalSource {
  if (!portfolio) return 'brokerage';
  return figuresOf(portfolio).swing === 0 ? 'cash' : 'managed';
}

/** What to ask somebody who takes money out; without a portfolio, out of the brokerage account. */
export function withdrawalReasonsFor(
  world: World,
  customer: Customer,
  portfolio?: ManagedPortfolio,
): WithdrawalReasonsReply {
  const source = sourceOf(portfolio);
  const asked = withdrawalReasons.filter(({ sources }) => sources?.includes(source) ?? true);
  return {
    allReasonsData: Object.fromEntries(
      asked.map(({ value, label, details }) => [
        value,
        {
          label: sayText(customer, label),
          ...(details && {
            additionalReasonTitle: sayText(customer, details.title),
            additionalReasons: details.reasons.map((one) => ({
              value: one.value,
              label: sayText(customer, one.label),
            })),
          }),
        },
      ]),
    ),
    banner: bannerFor(world, customer, portfolio),
  };
}
