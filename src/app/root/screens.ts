import { lazy } from 'react';

import { errorScreens } from '@/app/errors/screens';
import type { Screens } from '@/app/navigation/screens.types';
import { startupScreens } from '@/app/startup/screens';
import { loginScreens } from '@/auth/login/screens';
import { signUpScreens } from '@/auth/signup/screens';
import { welcomeScreens } from '@/auth/welcome/screens';
import { ActRoutes, OnboardingRoutes, Routes } from '@/constants/routes';
import { contentScreens } from '@/content/screens';
import { catalogueScreens } from '@/wealth/catalogue/screens';
import { homeScreens } from '@/home/screens';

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
  ...errorScreens,
};

/** These stand inside the home's tab sets. */
const tabs: readonly string[] = [
  Routes.COMMON_HOME_TAB,
  Routes.MP_HOME_TAB,
  Routes.CM_HOME_TAB,
  Routes.BROKERAGE_HOME_TAB,
  Routes.MENU,
  Routes.MANAGED_PORTFOLIOS,
  Routes.TAB_HOME,
  Routes.TAB_PORTFOLIOS,
  Routes.KNOWLEDGE,
  Routes.ADVISE,
  ActRoutes.TAB_HOME,
  ActRoutes.DISCOVER,
  ActRoutes.WATCHLIST,
];

/** Guests reach these too; whatever else isn't there yet belongs to customers. */
const open: readonly string[] = [Routes.ATT_SCREEN, Routes.NOT_FOUND];

const Unbuilt = lazy(async () => ({ default: (await area()).UnbuiltScreen }));

/** Routes that the app knows already and whose screens come with a later version. */
const unbuilt: Screens = Object.fromEntries(
  [Routes, ActRoutes, OnboardingRoutes]
    .flatMap((table): string[] => Object.values(table))
    .filter((name) => !(name in built) && !tabs.includes(name))
    .map((name) => [
      name,
      { screen: Unbuilt, for: open.includes(name) ? 'everybody' : 'customers' },
    ]),
);

/** Every screen of the app, by route name. The first that somebody may see opens first. */
export const screens: Screens = { ...built, ...unbuilt };
