import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Portfolio, PortfolioChange } from '@/store/portfolio/records';
import { getIsGuaranteedPortfolio, getIsOvraSelectPortfolio } from '@/utils/portfolios';

/** Neither the type nor the dividend option: a change of those needs proof of identity. */
export type EditedPortfolio = Pick<
  PortfolioChange,
  | 'name'
  | 'goalObjective'
  | 'theme'
  | 'riskSelected'
  | 'goalPeriod'
  | 'depositOneTime'
  | 'depositMonthly'
  | 'etfs'
>;

/** What can be edited of a portfolio, as it is now. */
export const getBaseline = (portfolio: Portfolio) =>
  ({
    name: portfolio.name,
    goalObjective: portfolio.goalObjective,
    theme: portfolio.theme ?? null,
    riskSelected: portfolio.varChosen,
    goalPeriod: portfolio.goalPeriod,
    depositOneTime: portfolio.depositOneTime,
    depositMonthly: portfolio.depositMonthly,
    etfs: portfolio.etfs,
  }) satisfies EditedPortfolio;

/** What is sent: all that was chosen, also where the app's record says the same already. It may be old. */
export function toChange(
  { type, theme }: Portfolio,
  edited: EditedPortfolio,
  isCustomEdit: boolean,
) {
  const change = { ...edited };
  if (isCustomEdit && theme && getIsOvraSelectPortfolio(type)) delete change.theme;
  if (type === PORTFOLIO_TYPES.PLOVA_USD || getIsGuaranteedPortfolio(type))
    delete change.depositMonthly;
  return change;
}
