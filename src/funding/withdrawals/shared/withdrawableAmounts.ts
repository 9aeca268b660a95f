import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';

/** The whole value in each currency that it can be paid out in. */
export function getWholeAmounts(portfolio: Portfolio): Partial<Record<string, number>> {
  const { currency, nav, guaranteedPortfolioDetails, withdrawableAmounts } = portfolio;
  return getIsLockedIn(portfolio)
    ? { [currency]: guaranteedPortfolioDetails?.maturityValue || nav }
    : (withdrawableAmounts ?? {});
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
