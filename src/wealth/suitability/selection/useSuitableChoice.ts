import { useState } from 'react';

import { setUserUnauthenticated } from '@/app/init/sessionThunks';
import { getPortfolioMetadata } from '@/app/init/store/selectors';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { NO_DEPOSITS } from '@/constants/plannedDeposits';
import { defaultPortfolioData } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { createPortfolio } from '@/store/portfolio/createPortfolio';
import type { CreatePortfolioRequest, Portfolio } from '@/store/portfolio/records';
import { hideLoaderAction, showLoaderAction } from '@/store/ui/slice';
import { fetchKycDetails } from '@/store/user/kycThunks';
import {
  selectIsManagedOnboardingCompleted,
  selectSuitabilityDataId,
} from '@/store/user/onboardingSelectors';
import type { PendingPortfolio } from '@/store/user/records';
import { setUserOnboardingPortfolio } from '@/store/user/slice';
import { useSuccessPause } from '@/ui/hooks/useSuccessPause';
import { getPortfolioDetails, getThemePortfolioDetails } from '@/utils/portfolioDetails';
import { getIsGuaranteedPortfolio } from '@/utils/portfolios';
import {
  getOffersSrs,
  toNewPortfolio,
  toPendingPortfolio,
} from '@/wealth/catalogue/choice/chosenPortfolio';
import type { FundingOption } from '@/wealth/catalogue/choice/params';
import { saveSuitabilityStep } from '@/wealth/catalogue/choice/suitability/saveSuitabilityStep';
import { useIsCkaTestRequired } from '@/wealth/catalogue/choice/useIsCkaTestRequired';
import { logPortfolioCreated } from '@/wealth/create/confirm/confirmationEvents';
import { useRefreshOnboarding } from '@/wealth/create/confirm/useRefreshOnboarding';

import type { SelectionEvents } from './events';
import type { SelectionDesign, SelectionProps } from './selection.types';
import { useDashboardWay } from './useDashboardWay';

const SUCCESS_TIME = 3_000;

interface Choice {
  portfolio: CreatePortfolioRequest;
  icon?: string;
  /** Once it is created. */
  id?: string;
}

/** Takes a portfolio in place of the unsuitable one. */
export function useSuitableChoice(
  design: SelectionDesign,
  { route: { params = {} }, navigateToKYCScreen }: SelectionProps,
  events: SelectionEvents,
) {
  const dispatch = useAppDispatch();
  const { push, pop } = useAppNavigation();
  const isCkaTestRequired = useIsCkaTestRequired();
  const hasTransferPlans = useFeatureToggle().isEnabled('transferPlan');
  const region = useAppSelector(selectAppCountry);
  const metadata = useAppSelector(getPortfolioMetadata);
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  const suitabilityDataId = useAppSelector(selectSuitabilityDataId) ?? null;
  const navigateToNextScreen = useDashboardWay(design, params);
  const refreshOnboarding = useRefreshOnboarding();
  const { submit, submitSteps, isSubmitting } = useSubmit();
  const [choice, setChoice] = useState<Choice>();
  // The list stays in the stack. Who comes back and presses the same card gets no second portfolio.
  const [createdIds, setCreatedIds] = useState<Partial<Record<string, string>>>({});

  const goOn = () => {
    if (!isOnboarded) navigateToKYCScreen();
    else if (choice) navigateToNextScreen(choice.portfolio, choice.id);
  };
  /** Another portfolio may bring other steps. Without an answer, those of the last one hold. */
  const reloadSteps = (done: () => void) => dispatch(fetchKycDetails(done, done, true));
  const [isSuccessShown, showSuccess] = useSuccessPause(
    SUCCESS_TIME,
    goOn,
    design === 'newer' && !isOnboarded ? reloadSteps : undefined,
  );
  const succeed = (made: Choice) => {
    setChoice(made);
    showSuccess();
    logAnalytics(events.CHANGE_PORTFOLIO_SCREEN_LOAD);
  };

  const closeStep = (pending: PendingPortfolio, made: Choice) =>
    submitSteps(
      () => {
        dispatch(showLoaderAction());
        return dispatch(saveSuitabilityStep(pending)).finally(() => dispatch(hideLoaderAction()));
      },
      { lookAt: null, onDone: () => succeed(made) },
    );

  const create = (parentType: string, made: Choice) => {
    if (createdIds[parentType]) return succeed({ ...made, id: createdIds[parentType] });
    const endSession = () => dispatch(setUserUnauthenticated(true));
    submit<Portfolio>(
      (done, failed) =>
        dispatch(createPortfolio({ ...made.portfolio, ...NO_DEPOSITS }, done, failed, endSession)),
      {
        lookAt: 'portfolios',
        onDone: ({ id }) => {
          setCreatedIds({ ...createdIds, [parentType]: String(id) });
          refreshOnboarding({ isManaged: true });
          logPortfolioCreated(made.portfolio, params);
          succeed({ ...made, id: String(id) });
        },
      },
    );
  };

  function take(parentType: string, config: FundingOption[] = [], selectedPortfolioType?: string) {
    const pending = toPendingPortfolio(parentType, region);
    const portfolio = { ...toNewPortfolio(pending, metadata), suitabilityDataId };
    const portfolioDetail =
      getThemePortfolioDetails(metadata, parentType) ?? getPortfolioDetails(metadata, parentType);
    const funding = { config, selectedPortfolioType };
    const offersSrs = getOffersSrs(config);
    // Money of the retirement scheme can't be put aside for a child.
    if (offersSrs && design === 'older' && !params.isKidsFlow)
      return push(Routes.SELECT_FUND_SOURCE, {
        ...funding,
        sourceScreen: params.sourceScreen,
        withdrawingPortfolioId: params.withdrawingPortfolioId,
        isSuitable: true,
        suitabilityPayload: portfolio,
      });

    dispatch(setUserOnboardingPortfolio({ type: parentType }));
    const made = { portfolio, icon: design === 'newer' ? undefined : portfolioDetail?.icon };
    if (isOnboarded) {
      // A guaranteed portfolio is created by its overview, once its term is chosen.
      const isCreatedHere = hasTransferPlans && !getIsGuaranteedPortfolio(pending.type);
      return isCreatedHere ? create(parentType, made) : succeed(made);
    }
    if (!offersSrs || design === 'tabs') return closeStep(pending, made);
    const chosen = { parentType, defaultPortfolioData, portfolioDetail };
    navigateToKYCScreen({
      navScreenProps: { isSRS: true, isSuilablePortfolio: true, ...funding, ...chosen },
    });
  }

  const onSubmitPortfolio: typeof take = (parentType, ...funding) => {
    if (isSubmitting || isSuccessShown) return;
    logAnalytics(events.CONFIRM_PORTFOLIOS_CLICK(parentType));
    // The onboarding has a step of its own for the assessment.
    if (!isOnboarded || !isCkaTestRequired(parentType)) return take(parentType, ...funding);
    const onSubmit = toRouteCallback(() => {
      pop();
      take(parentType, ...funding);
    });
    push(Routes.INVESTMENT_KNOWLEDGE_DASHBOARD, { onSubmit, product: ProductEnum.WEALTH });
  };
  return { onSubmitPortfolio, choice, isSuccessShown };
}
