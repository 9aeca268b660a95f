import { CURRENCIES, type Currency } from '@/constants/countries';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { useLocale } from '@/localisation/context';

const FUNDED_IN_USD: readonly unknown[] = [
  PORTFOLIO_TYPES.ACCREDITED_INVESTORS_USD,
  PORTFOLIO_TYPES.PLOVA_USD,
  PORTFOLIO_TYPES.PLOVA_HK_USD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_USD_HK,
];

/** In which a customer plans deposits into a portfolio of this type. */
export function useDepositCurrency(type: string | null | undefined): Currency {
  const { defaultCurrency } = useLocale();
  return FUNDED_IN_USD.includes(type) ? CURRENCIES.USD : defaultCurrency;
}
