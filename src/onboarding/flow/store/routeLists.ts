import { FlowId } from '@/constants/onboardingFlowIds';
import { stepsOf } from '@/constants/onboardingFlows';
import { type FlowStepKey, type OnboardingFacts, routesOf } from '@/constants/onboardingSteps';
import type { RouteName } from '@/constants/routes';

import { StepKeys } from './steps';

export type { OnboardingFacts };

export interface OnboardingRouteStep {
  key: FlowStepKey | 'userOnboardingPortfolioType';
  route: RouteName;
}

/** These choose between the flows, and so belong to none of them. */
const CROSSROADS: FlowStepKey[] = [StepKeys.PRODUCT_SELECTION, StepKeys.FLOW_SELECTION];

/** For accounts whose record says only which steps are done. There, a portfolio is chosen first or not at all. */
const listOf =
  (flow: FlowId) =>
  (facts: OnboardingFacts = {}): OnboardingRouteStep[] =>
    stepsOf(flow, facts).flatMap((step, place): OnboardingRouteStep[] => {
      const { key } = step;
      const [route] = routesOf(step, facts);
      if (key !== StepKeys.CHOOSE_PORTFOLIO)
        return CROSSROADS.includes(key) ? [] : [{ key, route }];
      return place === 0 ? [{ key: 'userOnboardingPortfolioType', route }] : [];
    });

export const getSGNewWealthUserRoutes = listOf(FlowId.SG_WEALTH_NEW_USER);
export const getSGTradePartialOnboardedWealthUserRoutes = listOf(
  FlowId.SG_TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER,
);
export const getSGTradeOnboardedWealthUserRoutes = listOf(
  FlowId.SG_TRADE_ONBOARDED_NEW_WEALTH_USER,
);
export const getSGWealthOnboardedNewATUserRoutes = listOf(
  FlowId.SG_WEALTH_ONBOARDED_NEW_TRADE_USER,
);
export const getSGWealthOnboardedOldATUserRoutes = listOf(
  FlowId.SG_WEALTH_ONBOARDED_RA1_TRADE_USER,
);
export const getHKNewWealthUserRoutes = listOf(FlowId.HK_WEALTH_NEW_USER);
export const getAUNewUserRoutes = listOf(FlowId.AU_TRADE_NEW_USER);
