import { useAppSelector } from '@/store/hooks';
import { selectFxRates, selectRealizedPnlData } from '@/store/trade-account/selectors';

import { summarisePnl } from './totals';
import { useReportingCurrency } from './useReportingCurrency';

/** What selling has gained or lost: by market, and in all in the reporting currency. */
export function usePnlData() {
  const records = useAppSelector(selectRealizedPnlData);
  const rates = useAppSelector(selectFxRates);
  const currency = useReportingCurrency();
  return summarisePnl(records, currency, rates);
}
