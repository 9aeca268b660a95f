/*
 * Sends the request for a guaranteed portfolio and decides which funding screen follows.
 * `navigateToAddFunds` merges the choices into the route's portfolio and passes them to
 * `useCreatePortfolio`, which is given one callback for the bookkeeping and one for moving on. The
 * way on depends on the hand-over, a feature toggle, an account flag and the type, in that order
 * of precedence.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { LOADER_TAG } from '@/constants/names';
import { GUARANTEED_PORTFOLIO_TYPES_HK } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchDepositBankDetails } from '@/store/portfolio/cashThunks';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { logOverviewDone } from '@/wealth/create/confirm/overview/logOverviewDone';
import type { OverviewParams } from '@/wealth/create/confirm/params';
import { useCreatePortfolio } from '@/wealth/create/confirm/useCreatePortfolio';
import { useHandOver } from '@/wealth/create/confirm/useHandOver';
import { useRefreshOnboarding } from '@/wealth/create/confirm/useRefreshOnboarding';

const previousScreen = OnboardingRoutes.PORTFOLIO_OVERVIEW;

/** Creates a guaranteed portfolio and leads on to its funding. */
export function useGuaranteedCreation(type: string, params: OverviewParams) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const openPlan = useOpenPlan();
  const { isEnabled } = useFeatureToggle();
  const handOver = useHandOver(params);
  // The new portfolio changes what the onboarding state is derived from, so it is refreshed in the
  // success callback below.
  const refreshOnboarding = useRefreshOnboarding();
  const hasAddFunds = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.TRANSFER_PLAN_B),
  );
  // Both are needed: the flag on the account and one of the Hong Kong guaranteed types. Any other
  // combination takes the plan or the plain funding screen.
  const isFundedDirectly = hasAddFunds && GUARANTEED_PORTFOLIO_TYPES_HK.some((one) => one === type);
  const { portfolio, sourceScreen } = params;

  const onPrtfCreateSuccess = (body: CreatePortfolioRequest) => {
    refreshOnboarding({ isManaged: false });
    logOverviewDone(body, params);
  };
  const goOn = (portfolioId: string, body: CreatePortfolioRequest) => {
    // True means that the hand-over has taken the customer elsewhere, and navigating here as well
    // would open a second screen on top.
    if (handOver(portfolioId, body)) return;
    const funding = { sourceScreen, portfolioId };
    // Checked before `isFundedDirectly`: with the toggle off, even a Hong Kong type goes to the
    // plain funding screen.
    if (!isEnabled('transferPlan')) navigate(Routes.ADD_FUNDS, { ...funding, previousScreen });
    else if (isFundedDirectly)
      // Once the creation's loader has gone.
      setTimeout(() =>
        navigate(Routes.ADD_FUNDS_METHOD, { ...funding, isPortfolioCreationFlow: true }),
      );
    else openPlan(funding);
  };
  const { create, isCreated } = useCreatePortfolio(LOADER_TAG.ONBOARDING_PROCEED, {
    onCreated: onPrtfCreateSuccess,
    goOn,
  });

  // `type` is spread last, so it wins over a type in the route's portfolio or in the choices.
  const navigateToAddFunds = (choices: Partial<CreatePortfolioRequest>) =>
    create({ ...portfolio, ...choices, type }, () => {
      // The bank details are needed just for the screen with the ways of paying, so other types
      // don't ask for them.
      if (isFundedDirectly) dispatch(fetchDepositBankDetails(type, undefined, undefined, false));
    });
  return { navigateToAddFunds, isCreated };
}
