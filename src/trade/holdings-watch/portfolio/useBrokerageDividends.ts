import { useAppSelector } from '@/store/hooks';
import { selectDividendsData, selectFxRates } from '@/store/trade-account/selectors';

import { summariseDividends } from './totals';
import { useReportingCurrency } from './useReportingCurrency';

/** The dividends received: by market and security, and in all in the reporting currency. */
export function useBrokerageDividends() {
  const records = useAppSelector(selectDividendsData);
  const rates = useAppSelector(selectFxRates);
  const currency = useReportingCurrency();
  return summariseDividends(records, currency, rates);
}
