import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useLoad } from '@/app/request/useLoad';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPortfolioDetails } from '@/store/portfolio/thunks';
import type { CartParams } from '@/wealth/create/custom/params';
import { useCustomCatalogue } from '@/wealth/create/custom/useCustomCatalogue';

import { selectEditMeta } from './selectors';
import { endEdit, isSameEdit, saveSelectedETF, showCart } from './thunks';

/**
 * Loads what the cart starts from, and keeps it in step with the ticks of the other pages: it takes them up when it
 * comes into sight, and hands its own on when it goes.
 */
export function useCartLoad({ portfolioId, sourceScreen, previousScreen }: CartParams) {
  const dispatch = useAppDispatch();
  const { key: screen } = useRoute();
  const catalogue = useCustomCatalogue();
  const details = useLoad<unknown>(
    (done, failed) => dispatch(fetchPortfolioDetails(portfolioId ?? '', done, failed, false)),
    { key: portfolioId, isEnabled: portfolioId !== undefined },
  );
  const edited = useAppSelector(selectEditMeta);
  const hasFailed = catalogue.hasFailed || details.hasFailed;
  const isLoaded = !hasFailed && !catalogue.isLoading && !details.isLoading;

  useFocusEffect(
    // The effect runs again with each new function.
    useCallback(() => {
      if (!isLoaded) return;
      dispatch(showCart({ portfolioId, screen, sourceScreen, previousScreen }));
      return () => dispatch(saveSelectedETF());
    }, [dispatch, isLoaded, portfolioId, screen, sourceScreen, previousScreen]),
  );
  useEffect(() => {
    if (portfolioId !== undefined) return () => dispatch(endEdit({ portfolioId, screen }));
  }, [dispatch, portfolioId, screen]);

  return {
    isReady: isLoaded && (portfolioId === undefined || isSameEdit({ portfolioId, screen }, edited)),
    hasFailed,
    retry: () => {
      catalogue.retry();
      details.retry();
    },
  };
}
