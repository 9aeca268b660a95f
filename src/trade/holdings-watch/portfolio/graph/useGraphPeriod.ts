import { useState } from 'react';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { HIGH_GRANULARITY_FILTERS } from '@/forms-charts/graph/periods';
import { logAnalytics } from '@/services/analytics/logEvent';
import { fetchThreeMonthsHistoricalNavs } from '@/store/trade-account/holdingsThunks';
import type { NavPoint } from '@/store/trade-account/slice';

import { cutPeriod, getFilters, type Period, periodChangeEvent } from './periods';

const isShort = (period: Period) => HIGH_GRANULARITY_FILTERS.includes(period);

/**
 * The period that is chosen, and its points. The short ones come from a daily series, which is asked for when the
 * first of them is chosen; until it is there the last long period stays drawn. From then on the page keeps it fresh.
 */
export function useGraphPeriod(history: NavPoint[], daily: NavPoint[], currency: string) {
  const filters = getFilters(history);
  const [selected, setSelected] = useState<Period>(filters.includes('1Y') ? '1Y' : 'ALL');
  const [lastLong, setLastLong] = useState(selected);
  const [wantsDaily, setWantsDaily] = useState(false);
  const load = useStoreLoad(fetchThreeMonthsHistoricalNavs(currency), {
    key: currency,
    isEnabled: wantsDaily && daily.length === 0,
  });

  const lacksSeries = isShort(selected) && daily.length === 0;
  const isWaiting = lacksSeries && load.isLoading;
  const drawn = isWaiting ? lastLong : selected;
  const points = cutPeriod(drawn, isShort(drawn) ? daily : history);

  const changeFilter = (index: number) => {
    const period = filters[index];
    if (!period) return;
    setSelected(period);
    if (!isShort(period)) setLastLong(period);
    else if (load.hasFailed) load.retry();
    else setWantsDaily(true);
    logAnalytics(periodChangeEvent(period));
  };

  const hasFailed = lacksSeries && load.hasFailed;
  return {
    filters,
    selected,
    drawn,
    points,
    changeFilter,
    isWaiting,
    hasFailed,
    retry: load.retry,
  };
}
