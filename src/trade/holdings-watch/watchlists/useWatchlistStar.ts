import { useState } from 'react';

import { splitStockId } from '@/constants/security';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { selectIsStockAddedToWatchlist } from '@/trade/holdings-watch/store/selectors';
import { isWatchlistFeatureAvailable } from '@/trade/security/isWatchlistFeatureAvailable';

/** The star of a security, filled while a list has it. It asks for the list to add it to or to take it off. */
export function useWatchlistStar(stockId: string) {
  const hasAccount = useAppSelector((state) => Boolean(selectPortfolioId(state)));
  const isWatched = useAppSelector((state) => selectIsStockAddedToWatchlist(state, stockId));
  const [isVisible, setVisible] = useState(false);
  return {
    /** Without it there is no star. */
    canWatch: hasAccount && isWatchlistFeatureAvailable(splitStockId(stockId).exchange),
    isWatched,
    choose: () => setVisible(true),
    /** For `SelectWatchlistModal`. */
    sheet: { stockId, isVisible, onDismiss: () => setVisible(false) },
  };
}
