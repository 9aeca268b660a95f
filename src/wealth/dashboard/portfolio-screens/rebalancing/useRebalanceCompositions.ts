/*
 * Reads two compositions of a portfolio from the store, for the given day and for the day before
 * it, and fetches whichever is missing. Nothing is requested until the caller runs the returned
 * getPreAndPostData. An answer goes to the store, and the selectors then hand it back through the
 * hook's result.
 */
import { useState } from 'react';

import { networkStatus } from '@/services/network';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCompositionHistory } from '@/store/portfolio/requests';
import { selectRebalancingComposition } from '@/store/portfolio/selectors';
import { setRebalancingComposition } from '@/store/portfolio/slice';

const DAY = 86_400_000;

/**
 * A date without a time is read as UTC and written back as UTC, so the device's time zone cannot
 * shift the day: '2024-03-01' gives '2024-02-29'. An unreadable date throws in toISOString.
 */
const dayBefore = (date: string) => new Date(Date.parse(date) - DAY).toISOString().slice(0, 10);

/** A portfolio's composition before and after a rebalance. The store keeps each day, so it is fetched once. */
export function useRebalanceCompositions(portfolioId: number, date: string) {
  const dispatch = useAppDispatch();
  const preDate = dayBefore(date);
  const preRebalanceComp = useAppSelector((state) =>
    selectRebalancingComposition(state, portfolioId, preDate),
  );
  const postRebalanceComp = useAppSelector((state) =>
    selectRebalancingComposition(state, portfolioId, date),
  );
  const [isLoading, setLoading] = useState(false);

  const getComposition = async (day: string) => {
    // Offline no request starts and the loading flag is not raised.
    if (!networkStatus.getNetworkStatus()) return;
    setLoading(true);
    // Nothing is stored of a failure, so the next opening asks again.
    const answer = await getCompositionHistory(portfolioId, day).catch(() => undefined);
    if (answer?.composition)
      dispatch(setRebalancingComposition({ portfolioId, date: day, data: answer.composition }));
    setLoading(false);
  };
  const getPreAndPostData = () => {
    if (!postRebalanceComp) void getComposition(date);
    if (!preRebalanceComp) void getComposition(preDate);
  };
  return { preRebalanceComp, postRebalanceComp, isLoading, getPreAndPostData };
}
