/*
 * Chooses the icon and texts that go under a composition chart. Core types are settled first by a
 * predicate, and the rest go through a table by type, where a missing entry means no footer. The
 * theme affects only which of two ready-made pie icons is used.
 */
import { PORTFOLIO_TYPES as T } from '@/constants/portfolios';
import type { Translations } from '@/localisation/tables/en-sg';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { darkTheme, lightTheme } from '@/ui/theme/useTheme';
import { getIsPortfolioCore } from '@/utils/portfolios';
import { createUspIcon } from '@/wealth/catalogue/usp-icons/createUspIcon';

interface Footer {
  footerImage: IconSource | '';
  footerText: string;
  footerDesc: string;
}

/** A pie of three slices. */
const pie = (color: string) =>
  createUspIcon({
    box: [38, 48],
    thickness: 1.5,
    lines:
      'M18 11a14 14 0 1 0 9.9 23.9L18 25zM22 8a13 13 0 0 1 13 13H22zM24 25h11a14 14 0 0 1-3.5 7.5z',
    color,
    isFixed: true,
  });
/**
 * Both pies are made once on loading, so repeated calls return the same icon and not a new one for
 * each render.
 */
const DARK_PIE = pie(darkTheme.colors.G04);
const LIGHT_PIE = pie(lightTheme.colors.G04);

/** What stands under a type's composition. Core portfolios have an empty footer, many types none at all. */
export function getTitleAndFooter(
  portfolioType: string,
  isThemeDark: boolean | undefined,
  texts: Translations['portfolio_data_screen']['composition_card'],
): Footer | undefined {
  // Returns an object, not undefined, so a caller that tests for a footer still finds one for Core
  // types.
  if (getIsPortfolioCore(portfolioType)) return { footerImage: '', footerText: '', footerDesc: '' };
  const footer = (footerText: string, footerDesc = '') => ({
    footerImage: isThemeDark ? DARK_PIE : LIGHT_PIE,
    footerText,
    footerDesc,
  });
  // Built on each call, since the texts depend on the current language. Two of the four types also
  // carry the disclaimer as a description.
  const byType: Partial<Record<string, Footer>> = {
    [T.REITS100]: footer(texts.reit_diversity_text),
    [T.REITS]: footer(texts.reit_diversity_text, texts.composition_disclaimer_text),
    [T.GLOBALE100]: footer(texts.global_equity_diversity_text),
    [T.GLOBAL]: footer(texts.global_diversity_text, texts.composition_disclaimer_text),
  };
  return byType[portfolioType];
}
