import { useState } from 'react';

import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DETAILS_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { selectMetricData } from '@/trade/security/store/selectors';
import type { YearMetrics } from '@/trade/security/store/slice';

import { formatYear, getStartIndex } from './fiscalYear';

/** The year of a security's figures that is shown, and the steps that are possible from it. */
export function useFiscalYear(stockId: string) {
  const years = useAppSelector((state) => selectMetricData(state, stockId));
  // A choice holds only for the list that it was made in.
  const [choice, setChoice] = useState<{ years?: YearMetrics[]; index: number }>();
  const index = choice && choice.years === years ? choice.index : getStartIndex(years);

  const stepTo = (next: number) => {
    const entry = years?.[next];
    if (!entry) return undefined;
    return () => {
      setChoice({ years, index: next });
      logAnalytics(STOCK_DETAILS_EVENTS.yearChangeClick(formatYear(entry.year)));
    };
  };
  return { shown: years?.[index], onPrevious: stepTo(index - 1), onNext: stepTo(index + 1) };
}
