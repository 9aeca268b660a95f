import { loadArea } from '@/app/navigation/loadArea';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes, type RouteName } from '@/constants/routes';
import { selectAppCountry } from '@/localisation/store/selectors';
import { getStore } from '@/store/access';

import { loadHome } from './home';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** The tab to show, and its parameters. `navigate` finds most tabs by their own name. */
    [Routes.DASHBOARD]: { screen?: RouteName; params?: object };
  }
}

/** With the page that is seen first. */
async function loadWithHome() {
  const [tabs] = await Promise.all([
    import('./area'),
    loadHome(selectAppCountry(getStore().getState())),
  ]);
  return tabs;
}

/** Also called while somebody still logs in: then the home is there when they are through. */
export const loadDashboard = () => loadArea(loadWithHome).promise;

export const dashboardScreens = {
  [Routes.DASHBOARD]: screenOf(loadWithHome, 'Dashboard'),
} satisfies Screens;
