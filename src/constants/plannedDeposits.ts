import { CURRENCIES, type Currency } from './countries';
import { PORTFOLIO_TYPES } from './portfolios';

const FUNDED_IN_USD: readonly unknown[] = [
  PORTFOLIO_TYPES.ACCREDITED_INVESTORS_USD,
  PORTFOLIO_TYPES.PLOVA_USD,
  PORTFOLIO_TYPES.PLOVA_HK_USD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD_HK,
];

/** In which deposits into a new portfolio of this type are planned, whatever it invests in. */
export const planCurrencyOf = (type: string | null | undefined, regional: Currency): Currency =>
  FUNDED_IN_USD.includes(type) ? CURRENCIES.USD : regional;

/** Where no form asks for deposits, none are planned: the forecasts count on them. */
export const NO_DEPOSITS = { depositOneTime: 0, depositMonthly: 0 };
