import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';

import { KidsPortfolioSuccessContainer } from './success/KidsPortfolioSuccessContainer';

export const KidsPortfolioSuccessScreen = () => (
  <KidsPortfolioSuccessContainer {...useParams(Routes.KIDS_PORTFOLIO_SUCCESS)} />
);
