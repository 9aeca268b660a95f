import type { Currency } from '@/constants/countries';
import { planCurrencyOf } from '@/constants/plannedDeposits';
import { useLocale } from '@/localisation/context';

/** In which a customer plans deposits into a portfolio of this type. */
export const useDepositCurrency = (type: string | null | undefined): Currency =>
  planCurrencyOf(type, useLocale().defaultCurrency);
