import { TierEnum } from '@/constants/account';
import { MANAGEMENT_FEES } from '@/constants/fees';
import { FLEXI_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import { getIsGuaranteedPortfolio, getIsPlovaPortfolio } from '@/utils/portfolios';

/** In percent a year. A locked rate is what the customer gets, and Hong Kong charges nothing for cash. */
export function managementFeeOf(type: string, plan: string | undefined): number {
  const isFree = FLEXI_PORTFOLIO_TYPES_HK.some((one) => one === type);
  if (isFree || getIsGuaranteedPortfolio(type)) return 0;
  const tier = Object.values(TierEnum).find((one) => one === plan) ?? TierEnum.BLUE;
  return MANAGEMENT_FEES[tier][getIsPlovaPortfolio(type) ? 'cash' : 'managed'];
}
