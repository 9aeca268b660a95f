/*
 * Wires the quiz steps to the main stack. The order is intro, time horizon, risk preference,
 * investment breakdown, saving management, success and results, with a side exit for customers who
 * accept no risk. The steps do not know their successor: they call navigateToKYCScreen, and the
 * screen here decides. Questions push, so going back reaches the previous one, while the intro and
 * the success screen replace themselves.
 */
import { type ComponentType, useEffect, useEffectEvent } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { Routes } from '@/constants/routes';
import type { NavigateToKYCScreen } from '@/onboarding/flow/step';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppSelector } from '@/store/hooks';
import { fetchAccountInfo } from '@/store/user/accountThunks';
import {
  selectBasketId,
  selectIsAccountInfoLoaded,
} from '@/wealth/catalogue/store/basketSelectors';
import { DashboardPage } from '@/wealth/create/recommender/DashboardPage';
import { NextFooter } from '@/wealth/create/recommender/NextFooter';

import { IntroScreenContainer } from './IntroScreenContainer';
import { InvestmentBreakdownContainer } from './InvestmentBreakdownContainer';
import { NoRisk } from './NoRisk';
import { RECSucess } from './RECSucess';
import { RiskPreferenceRecommenderContainer } from './RiskPreferenceRecommenderContainer';
import { SavingManagementContainer } from './SavingManagementContainer';
import type { QuizStepProps } from './step';
import { TimeHorizonContainer } from './TimeHorizonContainer';

// The quiz for customers who have an account: each step is a screen of the main stack.

/** Who has a basket sees it instead of the quiz. */
export function RecommenderIntroScreen() {
  const { replace } = useAppNavigation();
  // An undefined id also covers an account that has not loaded yet, so the intro may show first
  // and give way later.
  const hasBasket = useAppSelector(selectBasketId) !== undefined;
  // The home loads the account, but a link may be faster.
  useStoreLoad(fetchAccountInfo(), { isEnabled: !useAppSelector(selectIsAccountInfoLoaded) });
  // As an effect event it can use the current `replace` without being a dependency, so the effect
  // depends on hasBasket alone.
  const showBasket = useEffectEvent(() =>
    replace(Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN, { isViewBasket: true }),
  );
  // Handles a basket known at the mount as well as one that arrives with the account.
  useEffect(() => {
    if (hasBasket) showBasket();
  }, [hasBasket]);
  // With a basket the page stays empty until the replacement takes over, so the intro does not
  // flash up.
  return (
    <DashboardPage>
      {!hasBasket && (
        <IntroScreenContainer
          isDashboardFlow
          theme="dark"
          footer={OnboardingScreenFooter}
          navigateToKYCScreen={() => replace(Routes.PORTFOLIO_RECOMMENDER_TIME_HORIZON_SCREEN)}
        />
      )}
    </DashboardPage>
  );
}

export function TimeHorizonScreen() {
  const { push } = useAppNavigation();
  return (
    <Question step={TimeHorizonContainer} onSaved={() => push(Routes.PORTFOLIO_RISK_PREF_SCREEN)} />
  );
}

/**
 * The step reports the answer through navScreenProps. A move without hasNoRisk, or no move at all,
 * goes on to the breakdown.
 */
export function RiskPreferenceRecommenderScreen() {
  const { push } = useAppNavigation();
  return (
    <Question
      step={RiskPreferenceRecommenderContainer}
      onSaved={(move) =>
        move?.navScreenProps?.hasNoRisk
          ? push(Routes.NO_RISK, { theme: 'dark' })
          : push(Routes.PORTFOLIO_INVESTMENT_BREAKDOWN_SCREEN)
      }
    />
  );
}

export function InvestmentBreakdownScreen() {
  const { push } = useAppNavigation();
  return (
    <Question
      step={InvestmentBreakdownContainer}
      onSaved={() => push(Routes.PORTFOLIO_SAVING_MANAGEMENT_SCREEN)}
    />
  );
}

export function SavingManagementScreen() {
  const { push } = useAppNavigation();
  return (
    <Question
      step={SavingManagementContainer}
      onSaved={() => push(Routes.PORTFOLIO_RECOMMENDER_SUCCESS_SCREEN)}
    />
  );
}

/**
 * Replacing takes this screen off the stack, so going back from the results does not return to it.
 */
export function RecommenderSuccessScreen() {
  const { replace } = useAppNavigation();
  return (
    <DashboardPage>
      <RECSucess
        theme="dark"
        navigateToKYCScreen={() => replace(Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN)}
      />
    </DashboardPage>
  );
}

/**
 * Popping uncovers the screen that pushed this one, here the risk question, so another answer can
 * be given. The theme is dark unless the route says otherwise.
 */
export function RecNoRisk() {
  const { pop } = useAppNavigation();
  const { theme = 'dark' } = useParams(Routes.NO_RISK);
  return (
    <DashboardPage theme={theme}>
      <NoRisk theme={theme} navigateToKYCScreen={() => pop()} />
    </DashboardPage>
  );
}

interface QuestionProps {
  step: ComponentType<QuizStepProps>;
  onSaved: NavigateToKYCScreen;
}

/**
 * The prop is renamed because JSX takes a lower-case tag for a built-in element, not for a
 * variable.
 */
function Question({ step: Step, onSaved }: QuestionProps) {
  return (
    <DashboardPage>
      <Step isDashboardFlow theme="dark" footer={NextFooter} navigateToKYCScreen={onSaved} />
    </DashboardPage>
  );
}
