/*
 * Ties the routes for building a custom portfolio to their params and to their screens. Each
 * screen is given as a shared loader and a component name; some also turn off the swipe back.
 */
import { NO_SWIPE_BACK, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type {
  AddEtfParams,
  CartParams,
  CustomIntroParams,
  EtfDetailsParams,
  SelectEtfParams,
} from './params';

/**
 * Merged into the `RouteParams` of that module, for the type checker alone; nothing of it exists
 * at run time.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.CUSTOM_PORTFOLIO_INTRO]: CustomIntroParams;
    [Routes.ADD_ETF]: AddEtfParams;
    [Routes.SELECT_ETF]: SelectEtfParams;
    [Routes.CUSTOM_PORTFOLIO_DATA]: CartParams;
    [Routes.ETF_DETAILS]: EtfDetailsParams;
  }
}

/** A swipe would pass by the question whether to leave. */
const guarded = { options: NO_SWIPE_BACK };

/**
 * `satisfies` checks the entries against `Screens` and still keeps the exact keys in the type.
 */
export const customPortfolioScreens = {
  [Routes.CUSTOM_PORTFOLIO_INTRO]: screenOf(loadWealth, 'CustomPortfolioIntro', guarded),
  [Routes.ADD_ETF]: screenOf(loadWealth, 'AddEtf', guarded),
  [Routes.SELECT_ETF]: screenOf(loadWealth, 'SelectEtf'),
  [Routes.CUSTOM_PORTFOLIO_DATA]: screenOf(loadWealth, 'CustomPortfolioData', guarded),
  [Routes.ETF_DETAILS]: screenOf(loadWealth, 'ETFDetails'),
} satisfies Screens;
