import { useAppSelector } from '@/store/hooks';
import { selectReportingCurrency } from '@/store/trade-account/selectors';

/** The currency in which the brokerage account is summed up. */
export const useReportingCurrency = () => useAppSelector(selectReportingCurrency);
