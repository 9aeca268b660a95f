/*
 * Ties each of the two products an account can begin with to its test ids and analytics events,
 * for useChooseProduct to take as one value.
 */
import { ProductEnum } from '@/constants/products';
import { addPackage } from '@/ui/testIds';

import { SELECT_PRODUCT_ANALYTICS as EVENTS } from './events';

const idsOf = (name: string) =>
  addPackage({
    SECTION: `${name}_section`,
    LEARN_MORE: `${name}_learn_more`,
    SUBMIT: `${name}_select`,
  });

/**
 * useChooseProduct tells the offers apart by comparing with this very object, so a copy of it
 * would be checked against the brokerage's progress.
 */
export const MANAGED = {
  product: ProductEnum.WEALTH,
  ids: idsOf('managed_portfolios'),
  learnMoreClick: EVENTS.managedLearnMoreClick,
  featuresLoad: EVENTS.managedPortfolioScreenLoad,
  click: EVENTS.managedClick,
  signup: EVENTS.wealthSignup,
  select: EVENTS.wealthProductSelect,
} as const;

export const BROKERAGE = {
  product: ProductEnum.ACTIVE_TRADING,
  ids: idsOf('brokerage'),
  learnMoreClick: EVENTS.brokerageLearnMoreClick,
  featuresLoad: EVENTS.brokerageScreenLoad,
  click: EVENTS.brokerageClick,
  signup: EVENTS.tradeSignup,
  select: EVENTS.tradeProductSelect,
} as const;

/** What an account can begin with. */
export type Offer = typeof MANAGED | typeof BROKERAGE;
