/*
 * Registers the screens about a portfolio's data. The declaration adds the parameters of each
 * route to the app's shared type, and the map ties each route to a screen by its name within what
 * `loadWealth` loads. A new route needs an entry in both.
 */
import type { NoParams } from '@/app/navigation/routeParams';
import { FROM_BOTTOM, screenOf } from '@/app/navigation/screenOf';
import type { Screens } from '@/app/navigation/screens.types';
import { Routes } from '@/constants/routes';
import { loadWealth } from '@/wealth/load';

import type { EditForecastParams, ForecastResultParams, PortfolioDataParams } from './params';

/**
 * Merges into the existing interface for the compiler only and leaves nothing at run time.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    [Routes.COMPOSITION_PAGE]: PortfolioDataParams;
    [Routes.DIVIDEND_THEME_COMPOSITION_PAGE]: PortfolioDataParams;
    [Routes.PAST_RETURNS]: PortfolioDataParams;
    [Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE]: PortfolioDataParams;
    [Routes.DIVIDEND_YIELD]: PortfolioDataParams;
    [Routes.FORECAST_PAGE]: PortfolioDataParams & ForecastResultParams;
    [Routes.EDIT_FORECAST]: EditForecastParams;
    [Routes.DOWNSIDE_RISK]: NoParams;
  }
}

/**
 * Composition and past returns each serve two routes with one screen. `satisfies` checks the map
 * against `Screens` but keeps its exact keys.
 */
export const informationScreens = {
  [Routes.PAST_RETURNS]: screenOf(loadWealth, 'PastReturnsScreen'),
  [Routes.DIVIDENT_THEME_PAST_RETURNS_PAGE]: screenOf(loadWealth, 'PastReturnsScreen'),
  [Routes.DIVIDEND_YIELD]: screenOf(loadWealth, 'DividendYieldScreen'),
  [Routes.FORECAST_PAGE]: screenOf(loadWealth, 'ForecastPage'),
  [Routes.EDIT_FORECAST]: screenOf(loadWealth, 'EditCalculateForecast'),
  [Routes.DOWNSIDE_RISK]: screenOf(loadWealth, 'DownsideRisk', { options: FROM_BOTTOM }),
  [Routes.COMPOSITION_PAGE]: screenOf(loadWealth, 'CompositionScreen'),
  [Routes.DIVIDEND_THEME_COMPOSITION_PAGE]: screenOf(loadWealth, 'CompositionScreen'),
} satisfies Screens;
