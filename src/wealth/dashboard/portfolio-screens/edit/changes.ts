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

/** The edited values of those fields of the baseline that aren't identical any more. */
function getPortfolioDiff<Values extends object>(edited: Values, baseline: Values) {
  const diff: Partial<Values> = {};
  for (const field of Object.keys(baseline) as (keyof Values)[])
    if (baseline[field] !== edited[field]) diff[field] = edited[field];
  return diff;
}

/** What is sent. A field that the edit says nothing about stays as it is. */
export function toChange(portfolio: Portfolio, edited: EditedPortfolio, isCustomEdit: boolean) {
  const { type, theme } = portfolio;
  const baseline = getBaseline(portfolio);
  const change = getPortfolioDiff<EditedPortfolio>({ ...baseline, ...edited }, baseline);
  if (isCustomEdit && theme && getIsOvraSelectPortfolio(type)) delete change.theme;
  if (type === PORTFOLIO_TYPES.PLOVA_USD || getIsGuaranteedPortfolio(type))
    delete change.depositMonthly;
  return change;
}
