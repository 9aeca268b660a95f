import { errorScreens } from '@/app/errors/screens';
import { isHomeTab } from '@/app/navigation/homeTabs';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { startupScreens } from '@/app/startup/screens';
import { loginScreens } from '@/auth/login/screens';
import { signUpScreens } from '@/auth/signup/screens';
import { welcomeScreens } from '@/auth/welcome/screens';
import { ActRoutes, OnboardingRoutes, type RouteName, Routes } from '@/constants/routes';
import { contentScreens } from '@/content/screens';
import { fundingScreens } from '@/funding/screens';
import { onboardingScreens } from '@/onboarding/screens';
import { basketScreens } from '@/trade/baskets-stories/screens';
import { discoverScreens } from '@/trade/discover/screens';
import { holdingsScreens } from '@/trade/holdings-watch/screens';
import { orderScreens } from '@/trade/orders/screens';
import { securityScreens } from '@/trade/security/screens';
import { choiceScreens } from '@/wealth/catalogue/choice/screens';
import { landingScreens } from '@/wealth/catalogue/landing/screens';
import { catalogueScreens } from '@/wealth/catalogue/screens';
import { homeScreens } from '@/home/screens';
import { confirmScreens } from '@/wealth/create/confirm/screens';
import { customPortfolioScreens } from '@/wealth/create/custom/screens';
import { recommenderScreens } from '@/wealth/create/recommender/screens';
import { summaryScreens } from '@/wealth/create/summary/screens';
import { portfolioDetailsScreens } from '@/wealth/dashboard/portfolio-details/screens';
import { portfolioScreens } from '@/wealth/dashboard/portfolio-screens/screens';
import { transactionScreens } from '@/wealth/dashboard/transactions/screens';
import { guaranteedCashScreens } from '@/wealth/guaranteed-cash/screens';
import { informationScreens } from '@/wealth/information/screens';

import { area, dashboardScreens } from './dashboard/screens';

const built: Screens = {
  ...startupScreens,
  ...welcomeScreens,
  ...loginScreens,
  ...signUpScreens(async () => (await area()).UnbuiltScreen),
  ...dashboardScreens,
  ...homeScreens,
  ...contentScreens,
  ...catalogueScreens,
  ...choiceScreens,
  ...landingScreens,
  ...informationScreens,
  ...confirmScreens,
  ...recommenderScreens,
  ...customPortfolioScreens,
  ...summaryScreens,
  ...portfolioDetailsScreens,
  ...portfolioScreens,
  ...transactionScreens,
  ...guaranteedCashScreens,
  ...securityScreens,
  ...orderScreens,
  ...discoverScreens,
  ...basketScreens,
  ...holdingsScreens,
  ...onboardingScreens,
  ...fundingScreens,
  ...errorScreens,
};

/** Routes that the app knows already and whose screens come with a later version. */
const unbuilt = [Routes, ActRoutes, OnboardingRoutes]
  .flatMap((table): RouteName[] => Object.values(table))
  .filter((name) => !(name in built) && !isHomeTab(name))
  .map((name) => [
    name,
    screenOf(area, 'UnbuiltScreen', {
      for: name === Routes.ATT_SCREEN ? 'everybody' : 'customers',
    }),
  ]);

/** Every screen of the app, by route name. The first that somebody may see opens first. */
export const screens: Screens = { ...built, ...Object.fromEntries(unbuilt) };
