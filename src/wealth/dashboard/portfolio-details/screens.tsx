import { type ComponentType, createElement, useState } from 'react';

import type { PrefetchStep } from '@/app/navigation/navigation';
import { screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { getStore } from '@/store/access';
import { fetchPortfolioDetails } from '@/store/portfolio/fetchPortfolioDetails';
import { getIsWealthInitialised } from '@/store/user/selectors';

import {
  type ActivePortfolioParams,
  type DormantPortfolioParams,
  toPortfolioId,
} from './screen/params';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.ACTIVE_PORTFOLIO]: ActivePortfolioParams;
    [Routes.DormantPortfolio]: DormantPortfolioParams;
  }
}

const area = () => import('@/wealth/dashboard/area');

let Loaded: ComponentType | undefined;
const { screen: Lazy } = screenOf(area, 'ActivePortfolio');

/** Called while the customer looks at their portfolios: then the details are there when they choose one. */
export async function loadPortfolioDetails() {
  Loaded = (await area()).ActivePortfolio;
}

/** `lazy` would show a loader for a while even when everything is there. */
function ActivePortfolioScreen() {
  const [screen] = useState(() => Loaded ?? Lazy);
  return createElement(screen);
}

/** The screen learns from the store how it went, and leaves after a 404. */
const fetchActiveDetails: PrefetchStep = (dispatch, params) => {
  const portfolioId = toPortfolioId(params?.portfolioId);
  if (portfolioId === undefined || !getIsWealthInitialised(getStore().getState())) return true;
  dispatch(fetchPortfolioDetails(portfolioId, undefined, undefined, false));
};

export const portfolioDetailsScreens = {
  [Routes.ACTIVE_PORTFOLIO]: {
    screen: ActivePortfolioScreen,
    for: 'customers',
    prefetch: fetchActiveDetails,
  },
  [Routes.DormantPortfolio]: screenOf(area, 'PortfolioDormant'),
} satisfies Screens;
