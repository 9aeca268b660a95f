import { useParams } from '@/app/navigation/useParams';
import type { PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';

/** What the composition screen shows. The store is newer than the route's inputs, which stand in where it has nothing. */
export function useComposition() {
  const params = useParams(Routes.COMPOSITION);
  const { isEnabled } = useFeatureToggle();
  const id = params.portfolioId ?? params.id;
  const portfolio = useAppSelector((state) => getPortfolio(state, id));
  const { holdings, compositionOrdered, customRebalancing } = portfolio?.holdings
    ? portfolio
    : params;
  const { currency, status } = portfolio ?? params;
  const type = params.portfolioType ?? portfolio?.type;
  return {
    details: { id, currency, type, status },
    holdings,
    compositionOrdered,
    customRebalancing,
    isEditableType: isEnabled(`${type as PortfolioType}.showEditComposition`),
    sourceScreen: params.sourceScreen,
  };
}
