import { getIsEmpty } from '@/funding/withdrawals/shared/withdrawableAmounts';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';
import { getIsPlovaPortfolio, getIsSRSPortfolio } from '@/utils/portfolios';

import type { FundsOptionKey } from './options';

/** Whether a portfolio can be chosen for a movement. */
export function isPickable(key: FundsOptionKey, portfolio: Portfolio): boolean {
  const { type, status, isWithdrawalBlocked } = portfolio;
  if (key === 'add') return !getIsLockedIn(portfolio) && status !== PortfolioStatusEnum.DORMANT;
  if (isWithdrawalBlocked || getIsEmpty(portfolio)) return false;
  if (key === 'internal_transfer') return !getIsSRSPortfolio(type);
  if (key === 'withdraw_to_cash') return !getIsSRSPortfolio(type) && !getIsPlovaPortfolio(type);
  return true;
}
