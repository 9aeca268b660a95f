import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { DailyPulseABTestingCategory } from '@/constants/trade';
import { useAppDispatch } from '@/store/hooks';
import {
  type DailyPulseData,
  fetchDailyPulseData,
} from '@/trade/baskets-stories/store/dailyPulseThunks';

const { CATEGORY_A } = DailyPulseABTestingCategory;

/** The day's cards, page by page. A page that fails is passed over. */
export function useDailyPulseData(category: DailyPulseABTestingCategory = CATEGORY_A) {
  const dispatch = useAppDispatch();
  const [page, setPage] = useState(1);
  const [answeredPage, setAnsweredPage] = useState(0);
  const [data, setData] = useState<DailyPulseData>();
  const apiOnLoading = useRef(false);
  const hasReachedEnd = useRef(false);

  const load = useEffectEvent((wanted: number) => {
    const finish = () => {
      apiOnLoading.current = false;
      setAnsweredPage(wanted);
    };
    const add = (answer: DailyPulseData | undefined) => {
      const cards = answer?.cards ?? [];
      if (cards.length === 0) hasReachedEnd.current = true;
      if (answer)
        setData((held) => ({ ...held, ...answer, cards: [...(held?.cards ?? []), ...cards] }));
      finish();
    };
    apiOnLoading.current = true;
    dispatch(fetchDailyPulseData(wanted, category, add, finish));
  });
  useEffect(() => load(page), [page]);

  // Effects depend on it: a new function would ask for another page.
  const onLoadMore = useCallback(() => {
    if (apiOnLoading.current || hasReachedEnd.current) return;
    apiOnLoading.current = true;
    setPage((last) => last + 1);
  }, []);

  const isLoadingMore = answeredPage !== page;
  return { data, onLoadMore, setData, apiOnLoading, hasReachedEnd, isLoadingMore };
}
