import { useLoad } from '@/app/request/useLoad';
import { WealthProductTypes } from '@/constants/portfolios';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchSuitabilityDetailsFromDashboard } from '@/store/user/accountThunks';
import {
  getUserOnboardingPortfolioType,
  selectIsManagedOnboardingCompleted,
  selectSuitabilityDetails,
} from '@/store/user/onboardingSelectors';
import { getIsAIPortfolio, getIsCustomPortfolio } from '@/utils/portfolios';
import { toPendingPortfolio } from '@/wealth/catalogue/choice/chosenPortfolio';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';
import { UPCOMING } from '@/wealth/catalogue/store/contentSelectors';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

export interface SuitableCategory {
  key: string;
  category: string;
  label: string;
  portfolios: CatalogueEntry[];
}

const isOnSale = ({ status }: Pick<CatalogueEntry, 'status'>) =>
  (typeof status === 'object' ? status.value : status) !== UPCOMING;

/** The catalogue, cut down to what suits the customer and can be chosen with one press. */
export function useSuitablePortfolios() {
  const dispatch = useAppDispatch();
  const region = useAppSelector(selectAppCountry);
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const type = useAppSelector(getUserOnboardingPortfolioType) ?? '';
  const { suitablePortfolios } = useAppSelector(selectSuitabilityDetails);
  // Cash management has an onboarding of its own.
  const catalogue = usePortfolioContent(
    isOnboarded ? undefined : WealthProductTypes.MANAGED_PORTFOLIOS,
    { showLoader: false, skipCarousel: true },
  );
  const check = useLoad<unknown>(
    (done, failed) =>
      dispatch(
        fetchSuitabilityDetailsFromDashboard(toPendingPortfolio(type, region), done, failed),
      ),
    { isEnabled: !suitablePortfolios },
  );

  const isOffered = (entry: CatalogueEntry) =>
    isOnSale(entry) &&
    suitablePortfolios?.includes(entry.portfolioType) &&
    !getIsAIPortfolio(entry.portfolioType) &&
    // The onboarding puts a mix together later; on the dashboard it would be created empty.
    !(isOnboarded && getIsCustomPortfolio(entry.portfolioType));
  const categories: SuitableCategory[] | undefined =
    suitablePortfolios &&
    catalogue.content?.data
      .filter((category) => isOnSale(category) && !category.showCategoryNudge)
      .map(({ key, category, title, portfolios = [] }) => ({
        key,
        category,
        label: title,
        portfolios: portfolios.filter(isOffered),
      }))
      .filter(({ portfolios }) => portfolios.length > 0);

  return {
    content: catalogue.content,
    categories,
    hasFailed: catalogue.hasFailed || check.hasFailed,
    retry: catalogue.hasFailed ? catalogue.retry : check.retry,
  };
}
