import { FlowId } from '@/constants/onboardingFlowIds';
import { allStepsOf } from '@/constants/onboardingFlows';
import { type FlowStepKey, type OnboardingFacts, routesOf } from '@/constants/onboardingSteps';
import type { RouteName } from '@/constants/routes';

/** The screens of each step; the first one is where the step is entered. */
export type OnboardingRouteMap = Partial<Record<FlowStepKey, RouteName | readonly RouteName[]>>;

/** Where two flows have the same step, the later one's screens count. */
const mapOf =
  (...flows: FlowId[]) =>
  (facts: OnboardingFacts = {}): OnboardingRouteMap =>
    Object.fromEntries(
      flows.flatMap(allStepsOf).map((step) => {
        const routes = routesOf(step, facts);
        return [step.key, routes.length > 1 ? routes : routes[0]];
      }),
    );

export const getSGCommonRoutes = mapOf(FlowId.SG_UNIFIED);
export const getSGNewTradeRoutes = mapOf(
  FlowId.SG_WEALTH_ONBOARDED_RA1_TRADE_USER,
  FlowId.SG_TRADE_NEW_USER,
);
export const getSGNewWealthRoutes = mapOf(FlowId.SG_WEALTH_EXTENSION, FlowId.SG_WEALTH_NEW_USER);
export const getSGRecommenderRoutes = mapOf(FlowId.SG_WEALTH_EXTENSION, FlowId.SG_RECOMMENDER);
/** Cash portfolios for an account that is open. */
export const getSGNewCashRoutes = mapOf(FlowId.SG_CASH_EXTENSION);
export const getHKNewWealthRoutes = mapOf(FlowId.HK_WEALTH_NEW_USER);
export const getAUNewTradeRoutes = mapOf(FlowId.AU_TRADE_NEW_USER);
