import { DEFAULT_AT_REPORTING_CURRENCY } from '@/constants/money';
import { useAppSelector } from '@/store/hooks';
import { selectReportingCurrency } from '@/store/trade-account/selectors';

/** The currency in which the brokerage account is summed up. */
export const useReportingCurrency = () =>
  useAppSelector(selectReportingCurrency) ?? DEFAULT_AT_REPORTING_CURRENCY;
