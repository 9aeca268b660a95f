import { GLOBAL_INCOME_TYPES } from '@/constants/portfolios';
import { useLocale, useTranslations } from '@/localisation/context';
import { selectAppCountry } from '@/localisation/store/selectors';
import { useAppSelector } from '@/store/hooks';
import { selectIsGlobalIncomeEnabled } from '@/store/user/selectors';

import { THEME_PORTFOLIO_DATA, type ThemePortfolio } from './themePortfolioData';

/** The themes that this customer can choose from. */
export function useThemePortfolioData(): ThemePortfolio[] {
  const themes = THEME_PORTFOLIO_DATA(useTranslations(), useLocale().countryConstants.PORTFOLIOS);
  const hasGlobalIncome = useAppSelector((state) =>
    selectIsGlobalIncomeEnabled(state, selectAppCountry(state)),
  );
  return hasGlobalIncome
    ? themes
    : themes.filter(({ type }) => !GLOBAL_INCOME_TYPES.includes(type));
}
