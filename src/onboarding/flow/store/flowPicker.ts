import { COUNTRIES, type Country } from '@/constants/countries';
import { OnboardingFlowType, ProductEnum } from '@/constants/products';

import {
  getAUNewUserRoutes,
  getHKNewWealthUserRoutes,
  getSGNewWealthUserRoutes,
  getSGTradeOnboardedWealthUserRoutes,
  getSGTradePartialOnboardedWealthUserRoutes,
  getSGWealthOnboardedNewATUserRoutes,
  getSGWealthOnboardedOldATUserRoutes,
  type OnboardingFacts,
  type OnboardingRouteStep,
} from './routeLists';
import {
  getAUNewTradeRoutes,
  getHKNewWealthRoutes,
  getSGCommonRoutes,
  getSGNewCashRoutes,
  getSGNewTradeRoutes,
  getSGNewWealthRoutes,
  getSGRecommenderRoutes,
  type OnboardingRouteMap,
} from './routeMaps';

type RouteLists = Partial<
  Record<OnboardingFlowType, (facts: OnboardingFacts) => OnboardingRouteStep[]>
>;

const routeLists: Record<Country, Partial<Record<ProductEnum, RouteLists>>> = {
  [COUNTRIES.SG]: {
    [ProductEnum.WEALTH]: {
      [OnboardingFlowType.NEW_WEALTH_USER]: getSGNewWealthUserRoutes,
      [OnboardingFlowType.TRADE_ONBOARDED_NEW_WEALTH_USER]: getSGTradeOnboardedWealthUserRoutes,
      [OnboardingFlowType.TRADE_PARTIAL_ONBOARDED_NEW_WEALTH_USER]:
        getSGTradePartialOnboardedWealthUserRoutes,
    },
    [ProductEnum.ACTIVE_TRADING]: {
      [OnboardingFlowType.WEALTH_ONBOARDED_NEW_USER]: getSGWealthOnboardedNewATUserRoutes,
      [OnboardingFlowType.WEALTH_ONBOARDED_OLD_USER]: getSGWealthOnboardedOldATUserRoutes,
    },
  },
  [COUNTRIES.HK]: {
    [ProductEnum.WEALTH]: { [OnboardingFlowType.NEW_WEALTH_USER]: getHKNewWealthUserRoutes },
  },
  [COUNTRIES.AU]: {
    [ProductEnum.ACTIVE_TRADING]: { [OnboardingFlowType.NEW_USER]: getAUNewUserRoutes },
  },
};

/** The steps of a flow in their order; none for a flow that the region doesn't have. */
export const getRoutes = (
  {
    product,
    appCountry,
    flow,
  }: { product: ProductEnum; appCountry: Country; flow: OnboardingFlowType },
  facts: OnboardingFacts,
): OnboardingRouteStep[] => routeLists[appCountry][product]?.[flow]?.(facts) ?? [];

export type OnboardingRouteParameters = OnboardingFacts & {
  appCountry: Country;
  product: ProductEnum | null | undefined;
  isRecommenderFlow?: boolean;
};

/** The screens of each step that the backend may name for this region and product. */
export function getOnboardingRoutes({
  appCountry,
  product,
  isRecommenderFlow,
  ...facts
}: OnboardingRouteParameters): OnboardingRouteMap {
  if (appCountry === COUNTRIES.HK) return getHKNewWealthRoutes(facts);
  if (appCountry === COUNTRIES.AU) return getAUNewTradeRoutes(facts);
  // Whichever product somebody picks first, the common steps come before its own.
  const common = getSGCommonRoutes(facts);
  if (product === ProductEnum.ACTIVE_TRADING) return { ...common, ...getSGNewTradeRoutes(facts) };
  if (product === ProductEnum.CASH) return { ...common, ...getSGNewCashRoutes() };
  const getManagedRoutes = isRecommenderFlow ? getSGRecommenderRoutes : getSGNewWealthRoutes;
  return { ...common, ...getManagedRoutes(facts) };
}
