import { type RefObject, useState } from 'react';

import { navigateUnchecked } from '@/app/navigation/navigation';
import { COUNTRIES } from '@/constants/countries';
import { FlowId } from '@/constants/onboardingFlowIds';
import { ProductEnum } from '@/constants/products';
import { OnboardingRoutes as R, type RouteName, Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useOnboardingSetting } from '@/shared/onboarding/useOnboardingSetting';
import { SignupPromoPrompt } from '@/shared/promotions/SignupPromoPrompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import {
  getKycDetails,
  getUserOnboardingPortfolioType,
  selectFlowId,
} from '@/store/user/onboardingSelectors';
import type { OnboardingStep } from '@/store/user/records';

import type { OnboardingDrawerRoute } from './drawer/drawerConfigs';
import { getOverview, getProgressAt, targetOf } from './drawer/getOverview';
import { OnboardingDrawer } from './drawer/OnboardingDrawer';
import { DRAWER_EVENTS, DRAWER_ICON_CLICK_EVENTS } from './drawerEvents';
import { getFooterComponent } from './getFooterComponent';
import { finishOnboarding, leaveOnboarding } from './leave';
import { ic_portfolio_ai, ic_trade } from './legacy/badges';
import { OnboardingScreenHeader as LegacyHeader } from './legacy/OnboardingScreenHeader';
import { OnboardingScreenHeader, type ProgressProps } from './OnboardingScreenHeader';
import { findStep, getScreenConfig, WAY_OUT } from './screenConfig';
import { getStanding, isListOf } from './standing';
import type { OnboardingScreenContext } from './step';
import type { StepScreenProps } from './StepStack';
import { ONBOARDING_STEP_STATUS as STATUS } from './store/steps';
import { useStepNavigation } from './useStepNavigation';

const DOCUMENT_STEPS: RouteName[] = [
  R.UPLOAD_DOCUMENTS,
  R.UPLOAD_IDENTITY_DOCUMENTS,
  R.UPLOAD_RESIDENCY_DOCUMENTS,
];

interface CustomerStepProps extends StepScreenProps, Omit<ProgressProps, 'progress'> {
  /** The details have changed, so the documents that proved the old ones are void. It waits for their step. */
  resetUploadDocumentsRef: RefObject<boolean>;
}

/** A step below its header, with the drawer beside it. */
export function CustomerStep({
  step: Step,
  route,
  navigation,
  resetUploadDocumentsRef,
  ...bar
}: CustomerStepProps) {
  const dispatch = useAppDispatch();
  const setting = useOnboardingSetting();
  const { flow, region, product } = setting;
  const list = useAppSelector((state) => getKycDetails(state).accountSetupStatus);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  const isSuilablePortfolio = route.params?.isSuilablePortfolio === true;
  const configOf = (id: FlowId, facts: OnboardingScreenContext, steps?: OnboardingStep[]) =>
    getScreenConfig(id, getStanding(id, facts, steps), route.name, {
      isSuilablePortfolio,
      ...facts,
    });
  const getConfig = (facts: OnboardingScreenContext, state: RootState) => {
    const steps = getKycDetails(state).accountSetupStatus;
    const picked = selectFlowId(state);
    const own = configOf(flow, facts, steps);
    if (isListOf(flow, steps) || !isListOf(picked, steps)) return own;
    // The choice of a product or of a road has just led into another flow.
    const turned = configOf(picked, facts, steps);
    if (turned || !own || route.name !== R.FLOW_SELECTION) return turned ?? own;
    // That of somebody who began with the brokerage doesn't ask for the road.
    const next = getStanding(picked, facts, steps).find(({ status }) => status === STATUS.ACTIVE);
    return { ...own, nextScreen: next?.entry ?? own.nextScreen };
  };

  const leave = () => {
    const root = navigation.getParent();
    dispatch(leaveOnboarding(setting, root?.canGoBack() ? root.goBack : undefined));
  };
  const open = (screen: RouteName, params: Record<string, unknown>) => {
    const isForward = !params.isPreviousScreen;
    if (screen === Routes.DASHBOARD && !isForward) return leave();
    if (screen === Routes.DASHBOARD)
      return dispatch(
        finishOnboarding(product === ProductEnum.WEALTH && route.name !== R.UPLOAD_DOCUMENTS),
      );
    if (params.resetUploadDocuments === true) resetUploadDocumentsRef.current = true;
    const isBehindDocuments =
      DOCUMENT_STEPS.includes(route.name) && !DOCUMENT_STEPS.includes(screen);
    if (isForward && isBehindDocuments) resetUploadDocumentsRef.current = false;
    const portfolioType = dispatch((_, getState) => getUserOnboardingPortfolioType(getState()));
    const steps = getStanding(flow, {});
    const isSameStep =
      findStep(steps, screen, params.isSuilablePortfolio === true) ===
      findStep(steps, route.name, isSuilablePortfolio);
    navigateUnchecked({
      dispatch,
      screen,
      params: {
        ...params,
        ...(portfolioType && { portfolioType }),
        ...(resetUploadDocumentsRef.current && { resetUploadDocuments: true }),
      },
      // The screens of one step keep what was typed. Another step starts from what is saved.
      navigate: (name, arrival) => {
        const isOpen = navigation.getState().routes.some((one) => one.name === name);
        if (isSameStep && (isForward || isOpen))
          navigation.navigate(name, arrival, { pop: true, merge: !isForward });
        else navigation.reset({ routes: [{ name, params: arrival }] });
        // The answer may have been given on a page that the step has opened above the onboarding.
        const container = navigation.getParent();
        if (!container?.isFocused())
          container?.navigate(R.ONBOARDING_CONTAINER, undefined, { pop: true, merge: true });
      },
    });
  };
  const { context, navigateToKYCScreen, backPress, helpPress } = useStepNavigation({
    routeName: route.name,
    getConfig,
    open,
    leave,
  });

  const standing = getStanding(flow, context, list);
  const overview = getOverview(flow, standing, context);
  const { drawerItems, progress } = overview;
  const current = findStep(standing, route.name, isSuilablePortfolio);
  // The product that is read about needn't be the one of this flow.
  const readAbout = route.name === R.PRODUCT_FEATURES && route.params;
  const config = configOf(flow, { ...context, ...readAbout }, list);
  const isRecommending =
    flow === FlowId.SG_RECOMMENDER && current?.section === 'recommendation_text';
  const badge = region === COUNTRIES.AU ? ic_trade : isRecommending ? ic_portfolio_ai : undefined;
  const header = {
    // A screen that the flow doesn't have leads nowhere, but can be left.
    activeScreenConfig: config ?? {
      title: context.strings.one_ovra_title,
      hideHeaderIcon: true,
      ...WAY_OUT,
    },
    backPress: config ? backPress : leave,
    helpPress,
    toggleDrawer: () => {
      logAnalytics(DRAWER_ICON_CLICK_EVENTS[region]);
      setDrawerOpen(!isDrawerOpen);
    },
  };
  const navigateToScreen = (routeName: OnboardingDrawerRoute['routeName']) => {
    const name = targetOf(routeName);
    logAnalytics(DRAWER_EVENTS[region](name));
    setDrawerOpen(false);
    if (name === route.name) return;
    const params = {
      isPreviousScreen: false,
      ...(resetUploadDocumentsRef.current && { resetUploadDocuments: true }),
    };
    setTimeout(() => navigation.reset({ routes: [{ name, params }] }));
  };

  return (
    <>
      {badge ? (
        <LegacyHeader {...header} icon={badge} />
      ) : (
        <OnboardingScreenHeader
          {...header}
          {...bar}
          progress={getProgressAt([route.name, current?.entry], overview)}
        />
      )}
      {progress.stepsCompleted === 0 && <SignupPromoPrompt />}
      <Step
        route={route}
        navigateToKYCScreen={navigateToKYCScreen}
        footer={getFooterComponent(product, Boolean(badge), DOCUMENT_STEPS.includes(route.name))}
      />
      {isDrawerOpen && (
        <OnboardingDrawer
          product={product}
          badge={badge}
          drawerItems={drawerItems}
          navigateToScreen={navigateToScreen}
          onClose={() => setDrawerOpen(false)}
        />
      )}
    </>
  );
}
