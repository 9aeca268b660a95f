import { MetaFlags } from '@/constants/flags';
import { GUARANTEED_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import { getStore } from '@/store/access';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import { getPortfolios } from './selectors';

/** Hong Kong's guaranteed portfolios take one transfer each, and no plan. */
export const takesNoPlan = (type: string | null | undefined) =>
  Boolean(selectAccountConfigFeature(getStore().getState(), MetaFlags.TRANSFER_PLAN_B)) &&
  GUARANTEED_PORTFOLIO_TYPES_HK.some((one) => one === type);

/** Such a portfolio, if the customer has no other: all their money is for it. */
export function findOnlyUnplanned() {
  const [portfolio, ...others] = getPortfolios(getStore().getState());
  return others.length === 0 && takesNoPlan(portfolio?.type) ? portfolio : undefined;
}
