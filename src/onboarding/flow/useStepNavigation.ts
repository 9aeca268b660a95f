import { useEffect, useRef } from 'react';

import { useSocialSignIn } from '@/auth/login/social/useSocialSignIn';
import { ProductEnum } from '@/constants/products';
import type { RouteName } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import { logAnalytics } from '@/services/analytics/logEvent';
import { logger } from '@/services/debugLogger';
import { useAppDispatch } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import {
  getUserOnboardingPortfolioType,
  selectInvestmentObjective,
} from '@/store/user/onboardingSelectors';

import { getBackButtonEvent, LOG_EVENTS, LOG_EVENTS_BACK } from './drawerEvents';
import type {
  NavigateToKYCScreen,
  OnboardingScreenConfig,
  OnboardingScreenContext,
  StepMove,
} from './step';
import { selectFlowContext, useOnboardingData } from './useOnboardingData';

interface Way {
  routeName: RouteName;
  getConfig: (
    context: OnboardingScreenContext,
    state: RootState,
  ) => OnboardingScreenConfig | undefined;
  open: (screen: RouteName, params: Record<string, unknown>) => void;
  /** Back from the first step. */
  leave: () => void;
}

/** Leads from one screen to its neighbours, by what the store holds at the moment of each call. */
export function useStepNavigation({ routeName, getConfig, open, leave }: Way) {
  const dispatch = useAppDispatch();
  const { appCountry, strings } = useLocale();
  const given = { strings: strings.drawer_and_flow_screen, social_signin: useSocialSignIn() };
  const context = { ...useOnboardingData(), ...given };
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  const readState = () => dispatch((_, getState) => getState());

  const navigateToKYCScreen: NavigateToKYCScreen = (move) => {
    // A late answer pulls nobody back into a step that they have left.
    if (!isMounted.current) return;
    const { isPreviousScreen = false, navScreenProps }: StepMove = { ...move };
    const state = readState();
    const facts = { ...selectFlowContext(state), ...given, ...navScreenProps };
    const config = getConfig(facts, state);
    if (!config) return logger.log(`No function found for ${routeName} in ${facts.product}`);
    const screen = isPreviousScreen ? config.previousScreen : config.nextScreen;
    if (isPreviousScreen && config.initial) leave();
    else if (screen) open(screen, { ...navScreenProps, isPreviousScreen });
  };

  const backPress = () => {
    const isWealth = context.product === ProductEnum.WEALTH;
    const event =
      LOG_EVENTS_BACK[appCountry](isWealth)[routeName] ??
      getBackButtonEvent[appCountry]?.(routeName);
    if (event) logAnalytics(event);
    navigateToKYCScreen({ isPreviousScreen: true });
  };

  const helpPress = () => {
    const state = readState();
    const label = getUserOnboardingPortfolioType(state) ?? '';
    const event = LOG_EVENTS[appCountry](
      label,
      (selectInvestmentObjective(state) ?? undefined) as InvestmentObjective | undefined,
    )[routeName];
    if (event) logAnalytics(event);
  };

  return { context, navigateToKYCScreen, backPress, helpPress };
}
