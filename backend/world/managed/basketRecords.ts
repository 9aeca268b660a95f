import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { PortfolioBasket } from '@/store/portfolio/records';
import type { KycAnswer } from '@/store/user/records';
import type { RecommendedAllocation, RecommendedBasket } from '@/wealth/catalogue/store/records';
import { shelves } from '@backend/fixtures/catalogue/offers';
import { portfolioNames } from '@backend/fixtures/reference/portfolios';
import { sayText } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import { planOf } from '@backend/world/funding/plans';

import { basketFigures } from './basketFigures';
import { type Basket, type BasketItem, isDormant, keyOf, nameOf } from './baskets';
import { figuresOf } from './portfolios';
import { changesOf, recommended, warned } from './recommendation';

type Role = Omit<RecommendedAllocation, 'portfolios'>;

// The colours stand on white and on navy.
const core: Role = { role: 'Core', color: '#4C7DF0', tags: { popular: true } };
const income: Role = { role: 'Income', color: '#1692B8' };
const satellite: Role = {
  role: 'Satellite',
  color: '#B8873D',
  tags: { advanced: true },
};

function roleOf(item: BasketItem): Role {
  if (item.theme) return satellite;
  return figuresOf(item).payout ? income : core;
}

function textsOf(customer: Customer, item: BasketItem) {
  const offer = shelves[customer.region].managed
    .flatMap(({ offers }) => offers)
    .find(({ type }) => type === keyOf(item));
  return { title: nameOf(customer, item), description: offer ? sayText(customer, offer.text) : '' };
}

/** The portfolios by the role that they play. */
const allocationsOf = (world: World, customer: Customer, items: readonly BasketItem[]) =>
  [core, income, satellite]
    .map((role): RecommendedAllocation => ({
      ...role,
      portfolios: items
        .filter((item) => roleOf(item) === role)
        .map((item) => ({
          portfolioType: item.type,
          theme: item.theme ?? null,
          ...textsOf(customer, item),
          allocationPercentage: item.percentage,
          isDisabled: item.isDisabled ?? false,
          isDormant: isDormant(world, item),
          portfolioId: item.portfolioId,
        })),
    }))
    .filter(({ portfolios }) => portfolios.length > 0);

const themesOnOffer = (customer: Customer) =>
  Object.fromEntries(
    portfolioNames[customer.region].flatMap(({ type, theme }) =>
      type === T.CUSTOM_USD && theme
        ? [[theme, { ...satellite, ...textsOf(customer, { type, theme, percentage: 0 }) }]]
        : [],
    ),
  );

function recordOf(
  world: World,
  customer: Customer,
  items: readonly BasketItem[],
  afterReset: readonly BasketItem[],
): RecommendedBasket {
  const states = planOf(world, customer)?.summaries.map(({ status }) => status) ?? [];
  const living = items.filter((item) => !isDormant(world, item));
  return {
    allocations: allocationsOf(world, customer, items),
    data: basketFigures(world, customer, living),
    themesData: themesOnOffer(customer),
    recommendedAllocationsWithAddedSatellitePortfolio: allocationsOf(world, customer, afterReset),
    isAnyTransferSummariesInIdentifiedState: states.includes('IDENTIFIED'),
    isAnyTransferSummariesInReceivedState: states.includes('RECEIVED'),
  };
}

/** With more percent than this in themes, a basket hangs on a few trends. */
const MOST_IN_THEMES = 30;

function warningFor(world: World, customer: Customer, items: readonly BasketItem[]) {
  const inThemes = items
    .filter(({ theme, isDisabled }) => theme && !isDisabled)
    .reduce((sum, { percentage }) => sum + percentage, 0);
  if (inThemes > MOST_IN_THEMES)
    return `${inThemes}% of your money would be in themes. They can rise and fall much more than the mix that we recommended.`;
  return warned(world).has(customer.id)
    ? 'This mix may rise and fall more than you told us you’re comfortable with.'
    : undefined;
}

/** With what the customer has changed of it. */
export function recommendationFor(world: World, customer: Customer): RecommendedBasket {
  const advice = recommended(customer);
  const items = changesOf(world, customer) ?? advice;
  return {
    ...recordOf(world, customer, items, advice),
    allocationUpdateWarningMessage: warningFor(world, customer, items),
  };
}

/** What the record of the onboarding says about it, once the quiz has been taken. */
export function quizOutcome(
  world: World,
  customer: Customer,
): Pick<KycAnswer, 'recommendedBasket' | 'userAllocatedBasket'> {
  if (!customer.assessment.investmentObjectiveBreakdown) return {};
  const advice = recommended(customer);
  const changes = changesOf(world, customer);
  return {
    recommendedBasket: recordOf(world, customer, advice, advice),
    userAllocatedBasket: changes && allocationsOf(world, customer, changes),
  };
}

export function basketRecord(world: World, customer: Customer, basket: Basket): PortfolioBasket {
  const advice = recommended(customer);
  // A reset keeps the portfolios that are there; those that the customer added stay in sight, switched off.
  const afterReset = [
    ...advice.map((item) => ({
      ...item,
      portfolioId: basket.items.find((own) => keyOf(own) === keyOf(item))?.portfolioId,
    })),
    ...basket.items
      .filter((own) => !advice.some((item) => keyOf(item) === keyOf(own)))
      .map((own) => ({ ...own, percentage: 0, isDisabled: true })),
  ];
  const record = recordOf(world, customer, basket.items, afterReset);
  return {
    ...record,
    id: basket.id,
    referenceCode: `OVB${basket.id.replace(/\D/g, '').padStart(6, '0')}`,
    portfolioDisplayDetails: record.allocations,
    portfolioBasketFundamentalData: record.data,
  };
}
