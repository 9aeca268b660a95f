/*
 * Works out where the user goes on leaving without a transfer, from the route's params and the
 * navigation stack. goBack returns to the choice of methods when that lies directly below, and
 * transferLater may open the portfolio. In the remaining cases both end in leave.
 */
import { useNavigationState } from '@react-navigation/native';

import { brNavigate } from '@/app/links/brNavigate';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { GOTO_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { getCreationMessage } from '@/funding/add-funds/entry/creationMessage';
import type { AddFundsParams } from '@/funding/add-funds/params';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';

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
  const popupMessage = getCreationMessage(texts, previousScreen);
  // Back returns to the choice of methods, and "later" leaves that too.
  const isAboveChoice = useNavigationState(
    ({ routes, index }) => routes[index - 1]?.name === Routes.ADD_FUNDS,
  );
  // The index equals the number of routes below this one, so comparing it with pages makes sure
  // that pop has enough to remove.
  const depth = useNavigationState(({ index }) => index);
  // For a stack of home, choice and method the index is 2 and pages is 2, so leave pops both and
  // lands on home.
  const pages = isAboveChoice ? 2 : 1;

  const leave = () => {
    // A creation message also rules out popping below, so the user then ends on the dashboard or
    // at homeLink.
    if (popupMessage) dispatch(refreshAfterChange({ popupMessage }));
    if (
      previousScreen === Routes.TAG_CHILD_SCREEN ||
      previousScreen === Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN
    )
      navigation.navigate(Routes.DASHBOARD);
    else if (!popupMessage && depth >= pages) navigation.pop(pages);
    else brNavigate(homeLink);
  };
  const goBack = () => (isAboveChoice ? navigation.goBack() : leave());
  const transferLater = () =>
    previousScreen === Routes.MANAGE_FUNDS && portfolioId
      ? navigation.navigate(Routes.ACTIVE_PORTFOLIO, { portfolioId })
      : leave();
  return { goBack, transferLater };
}
