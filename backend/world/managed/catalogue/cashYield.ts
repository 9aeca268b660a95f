import { TierEnum } from '@/constants/account';
import { FLEXI_PORTFOLIO_TYPES_HK, type PortfolioType } from '@/constants/portfolios';
import type { CashYield } from '@/wealth/catalogue/store/records';
import { CASH_FUND_FEE } from '@backend/fixtures/catalogue/figures';
import { userTiers } from '@backend/fixtures/pricing';
import { total } from '@backend/world/core/money';
import { afterFees, feeOf, figuresOf } from '@backend/world/managed/portfolios';

/** What is left of the funds' return. Their own fee is part of their prices; ours and the rebate are booked apart. */
export function cashYieldOf(type: PortfolioType, tier: TierEnum = TierEnum.BLUE): CashYield {
  const figures = figuresOf({ type });
  const { growth, rebate } = figures;
  return {
    grossReturn: total([growth, CASH_FUND_FEE]).toNumber(),
    fundFee: CASH_FUND_FEE,
    rebates: rebate,
    managementFee: feeOf(tier, figures),
    projectedReturn: afterFees(growth, tier, figures),
    yield: total([growth, rebate]).toNumber(),
    // Hong Kong says how much of the trailer fee comes back: all of it.
    rebatePercentage: FLEXI_PORTFOLIO_TYPES_HK.includes(type) ? 100 : rebate,
  };
}

/** For everybody, and for each tier that pays another fee. */
export function cashYields(type: PortfolioType): Record<string, CashYield> {
  const overall = cashYieldOf(type);
  const others = Object.values(TierEnum)
    .map((tier) => [userTiers[tier], cashYieldOf(type, tier)] as const)
    .filter(([, { managementFee }]) => managementFee !== overall.managementFee);
  return { overall, ...Object.fromEntries(others) };
}
