/*
 * Builds the route of one composition tab, which carries its key, translated title, icon and
 * colours. A table gives each key its text and icon, and RouteObject replaces the title of the ETF
 * tab according to the kind of portfolio.
 */
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as certificate from '@/forms-charts/icons/phosphor/certificate';
import * as donut from '@/forms-charts/icons/phosphor/chart-donut';
import * as globe from '@/forms-charts/icons/phosphor/globe';
import * as ranking from '@/forms-charts/icons/phosphor/ranking';
import * as squares from '@/forms-charts/icons/phosphor/squares-four';
import * as stack from '@/forms-charts/icons/phosphor/stack';
import type { useTranslations } from '@/localisation/context';
import { legacyColors } from '@/ui/theme/legacyColors';
import { getIsPortfolioTheme } from '@/utils/portfolios';

import { Ic_Reits } from './ic_reits';

type TabTexts = ReturnType<typeof useTranslations>['composition_screen']['tabs'];

const icon = ({ regular }: { regular: string }) => createIcon(regular, phosphor);

/**
 * Each key maps to the name of its text and its icon. The icons are created once, when the module
 * loads, so a tab keeps the same icon component between renders. Keys top and company look alike
 * but remain separate tabs.
 */
const TABS = {
  class: ['class_cta', icon(donut)],
  etfs: ['etfs_cta', icon(stack)],
  top: ['companies_cta', icon(ranking)],
  company: ['companies_cta', icon(ranking)],
  sector: ['sector_cta', icon(squares)],
  country: ['country_cta', icon(globe)],
  reits: ['reits_cta', Ic_Reits],
  bonds: ['bonds_cta', icon(certificate)],
} as const;

export type CompositionTabKey = keyof typeof TABS;

/**
 * Key keeps the literal type, so a route made for 'etfs' is known to have that key.
 */
export interface CompositionRoute<Key extends CompositionTabKey = CompositionTabKey> {
  key: Key;
  title: string;
  icon: IconComponent;
  inactiveColor: string;
  activeColor: string;
}

/** A tab of a composition. A directly indexed portfolio holds shares, not ETFs. */
export function RouteObject<Key extends CompositionTabKey>(
  key: Key,
  texts: TabTexts,
  portfolioType: string,
  isDIPortfolio = false,
): CompositionRoute<Key> {
  const [title, tabIcon] = TABS[key];
  // SRS_GLOBALE100 is named on its own, so it gets the theme title whatever getIsPortfolioTheme
  // says of it.
  const isTheme =
    portfolioType === PORTFOLIO_TYPES.SRS_GLOBALE100 || getIsPortfolioTheme(portfolioType);
  const etfsTitle = isTheme ? texts.etfs_theme_cta : texts.etfs_cta;
  // Direct indexing wins over the theme: a theme portfolio with isDIPortfolio set gets
  // holdings_cta. Only the key 'etfs' uses this title; the others take theirs from the table.
  const securitiesTitle = isDIPortfolio ? texts.holdings_cta : etfsTitle;
  return {
    key,
    title: key === 'etfs' ? securitiesTitle : texts[title],
    icon: tabIcon,
    inactiveColor: legacyColors.FADED_BLUE,
    activeColor: legacyColors.CHRISTMAS_ORANGE,
  };
}
