import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { SelectCashPortfolio } from './SelectCashPortfolio';

/** Where customers add a cash portfolio. The terms of a guaranteed one take its place. */
export function SelectCashPortfolioDashboardScreen() {
  const params = useParams(Routes.CHOOSE_CASH_PORTFOLIO);
  const { replace } = useAppNavigation();
  const { general } = useTranslations();
  const { sourceScreen = Routes.TAB_HOME } = params;
  return (
    <AnimatedBarWrapper
      product={ProductEnum.WEALTH}
      showBackButton
      title={general.add_portfolio_cta}
    >
      <SelectCashPortfolio
        isDashboardFlow
        route={{ params }}
        navigateToKYCScreen={(portfolio) =>
          replace(Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD, { portfolio, sourceScreen })
        }
      />
    </AnimatedBarWrapper>
  );
}
