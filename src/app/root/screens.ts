import { errorScreens } from '@/app/errors/screens';
import type { HomeTab } from '@/app/navigation/homeTabs';
import type { ScreenEntry, Screens } from '@/app/navigation/screens.types';
import { startupScreens } from '@/app/startup/screens';
import { loginScreens } from '@/auth/login/screens';
import { welcomeScreens } from '@/auth/welcome/screens';
import type { ActRoutes, Routes } from '@/constants/routes';
import type { ValueOf } from '@/constants/valueOf';
import { contentScreens } from '@/content/screens';
import { devtoolsScreens } from '@/devtools/screens';
import { autoInvestScreens } from '@/funding/recurring/auto-invest/screens';
import { recurringTransferScreens } from '@/funding/recurring/transfers/screens';
import { fundingScreens } from '@/funding/screens';
import { bankScreens } from '@/funding/withdrawals/banks/screens';
import { brokerageCashScreens } from '@/funding/withdrawals/brokerage/screens';
import { managedWithdrawalScreens } from '@/funding/withdrawals/managed/screens';
import { transferScreens } from '@/funding/withdrawals/transfers/screens';
import { goalScreens } from '@/goals-kids/goals/screens';
import { kidsScreens } from '@/goals-kids/kids/screens';
import { homeScreens } from '@/home/screens';
import { signUpScreens } from '@/onboarding/guest/screens';
import { onboardingScreens } from '@/onboarding/screens';
import { settingsScreens } from '@/settings/screens';
import { basketScreens } from '@/trade/baskets-stories/screens';
import { discoverScreens } from '@/trade/discover/screens';
import { holdingsScreens } from '@/trade/holdings-watch/screens';
import { guaranteedCashScreens } from '@/trade/interest/screens';
import { orderScreens } from '@/trade/orders/screens';
import { securityScreens } from '@/trade/security/screens';
import { choiceScreens } from '@/wealth/catalogue/choice/screens';
import { landingScreens } from '@/wealth/catalogue/landing/screens';
import { catalogueScreens } from '@/wealth/catalogue/screens';
import { confirmScreens } from '@/wealth/create/confirm/screens';
import { customPortfolioScreens } from '@/wealth/create/custom/screens';
import { recommenderScreens } from '@/wealth/create/recommender/screens';
import { summaryScreens } from '@/wealth/create/summary/screens';
import { portfolioDetailsScreens } from '@/wealth/dashboard/portfolio-details/screens';
import { portfolioScreens } from '@/wealth/dashboard/portfolio-screens/screens';
import { transactionScreens } from '@/wealth/dashboard/transactions/screens';
import { informationScreens } from '@/wealth/information/screens';

import { dashboardScreens } from './dashboard/screens';

/** Screens are only told that somebody comes from there; the last one is a step inside the onboarding. */
export type OnlyNamed =
  | typeof Routes.ADD_PORTFOLIO_SCREEN
  | typeof Routes.CHANGE_REGION
  | typeof Routes.PORTFOLIO_ACTIVE
  | typeof Routes.RECOMMENDED_PORTFOLIO
  | typeof Routes.CONFIRM_PORTFOLIO;

/** Each needs a screen: a name without one is a type error below. */
type Opened = Exclude<ValueOf<typeof Routes> | ValueOf<typeof ActRoutes>, HomeTab | OnlyNamed>;

const always = {
  ...startupScreens,
  ...welcomeScreens,
  ...loginScreens,
  ...signUpScreens,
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
  ...kidsScreens,
  ...goalScreens,
  ...autoInvestScreens,
  ...recurringTransferScreens,
  ...bankScreens,
  ...brokerageCashScreens,
  ...transferScreens,
  ...managedWithdrawalScreens,
  ...settingsScreens,
  ...errorScreens,
} satisfies Record<Opened, ScreenEntry>;

/** Every screen of the app, by route name. The first that somebody may see opens first. */
export const screens: Screens = { ...always, ...devtoolsScreens };
