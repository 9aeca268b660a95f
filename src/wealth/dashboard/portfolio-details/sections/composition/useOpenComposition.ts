/*
 * Makes the press handler that both composition cards share: it opens the composition screen, then
 * logs the click. The type it hands over is the theme for a theme portfolio, the same value that
 * decides whether the mix can be edited.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logEvent } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import { sectionClick } from '@/wealth/dashboard/portfolio-details/sections/events';

/** A theme portfolio goes by its theme. */
export const getCompositionType = ({ type, theme }: Portfolio) =>
  theme && getIsPortfolioTheme(theme) ? theme : type;

export function useOpenComposition(portfolio: Portfolio, sourceScreen?: string) {
  const { navigate } = useAppNavigation();
  const { id, currency, status, holdings, compositionOrdered, etfs, customRebalancing } = portfolio;
  // The params hold the portfolio as it was at the render that made this handler.
  return () => {
    navigate(Routes.COMPOSITION, {
      id,
      currency,
      status,
      holdings,
      compositionOrdered,
      etfs,
      customRebalancing,
      portfolioType: getCompositionType(portfolio),
      sourceScreen,
    });
    logEvent(...sectionClick('composition_card_click', portfolio));
  };
}
