import { type Country } from '@/constants/countries';
import { formatFigure, getCurrencySymbol } from '@/localisation/amounts';
import { COUNTRY_CONSTANTS } from '@/localisation/regions';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsAIPortfolio, getIsDadoriVadiPortfolio, getIsSRSPortfolio } from '@/utils/portfolios';

/** A portfolio that money can be transferred from or to. */
export interface PortfolioOption {
  label: string;
  /** The portfolio's id */
  value: number;
  /** What can be taken from it now; only sources have it. */
  portfolioTransferableAmount?: number;
  currency: string;
  portfolioType: string;
  theme?: string | null;
  /** What it is worth, to be shown */
  amount: string;
}

const toOption = ({ id, name, currency, type, theme, nav }: Portfolio): PortfolioOption => ({
  label: name,
  value: id,
  currency,
  portfolioType: type,
  theme,
  amount: getCurrencySymbol(currency) + formatFigure(nav),
});

export const isTransferSource = (type: string, country: Country) =>
  COUNTRY_CONSTANTS[country].RECURRING_TRANSFER_SOURCES.some((one) => one === type);

export const isTransferTarget = (
  { type, template }: Pick<Portfolio, 'type' | 'template'>,
  country: Country,
) =>
  !isTransferSource(type, country) &&
  !COUNTRY_CONSTANTS[country].PLOVA_PORTFOLIOS.some((one) => one === type) &&
  !getIsDadoriVadiPortfolio(template) &&
  !getIsSRSPortfolio(type) &&
  !getIsAIPortfolio(type);

/** In the portfolio's own currency; nothing where the service couldn't tell. */
const getWithdrawableAmount = ({ withdrawableAmounts, currency }: Portfolio) =>
  withdrawableAmounts && (withdrawableAmounts[currency] ?? 0);

/** Less is there than a transfer takes. */
export const getIsShort = (portfolio: Portfolio, amount: number) =>
  (getWithdrawableAmount(portfolio) ?? amount) < amount;

/** One portfolio, as the source or the destination that its type makes it. */
const toSourceOption = (portfolio: Portfolio): PortfolioOption => ({
  ...toOption(portfolio),
  portfolioTransferableAmount: getWithdrawableAmount(portfolio),
});
const toDestinationOption = toOption;

export const getSourceDropdownOptions = (portfolios: readonly Portfolio[]) =>
  portfolios.map(toSourceOption);

/** Where recurring transfers can go: portfolios that are invested, before those that wait for a first deposit. */
export function getInvestmentDropdownOptions(portfolios: readonly Portfolio[], country: Country) {
  const open = portfolios.filter((portfolio) => isTransferTarget(portfolio, country));
  const having = (wanted: PortfolioStatusEnum) =>
    open.filter(({ status }) => status === wanted).map(toDestinationOption);
  return [...having(PortfolioStatusEnum.ACTIVE), ...having(PortfolioStatusEnum.INACTIVE)];
}

/** Ids come as numbers and, from links and instructions, as texts. */
export const findOption = (
  options: readonly PortfolioOption[],
  id: string | number | null | undefined,
) => options.find(({ value }) => String(value) === String(id));
