import { useSubmit } from '@/app/product/useSubmit';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import type { WatchlistStock } from '@/trade/holdings-watch/store/slice';
import { removeStockFromWatchlist } from '@/trade/holdings-watch/store/thunks';
import { showToast } from '@/ui/feedback/showToast';

import { WATCHLIST_EVENTS } from './watchlistEvents';
import { WatchlistStockCard } from './WatchlistStockCard';
import { testIDs } from './WatchlistTab';

/** Each row sends for itself, so that a second one can go while the first is on its way. */
export function WatchlistRow({ stock, listName }: { stock: WatchlistStock; listName: string }) {
  const dispatch = useAppDispatch();
  const { removed_text } = useActTranslations().watchlist_screen;
  const { submit } = useSubmit();
  const { ticker } = stock;
  const remove = () => {
    logAnalytics(WATCHLIST_EVENTS.deleteStockClick(ticker, listName));
    submit<string>(
      (done, failed) =>
        dispatch(removeStockFromWatchlist(getStockId(stock), done, failed, listName)),
      {
        lookAt: 'watchlists',
        onDone: () => showToast(interpolate(removed_text, { name: ticker })),
      },
    );
  };
  return (
    <WatchlistStockCard
      {...stock}
      testID={testIDs.WATCHLIST_ITEM}
      onPress={() => logAnalytics(WATCHLIST_EVENTS.stockCardCLick(ticker, listName))}
      onDelete={remove}
    />
  );
}
