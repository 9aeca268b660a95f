import { PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useLocale, useTranslations } from '@/localisation/context';

import type { Template } from './ChooseTemplate';

/** The portfolios that differ from this one only in their risk, itself among them; else none. */
export function useTemplates(portfolioType: PortfolioType): Template[] {
  const names = useTranslations().PORTFOLIO_NAME_BY_TYPE;
  const { CORE_DEFENSIVE, CORE_BALANCED, CORE_GROWTH } = useLocale().countryConstants.PORTFOLIOS;
  const families: PortfolioType[][] = [
    [CORE_DEFENSIVE, CORE_BALANCED, CORE_GROWTH],
    [PORTFOLIO_TYPES.REITS, PORTFOLIO_TYPES.REITS100],
  ];
  const family = families.find((types) => types.includes(portfolioType)) ?? [];
  return family.map((type) => ({ type, title: names[type] ?? type }));
}
