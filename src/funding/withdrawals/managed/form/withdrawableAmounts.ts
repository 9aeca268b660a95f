import type { Portfolio } from '@/store/portfolio/records';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';

/** The money stays until the end of its term, and a withdrawal waits for that day. */
export const getIsLockedIn = ({ type, status, guaranteedPortfolioDetails }: Portfolio) =>
  getIsGuaranteedPortfolio(type) &&
  status === PortfolioStatusEnum.ACTIVE &&
  !guaranteedPortfolioDetails?.matured;

/** The whole value in each currency that it can be paid out in. */
export function getWholeAmounts(portfolio: Portfolio): Partial<Record<string, number>> {
  const { currency, nav, guaranteedPortfolioDetails, withdrawableAmounts } = portfolio;
  return getIsLockedIn(portfolio)
    ? { [currency]: guaranteedPortfolioDetails?.maturityValue || nav }
    : withdrawableAmounts;
}

/** In the region's order, the first of which is proposed. */
export function getWithdrawalCurrencies(
  portfolio: Portfolio,
  offered: readonly string[] | undefined,
): string[] {
  const payable = Object.keys(getWholeAmounts(portfolio));
  const ordered = (offered ?? []).filter((currency) => payable.includes(currency));
  return ordered.length > 0 ? ordered : payable;
}
