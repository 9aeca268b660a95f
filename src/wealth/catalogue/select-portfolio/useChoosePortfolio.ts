import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useAppSelector } from '@/store/hooks';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';
import {
  getIsAIPortfolio,
  getIsCustomPortfolio,
  getIsPlovaPortfolio,
  getIsPortfolioTheme,
} from '@/utils/portfolios';
import { useCashChoice } from '@/wealth/catalogue/choice/cash/useCashChoice';
import { logChoosePortfolio, logViewPortfolio } from '@/wealth/catalogue/choice/choiceEvents';
import { getIsThemed, getOffersSrs } from '@/wealth/catalogue/choice/chosenPortfolio';
import { usePendingChoice } from '@/wealth/catalogue/choice/usePendingChoice';
import { usePortfolioPopup } from '@/wealth/catalogue/choice/usePortfolioPopup';
import { useSuitabilityCheck } from '@/wealth/catalogue/choice/useSuitabilityCheck';
import { getHasDetails } from '@/wealth/catalogue/landing/frame/PortfolioDetails';
import type { CatalogueEntry, PortfolioContent } from '@/wealth/catalogue/store/records';

import type { CatalogueParams } from './useCatalogue';

const getHasLandingPage = (type: string) =>
  getIsCustomPortfolio(type) ||
  type === PORTFOLIO_TYPES.CASH ||
  type === PORTFOLIO_TYPES.PLOVA_HK_USD;

/** Where the cards of the dashboard's catalogue lead. The list draws `popup`. */
export function useChoosePortfolio(
  content: PortfolioContent | null,
  { sourceScreen, updatedData }: CatalogueParams,
) {
  const { navigate } = useAppNavigation();
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const checkSuitability = useSuitabilityCheck({ sourceScreen });
  const { updatePendingPortfolioData } = usePendingChoice();
  const chooseCash = useCashChoice(
    {
      isDashboardFlow: true,
      navigateToKYCScreen: (portfolio) =>
        navigate(Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD, {
          portfolio,
          sourceScreen: sourceScreen ?? Routes.TAB_HOME,
        }),
    },
    sourceScreen,
  );

  /** For the pages that lead on by themselves. Cash suits everybody. */
  const paramsOf = (type: string) => ({
    portfolioType: type as PortfolioType,
    sourceScreen,
    checkSuitability: !getIsPlovaPortfolio(type),
  });

  const onConfirm = (entry: CatalogueEntry, selectedPortfolioType?: string) => {
    const { portfolioType: type, config = [] } = entry;
    if (getIsPlovaPortfolio(type)) chooseCash(type, config, selectedPortfolioType);
    else if (getOffersSrs(config))
      navigate(Routes.SELECT_FUND_SOURCE, {
        config,
        selectedPortfolioType,
        sourceScreen: sourceScreen ?? Routes.TAB_HOME,
      });
    else if (getIsAIPortfolio(type)) navigate(Routes.ADD_PORTFOLIO, paramsOf(type));
    else if (isOnboarded) checkSuitability(type);
    // A link can bring a newcomer here.
    else updatePendingPortfolioData(type, getIsThemed(type));
    logChoosePortfolio(entry, 'Dashboard');
  };
  const { openPopup, popup } = usePortfolioPopup({ content, onConfirm, updatedData });

  const onBrowse = (entry: CatalogueEntry) => {
    const type = entry.portfolioType;
    logViewPortfolio(entry, 'Dashboard');
    if (getIsPortfolioTheme(type))
      navigate(Routes.THEME_DETAILS, { ...paramsOf(type), insideDashboard: true });
    else if (getHasLandingPage(type))
      navigate(Routes.PORTFOLIO_LANDING, { ...paramsOf(type), insideDashboard: true });
    else openPopup(entry);
  };

  /** A picture leads straight to the figures, where the type has a page of them. */
  const openDetails = (portfolioType: string) => {
    if (!getHasDetails(portfolioType as PortfolioType)) return false;
    logViewPortfolio({ portfolioType }, 'Dashboard');
    navigate(Routes.PORTFOLIO_LANDING, {
      ...paramsOf(portfolioType),
      insideDashboard: true,
      initialTab: 'details',
    });
    return true;
  };
  const onPicturePress = (entry: CatalogueEntry) => {
    if (!openDetails(entry.portfolioType)) onBrowse(entry);
  };

  return { handlers: { onBrowse, onConfirm }, openDetails, onPicturePress, popup };
}
