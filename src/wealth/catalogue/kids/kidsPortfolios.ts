import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import type { Translations } from '@/localisation/strings';

type GoalKey = keyof Translations['kids_portfolio']['reason_config_text'];

const suggestions: readonly (readonly [goal: GoalKey, ...types: PortfolioType[]])[] = [
  ['education_text', T.CORE_GROWTH, T.CORE_GROWTH_HK],
  ['first_house_text', T.GLOBALE100, T.GLOBAL_EQUITY_100_HK],
  ['monthly_allowance_text', T.INCOME_PRESERVE, T.INCOME_PURE_HK],
  ['others_text', T.CORE_BALANCED, T.CORE_BALANCED_HK],
];

/** What children's portfolios are made of, the best known goal first. */
export const KIDS_PORTFOLIO_TYPES: readonly string[] = suggestions.flatMap(([, ...types]) => types);

/** The text that names the goal which a type suits; nothing for the other types. */
export const getGoalKey = (portfolioType: string) =>
  suggestions.find(([, ...types]) => types.some((type) => type === portfolioType))?.[0];
