/*
 * Decides what follows when a customer accepts the portfolio on the summary or makes a theme their
 * own. `onSubmitAction` builds a full record from the defaults and the page's values, then picks
 * the suitability check, the onboarding's callback, the risk warning or `handleNext`. The warning
 * holds the record in state until it is confirmed, and `handleNext` then takes it to the
 * newcomer's step, the kids step or the next route.
 */
import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import {
  defaultPortfolioData,
  PORTFOLIO_TYPES as T,
  type PortfolioType,
} from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getIsSelectedRiskLow, selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { getIsGuaranteedPortfolio, getIsPortfolioTheme } from '@/utils/portfolios';
import { useNewcomersWay } from '@/wealth/catalogue/choice/useNewcomersWay';
import { useOpenKidsStep } from '@/wealth/catalogue/choice/useOpenKidsStep';
import { useOpenSuitability } from '@/wealth/catalogue/choice/useOpenSuitability';
import { startFromTheme } from '@/wealth/create/custom/cart/thunks';
import { dropBuilder } from '@/wealth/create/custom/dropBuilder';

import type { PortfolioRecord } from './containers/ContainerProps';
import { ADD_PORTFOLIO_EVENTS } from './events';
import type { AddPortfolioParams } from './params';

/** Nothing in these softens a fall. */
const WITHOUT_BONDS: readonly string[] = [
  T.GLOBALE100,
  T.SRS_GLOBALE100,
  T.GLOBAL_EQUITY_100_HK,
  T.REITS100,
];

/** The ways on from a summary: to the suitability check, back into the onboarding, or to the confirmation. */
export function useAddPortfolio(params: AddPortfolioParams) {
  const { checkSuitability, sourceScreen, withdrawingPortfolioId, isKidsFlow } = params;
  const portfolioType = params.portfolioType as PortfolioType;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { navigate } = navigation;
  const [isUnifiedOnboarding] = useUnifiedOnboarding();
  const isOnboarded = useAppSelector(selectOnboardingInfo)?.managedPortfolioOnboardingCompleted;
  const openSuitability = useOpenSuitability();
  const openAccount = useNewcomersWay();
  const openKidsStep = useOpenKidsStep(isKidsFlow);
  const isRiskLow = useAppSelector(getIsSelectedRiskLow);
  const [warnedOf, setWarnedOf] = useState<PortfolioRecord>();

  const isTheme = getIsPortfolioTheme(portfolioType);
  // Needs a theme, no pending suitability check and a unified onboarding that isn't completed;
  // even then it is undefined if the route brought no `onSubmit`. It decides both where a submit
  // goes and whether customising is offered.
  const handBack =
    isTheme && !checkSuitability && isUnifiedOnboarding && !isOnboarded
      ? params.onSubmit
      : undefined;
  const road = { sourceScreen, withdrawingPortfolioId };

  const handleNext = (portfolio: PortfolioRecord) => {
    // The summary can stay mounted under the next screen, so a warning left set would still be
    // open on the way back.
    setWarnedOf(undefined);
    // Where both ways exist, this one comes before the kids step.
    if (openAccount) return openAccount(portfolio.theme || portfolioType);
    if (openKidsStep) return openKidsStep(navigate, { portfolio, sourceScreen });
    const route = getIsGuaranteedPortfolio(portfolio.type)
      ? Routes.PRE_PORTFOLIO_OVERVIEW_DASHBOARD
      : Routes.CONFIRM_PORTFOLIO_NATIVE;
    navigate(route, { portfolio, ...road });
  };

  const onSubmitAction = (values?: Partial<PortfolioRecord>) => {
    // A theme goes on with a null type. Otherwise a type in `values` beats the route's, so a
    // switch made on the page counts. `type` is spread last below, or the defaults and `values`
    // could override it.
    const type = isTheme ? null : (values?.type ?? portfolioType);
    const portfolio = { ...defaultPortfolioData, ...values, type };
    // Tested first, so a portfolio that still needs the check gets no risk warning here. Only the
    // four planned figures travel on, not the whole record.
    if (checkSuitability) {
      logAnalytics(ADD_PORTFOLIO_EVENTS.SELECT_CLICK(portfolioType));
      const { riskSelected, goalPeriod, depositOneTime, depositMonthly } = portfolio;
      const plan = { riskSelected, goalPeriod, depositOneTime, depositMonthly };
      openSuitability(type ?? portfolioType, { ...road, isKidsFlow, plan }, portfolio.theme);
    } else if (handBack) handBack.run(portfolio.theme || portfolioType, true);
    else if (isRiskLow && type && WITHOUT_BONDS.includes(type)) setWarnedOf(portfolio);
    else handleNext(portfolio);
  };

  const customiseTheme = () => {
    dispatch(startFromTheme(portfolioType));
    navigation.dispatch(dropBuilder);
    navigate(Routes.CUSTOM_PORTFOLIO_DATA, {
      sourceScreen,
      // What the theme itself has passed says nothing about the mix.
      checkSuitability: true,
      isKidsFlow,
      withdrawingPortfolioId,
      isThemeCustomization: true,
    });
  };

  return {
    onSubmitAction,
    /** The onboarding takes a theme only as it is. */
    onCustomise: handBack ? undefined : customiseTheme,
    riskWarning: {
      visible: warnedOf !== undefined,
      // Goes on with the very record that was held back, without building it again from the page.
      onConfirm: () => warnedOf && handleNext(warnedOf),
      // Drops the record and stays on the summary; the next submit warns again.
      onClose: () => setWarnedOf(undefined),
    },
  };
}
