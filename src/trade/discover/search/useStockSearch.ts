import { useEffect, useState } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch } from '@/store/hooks';
import { searchStocks } from '@/store/trade-user/thunks';
import type { Security } from '@/trade/security/store/records';

const MIN = 2;
const MAX = 100;
const TYPING_PAUSE = 300;
const NONE: readonly Security[] = [];

/** Searches whenever the typing pauses. `results` always belong to the text that stands in the field. */
export function useStockSearch(text: string, exchanges: string) {
  const dispatch = useAppDispatch();
  const query = text.trim();
  const [pausedAt, setPausedAt] = useState(query);
  useEffect(() => {
    const timer = setTimeout(() => setPausedAt(query), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [query]);

  const hasQuery = query.length >= MIN;
  const isTooLong = query.length > MAX;
  const { data, hasFailed, retry } = useLoad<Security[]>(
    (done, failed) =>
      dispatch(
        searchStocks(
          query,
          exchanges,
          (found) => (Array.isArray(found) ? done(found) : failed()),
          failed,
        ),
      ),
    { key: [query, exchanges], isEnabled: hasQuery && !isTooLong && query === pausedAt },
  );
  return { hasQuery, results: isTooLong ? NONE : data, hasFailed, retry };
}
