import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { splitStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectIsStockAddedToWatchlist } from '@/trade/holdings-watch/store/selectors';
import { removeStockFromWatchlist } from '@/trade/holdings-watch/store/thunks';
import { isWatchlistFeatureAvailable } from '@/trade/security/isWatchlistFeatureAvailable';
import { showToast } from '@/ui/feedback/showToast';

/** The star of a security: an empty one asks for a list, a filled one takes it off its first. */
export function useWatchlistStar(stockId: string) {
  const dispatch = useAppDispatch();
  const { watchlist_removed_text } = useActTranslations().stock_details_screen;
  const hasAccount = useAppSelector((state) => Boolean(selectPortfolioId(state)));
  const isWatched = useAppSelector((state) => selectIsStockAddedToWatchlist(state, stockId));
  const { submit } = useSubmit();
  const [isVisible, setVisible] = useState(false);

  const remove = () =>
    submit<string>((done, failed) => dispatch(removeStockFromWatchlist(stockId, done, failed)), {
      lookAt: 'watchlists',
      onDone: (watchlistName) => showToast(interpolate(watchlist_removed_text, { watchlistName })),
    });
  return {
    /** Without it there is no star. */
    canWatch: hasAccount && isWatchlistFeatureAvailable(splitStockId(stockId).exchange),
    isWatched,
    toggle: () => (isWatched ? remove() : setVisible(true)),
    /** For `SelectWatchlistModal`. */
    sheet: { stockId, isVisible, onDismiss: () => setVisible(false) },
  };
}
