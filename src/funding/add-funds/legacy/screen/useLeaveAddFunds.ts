import { brNavigate } from '@/app/links/brNavigate';
import { navigationRef } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { GOTO_LINKS } from '@/constants/links';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { getCreationMessage } from '@/funding/add-funds/entry/creationMessage';
import type { AddFundsParams } from '@/funding/add-funds/params';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { refreshAccountInfo } from '@/store/user/accountThunks';

/** The ways out without a transfer. None leads back into the creation of a portfolio that now exists. */
export function useLeaveAddFunds({
  portfolioId,
  previousScreen,
  sourceScreen = Routes.TAB_HOME,
}: AddFundsParams) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useTranslations().add_funds_screen;
  const homeLink =
    GOTO_LINKS[sourceScreen === Routes.TAB_HOME ? Routes.TAB_HOME : Routes.TAB_PORTFOLIOS];
  const popupMessage =
    previousScreen === OnboardingRoutes.PORTFOLIO_OVERVIEW
      ? texts.portfolio_add_success_text
      : getCreationMessage(texts, previousScreen);

  const goBack = () => {
    if (popupMessage) dispatch(refreshAccountInfo({ popupMessage }));
    if (
      previousScreen === Routes.TAG_CHILD_SCREEN ||
      previousScreen === Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN
    )
      navigation.navigate(Routes.DASHBOARD);
    else if (!popupMessage && navigationRef.canGoBack()) navigation.goBack();
    else brNavigate(homeLink);
  };
  const transferLater = () =>
    previousScreen === Routes.MANAGE_FUNDS && portfolioId
      ? navigation.navigate(Routes.ACTIVE_PORTFOLIO, { portfolioId })
      : goBack();
  return { goBack, transferLater };
}
