/*
 * Joins the creation of a portfolio to what follows it. `useCreatePortfolio` runs the request and
 * is given two callbacks: `onCreated` refreshes the onboarding data and logs the creation, and
 * `goOn` picks the next page.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { LOADER_TAG } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { getIsPlovaPortfolio, getIsSRSPortfolio } from '@/utils/portfolios';
import { logPortfolioCreated } from '@/wealth/create/confirm/confirmationEvents';
import type { CreationRoad } from '@/wealth/create/confirm/params';
import { useCreatePortfolio } from '@/wealth/create/confirm/useCreatePortfolio';
import { useHandOver } from '@/wealth/create/confirm/useHandOver';
import { useRefreshOnboarding } from '@/wealth/create/confirm/useRefreshOnboarding';

/** Creates the confirmed portfolio and leads on to its funding. */
export function useConfirmation(road: CreationRoad) {
  const { navigate } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const openPlan = useOpenPlan();
  const handOver = useHandOver(road);
  const refreshOnboarding = useRefreshOnboarding();

  return useCreatePortfolio(LOADER_TAG.CONFIRM_PORTFOLIO, {
    // Kept apart from `goOn`, so that moving on again from a created portfolio needn't log it a
    // second time.
    onCreated: (body) => {
      refreshOnboarding({ isManaged: !getIsPlovaPortfolio(body.type) });
      logPortfolioCreated(body, road);
    },
    // The order decides. `handOver` comes first and ends the matter if it returns true; next comes
    // the transfer plan, if enabled. Only then does the type count: SRS portfolios have a funding
    // page of their own, and the rest go to `ADD_FUNDS`.
    goOn: (portfolioId, body) => {
      if (handOver(portfolioId, body)) return;
      const funding = {
        portfolioId,
        previousScreen: Routes.CONFIRM_PORTFOLIO_NATIVE,
        sourceScreen: road.sourceScreen,
      };
      if (isEnabled('transferPlan')) return openPlan(funding);
      const portfolioType = body.type;
      if (getIsSRSPortfolio(portfolioType))
        navigate(Routes.SRS_ADD_FUNDS, { ...funding, portfolioType });
      else navigate(Routes.ADD_FUNDS, { ...funding, portfolioType, showProtectedRiskPopup: false });
    },
  });
}
