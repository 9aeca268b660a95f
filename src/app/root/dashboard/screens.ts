import { type ComponentType, createElement, use } from 'react';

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

const area = () => import('./area');

let Dashboard: ComponentType | undefined;
let loading: Promise<void> | undefined;

/** Also called while somebody still logs in: then the home is there when they are through. */
export const loadDashboard = () =>
  (loading ??= Promise.all([area(), loadHome(selectAppCountry(getStore().getState()))]).then(
    ([loaded]) => {
      ({ Dashboard } = loaded);
    },
  ));

/** `lazy` would show a loader for a while even when everything is there. */
function DashboardScreen() {
  if (!Dashboard) use(loadDashboard());
  return Dashboard ? createElement(Dashboard) : null;
}

export const dashboardScreens = {
  [Routes.DASHBOARD]: { screen: DashboardScreen, for: 'customers' },
} satisfies Screens;
