import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { ManagedPortfolioContainer } from '@/home/portfolios/ManagedPortfolioContainer';
import { useWealthKycData } from '@/home/portfolios/useWealthKycData';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { WealthOnboarding } from './WealthOnboarding';

/** The portfolios of a product line, or the way to open it. */
export function ProductLineHome() {
  const params = useParams(Routes.MANAGED_PORTFOLIOS);
  const isCash = params.type === GroupedPortfolioTypeEnum.PLOVA;
  const productType = isCash ? ProductEnum.CASH : ProductEnum.MANAGED;
  const [isUnified] = useUnifiedOnboarding();
  const { showNudge } = useWealthKycData(productType);
  // The page of the portfolios leads into the unified onboarding itself.
  return showNudge && !isUnified ? (
    <WealthOnboarding productType={productType} />
  ) : (
    <ManagedPortfolioContainer />
  );
}
