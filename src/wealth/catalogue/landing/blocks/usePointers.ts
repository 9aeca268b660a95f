import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { type UrlKey, URLS_KEYS } from '@/constants/urlKeys';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as arrows } from '@/forms-charts/icons/phosphor/arrows-clockwise';
import { regular as calendar } from '@/forms-charts/icons/phosphor/calendar-check';
import { regular as chart } from '@/forms-charts/icons/phosphor/chart-line-up';
import { regular as pie } from '@/forms-charts/icons/phosphor/chart-pie-slice';
import { regular as chip } from '@/forms-charts/icons/phosphor/cpu';
import { regular as globe } from '@/forms-charts/icons/phosphor/globe-hemisphere-east';
import { regular as coins } from '@/forms-charts/icons/phosphor/hand-coins';
import { regular as heartbeat } from '@/forms-charts/icons/phosphor/heartbeat';
import { regular as leaf } from '@/forms-charts/icons/phosphor/leaf';
import { regular as openLock } from '@/forms-charts/icons/phosphor/lock-simple-open';
import { regular as sliders } from '@/forms-charts/icons/phosphor/sliders-horizontal';
import { regular as storefront } from '@/forms-charts/icons/phosphor/storefront';
import { useTranslations } from '@/localisation/context';

/** One key feature of a portfolio type. */
export interface Pointer {
  Icon: IconComponent;
  text: string;
  /** Follows the text directly. May hold `learnMoreComponent` and `exceptText`. */
  description?: string;
  webviewHeader: string;
  webviewUrl: UrlKey;
  showPill: boolean;
  tooltipText: string;
}

const ICONS = {
  esg: createIcon(leaf, phosphor),
  technology: createIcon(chip, phosphor),
  healthcare: createIcon(heartbeat, phosphor),
  china: createIcon(storefront, phosphor),
  income: createIcon(globe, phosphor),
  selected: createIcon(pie, phosphor),
  ownMix: createIcon(sliders, phosphor),
  analysis: createIcon(chart, phosphor),
  rebalancing: createIcon(arrows, phosphor),
  noMinimum: createIcon(openLock, phosphor),
  dailyReturns: createIcon(calendar, phosphor),
  rebates: createIcon(coins, phosphor),
};

type Feature = keyof typeof ICONS;

const theme = (claim: Feature): Feature[] => [claim, 'selected', 'rebalancing', 'noMinimum'];
const custom: Feature[] = ['ownMix', 'analysis', 'rebalancing', 'noMinimum'];
const cash: Feature[] = ['dailyReturns', 'rebates', 'noMinimum'];

const FEATURES: Partial<Record<PortfolioType, Feature[]>> = {
  [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY]: theme('esg'),
  [PORTFOLIO_TYPES.THEME_ESG_AND_CLEAN_ENERGY_HK]: theme('esg'),
  [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY]: theme('technology'),
  [PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK]: theme('technology'),
  [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION]: theme('healthcare'),
  [PORTFOLIO_TYPES.THEME_HEALTHCARE_INNOVATION_HK]: theme('healthcare'),
  [PORTFOLIO_TYPES.THEME_CHINA_GROWTH]: theme('china'),
  [PORTFOLIO_TYPES.THEME_CHINA_GROWTH_HK]: theme('china'),
  [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME]: theme('income'),
  [PORTFOLIO_TYPES.THEME_GLOBAL_INCOME_HK]: theme('income'),
  [PORTFOLIO_TYPES.CUSTOM_USD]: custom,
  [PORTFOLIO_TYPES.CUSTOM_SGD]: custom,
  [PORTFOLIO_TYPES.CUSTOM_USD_HK]: custom,
  [PORTFOLIO_TYPES.CASH]: cash,
  [PORTFOLIO_TYPES.PLOVA_HK_USD]: cash,
};

const NEW_FEATURES: readonly Feature[] = ['analysis'];

/** The key features of a type; none for a type without a landing page. */
export function usePointers(portfolioType: PortfolioType): Pointer[] {
  const { pointers, minimum_investment_amount_caption } = useTranslations().landingPages;
  return (FEATURES[portfolioType] ?? []).map((feature) => ({
    ...pointers[feature],
    Icon: ICONS[feature],
    webviewHeader: minimum_investment_amount_caption,
    webviewUrl: URLS_KEYS.MINIMUM_INVESTEMENT_LEARN_MORE_LINKS,
    showPill: NEW_FEATURES.includes(feature),
  }));
}
