/*
 * Turns the portfolio chosen earlier into the form's starting values, and the form into the body
 * of the creation request. `prepareForm` looks the portfolio up in the start data and fills gaps
 * from the caller; `toRequest` then adds what depends on the route, such as ETFs or a child. Both
 * are pure functions, so the form can call `toRequest` at every render.
 */
import type { PortfolioMetaData } from '@/app/init/initPayload';
import { DIVIDEND_OPTIONS } from '@/constants/portfolios';
import type { CreatePortfolioRequest } from '@/store/portfolio/records';
import { getPortfolioDetails, getThemePortfolioDetails } from '@/utils/portfolioDetails';
import {
  getIsAIPortfolio,
  getIsCustomPortfolio,
  getIsPortfolioTheme,
  getIsProtectedPortfolio,
  getIsSGIncomePortfolio,
} from '@/utils/portfolios';
import type { ChosenPortfolio, ConfirmPortfolioParams } from '@/wealth/create/confirm/params';

export type PortfolioForm = CreatePortfolioRequest & { name: string };

/**
 * Spread last in `prepareForm`, so it replaces even a deposit or dividend option that the caller
 * has set.
 */
const INCOME_PRESET = { depositOneTime: 5000, dividendOption: DIVIDEND_OPTIONS.PAYOUT };

/** These share a type with others, and are told apart by their theme. */
export const isKnownByTheme = ({ type, theme }: ChosenPortfolio) =>
  getIsPortfolioTheme(theme) || getIsProtectedPortfolio(theme) || getIsAIPortfolio(type);

/** What the form starts with. A portfolio that the start data doesn't list keeps what the caller says of it. */
export function prepareForm(
  portfolio: ChosenPortfolio,
  metadata: readonly PortfolioMetaData[],
): PortfolioForm {
  // A portfolio known by its theme may come without one, in which case its type is looked up
  // instead.
  const details = isKnownByTheme(portfolio)
    ? getThemePortfolioDetails(metadata, portfolio.theme ?? portfolio.type)
    : getPortfolioDetails(metadata, portfolio.type);
  const type = details?.type ?? portfolio.type ?? '';
  // The start data wins over the caller: "Growth" replaces "Other". A listed portfolio also takes
  // its theme from there, so one without a theme gets null, whatever the caller passed.
  return {
    ...portfolio,
    type,
    name: details?.name ?? portfolio.name ?? '',
    theme: (details ?? portfolio).theme ?? null,
    goalObjective: details?.objective ?? portfolio.goalObjective,
    dividendOption: portfolio.dividendOption ?? DIVIDEND_OPTIONS.REINVEST,
    ...(getIsSGIncomePortfolio(type) && INCOME_PRESET),
  };
}

export function toRequest(
  form: PortfolioForm,
  { etfList, isThemeCustomization, isKidsFlow, childPortfolioData }: ConfirmPortfolioParams,
  suitabilityDataId: string | null | undefined,
): CreatePortfolioRequest {
  // An unchanged theme such as `CHINA_GROWTH` sends no ETFs, even if a list is passed. Once
  // customised, it sends the list and a null theme.
  const isOwnMix = isThemeCustomization || getIsCustomPortfolio(form.type, form.theme);
  // Fields are picked by name, so that anything else the form carries over from the chosen
  // portfolio stays out of the request.
  return {
    type: form.type,
    theme: isThemeCustomization ? null : (form.theme ?? null),
    name: form.name,
    riskSelected: form.riskSelected,
    goalObjective: form.goalObjective,
    goalPeriod: form.goalPeriod,
    depositOneTime: form.depositOneTime,
    depositMonthly: form.depositMonthly,
    dividendOption: form.dividendOption,
    suitabilityDataId: suitabilityDataId ?? undefined,
    ...(isOwnMix && { etfs: etfList }),
    ...(isKidsFlow && { childPortfolioData }),
  };
}
