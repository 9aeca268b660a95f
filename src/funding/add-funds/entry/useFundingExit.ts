import { navigation, navigationRef } from '@/app/navigation/navigation';
import { Routes } from '@/constants/routes';
import type { FundingOrigin } from '@/funding/add-funds/params';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';

import { getCreationMessage } from './creationMessage';
import { useOpenPortfolioList } from './useOpenPortfolioList';

/** These create several portfolios, or somebody else's: no single list shows the result. */
const TO_DASHBOARD: readonly string[] = [
  Routes.TAG_CHILD_SCREEN,
  Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN,
];

/**
 * The way out of a portfolio's funding, done or not. It never leads back into the creation of a portfolio that now
 * exists, and it still works when the page has given its place to the next one.
 */
export function useFundingExit({
  previousScreen = '',
  portfolioType,
}: FundingOrigin & { portfolioType?: string }) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().add_funds_screen;
  const openList = useOpenPortfolioList(portfolioType);

  const leave = (afterMethodDone: boolean) => {
    if (previousScreen === Routes.ADD_PORTFOLIO_SCREEN)
      return dispatch(refreshAfterChange({ topMessage: texts.portfolio_add_success_text }));
    const popupMessage = getCreationMessage(texts, previousScreen);
    const hasChanged = afterMethodDone || popupMessage !== undefined;
    dispatch(refreshAfterChange({ popupMessage, showLoader: hasChanged }));
    if (TO_DASHBOARD.includes(previousScreen)) navigation.navigate(Routes.DASHBOARD);
    else if (!hasChanged && navigationRef.canGoBack()) navigationRef.goBack();
    else openList();
  };
  // After the navigation event that may have called it.
  return (afterMethodDone = false) => void setTimeout(() => leave(afterMethodDone));
}
