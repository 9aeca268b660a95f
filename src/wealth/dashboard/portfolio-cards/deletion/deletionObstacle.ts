import { FITBannerType } from '@/constants/wealth';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';

export type DeletionObstacle = 'received' | 'inPlan' | 'onlyOne';

export const getReceivedDeposit = ({ fundsInTransit }: Portfolio) =>
  fundsInTransit?.find(({ currentState }) => currentState === FITBannerType.TO_BE_INVESTED);

/** Why a portfolio that was never funded has to stay; nothing where it may go. */
export function selectDeletionObstacle(
  state: RootState,
  portfolio: Portfolio,
): DeletionObstacle | undefined {
  if (getReceivedDeposit(portfolio)) return 'received';
  if (portfolio.partOfTransferPlan) return 'inPlan';
  const count = (wanted: PortfolioStatusEnum) =>
    getPortfolios(state).filter(({ status }) => status === wanted).length;
  const isOnlyOne =
    count(PortfolioStatusEnum.ACTIVE) === 0 && count(PortfolioStatusEnum.INACTIVE) === 1;
  return isOnlyOne ? 'onlyOne' : undefined;
}
