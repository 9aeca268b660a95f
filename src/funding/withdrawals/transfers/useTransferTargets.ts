import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { selectWealthTransferablePortfolios } from '@/store/trade-user/selectors';
import { fetchWithdrawablePortfolioDetails } from '@/store/trade-user/thunks';
import { getIsAIPortfolio } from '@/utils/portfolios';

/** Accredited investors' portfolios take money only where the server says so, which is asked for here. */
export function useTransferTargets() {
  const isNeeded = useAppSelector((state) =>
    getPortfolios(state).some(({ type }) => getIsAIPortfolio(type)),
  );
  const isMissing = useAppSelector((state) => selectWealthTransferablePortfolios(state) === null);
  const { isLoading } = useStoreLoad(fetchWithdrawablePortfolioDetails(), { isEnabled: isNeeded });
  return { isLoading: isMissing && isLoading };
}
