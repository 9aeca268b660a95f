/*
 * Chooses the heading, the pointer settings and the component with which ThemeOverview presents a
 * theme's composition. It is a plain function that gets the texts as an argument, so it isn't
 * bound by the rules of hooks.
 */
import type { ComponentProps, ComponentType } from 'react';

import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import type { useTranslations } from '@/localisation/context';
import type { Pointers } from '@/wealth/catalogue/landing/blocks/Pointers';

import { DisruptiveTechStocks } from './DisruptiveStocksCarousel';
import { ThemeComposition } from './ThemeComposition';

interface ComponentConfig {
  /** Of the composition */
  title: string;
  /**
   * ThemeOverview spreads these after its own `portfolioType`, so an entry of that name would
   * override it; the type rules that out.
   */
  pointerProps: Omit<ComponentProps<typeof Pointers>, 'portfolioType'>;
  /**
   * The component itself, not an element. It should be defined at module level, since a new
   * function on each render would make React remount it.
   */
  compositionComponent: ComponentType<{ portfolioType: PortfolioType }>;
}

/** Hong Kong's technology theme is presented by its fields, all others by their funds. */
export const getComponentConfig = (
  type: PortfolioType,
  { landingPages }: ReturnType<typeof useTranslations>,
): ComponentConfig =>
  type === PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK
    ? {
        title: landingPages.direct_indexed_portfolio_caption,
        pointerProps: {
          showHeading: false,
          showToolTipIcon: false,
          pointerTextVariant: 'headline4',
        },
        compositionComponent: DisruptiveTechStocks,
      }
    : {
        title: landingPages.theme.holdings_heading,
        pointerProps: { showHeading: true, showToolTipIcon: true, pointerTextVariant: 'subtitle1' },
        compositionComponent: ThemeComposition,
      };
