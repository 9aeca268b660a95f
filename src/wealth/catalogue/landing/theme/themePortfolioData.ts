import type { PortfolioType } from '@/constants/portfolios';
import type { useTranslations } from '@/localisation/context';

import { china, esg, healthcare, income, technology } from './themeDrawings';

export interface ThemePortfolio {
  /** The name that all regions share */
  key: ThemeKey;
  title: string;
  type: PortfolioType;
  /** Fixed here. The pages show the catalogue's rating, which follows the market. */
  risk: number;
  description: string;
  /** `type` and `title` once more, as a selection control reads them */
  value: PortfolioType;
  label: string;
  icon: typeof esg.icon;
  /** The same object, for the top of the theme's page */
  scene: typeof esg.scene;
}

/** The key in a region's portfolio table, the keys of the two texts, the risk and the pictures */
const THEMES = [
  ['ESG_AND_CLEAN_ENERGY', 'ESGTheme', 'esg_description_text', 1, esg],
  ['DISRUPTIVE_TECHNOLOGY', 'disruptiveTheme', 'disruptive_description_text', 2, technology],
  ['HEALTHCARE_INNOVATION', 'healthcareTheme', 'healthcare_description_text', 5, healthcare],
  ['CHINA_GROWTH', 'chinaGrowthTheme', 'china_growth_description_text', 1, china],
  ['GLOBAL_INCOME', 'globalIncome', 'global_description_text', 5, income],
] as const;

type ThemeKey = (typeof THEMES)[number][0];

/** The themes in the order in which they are offered, without those that the region lacks. */
export const THEME_PORTFOLIO_DATA = (
  { landingPages: { theme } }: ReturnType<typeof useTranslations>,
  portfolios: Partial<Record<ThemeKey, PortfolioType>> = {},
): ThemePortfolio[] =>
  THEMES.flatMap(([key, titleKey, descriptionKey, risk, pictures]) => {
    const type = portfolios[key];
    const title = theme[titleKey];
    const description = theme.theme_template_card[descriptionKey];
    return type
      ? [{ key, title, type, risk, description, value: type, label: title, ...pictures }]
      : [];
  });
