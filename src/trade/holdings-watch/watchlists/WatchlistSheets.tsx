import { useSubmit } from '@/app/product/useSubmit';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch } from '@/store/hooks';
import { showActErrorBanner } from '@/store/ui/slice';
import type { Watchlist } from '@/trade/holdings-watch/store/slice';
import { deleteWatchlistAction } from '@/trade/holdings-watch/store/thunks';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { showToast } from '@/ui/feedback/showToast';

import { CreateWatchlistModal } from './CreateWatchlistModal';
import { DeleteWatchlistConfirmModal } from './DeleteWatchlistConfirmModal';
import { ManageWatchListModal } from './ManageWatchListModal';
import { WATCHLIST_EVENTS } from './watchlistEvents';
import { WatchlistLimitModal } from './WatchlistLimitModal';

export type WatchlistSheet = 'create' | 'limit' | 'manage' | 'rename' | 'delete' | 'filter';

interface WatchlistSheetsProps {
  watchlists: readonly Watchlist[];
  current: Watchlist;
  sheet?: WatchlistSheet;
  onSheetChange: (sheet?: WatchlistSheet) => void;
  /** Without a name, the first list. */
  onShowList: (name?: string) => void;
}

/** Where lists are made, renamed and deleted. */
export function WatchlistSheets({
  watchlists,
  current,
  sheet,
  onSheetChange,
  onShowList,
}: WatchlistSheetsProps) {
  const dispatch = useAppDispatch();
  const { watchlist_screen: texts, general } = useActTranslations();
  const { submit, isSubmitting } = useSubmit();
  const { name } = current;
  const close = () => onSheetChange(undefined);

  const onWatchlistCreateSuccess = (watchlistName: string) => {
    const text = interpolate(texts.watchlist_created_text, { watchlistName });
    showToast(text, { type: 'success', showInfoIcon: true });
    // The pages can only move to the new tab once it has been drawn.
    setTimeout(() => onShowList(watchlistName), 0);
    logAnalytics(WATCHLIST_EVENTS.createWatchlistClick());
  };
  const handleDeleteWatchlist = () => {
    const following = watchlists[watchlists.indexOf(current) + 1];
    close();
    logAnalytics(WATCHLIST_EVENTS.deleteWatchlistProceedClick());
    submit((done, failed) => dispatch(deleteWatchlistAction(name, done, failed)), {
      lookAt: 'watchlists',
      onDone: () => {
        showToast(interpolate(texts.watchlist_deleted_text, { watchlistName: name }));
        onShowList(following?.name);
      },
      onRefused: (message) => dispatch(showActErrorBanner({ title: general.error_text, message })),
    });
  };

  return (
    <>
      {isSubmitting && <FullScreenLoader />}
      <CreateWatchlistModal
        isVisible={sheet === 'create'}
        onDismiss={close}
        onCreateSuccess={onWatchlistCreateSuccess}
      />
      <WatchlistLimitModal
        isVisible={sheet === 'limit'}
        onDismiss={close}
        onSubmit={() => logAnalytics(WATCHLIST_EVENTS.watchlistLimitExceededOkayClick())}
      />
      <ManageWatchListModal
        isVisible={sheet === 'manage'}
        showDelete={watchlists.length > 1}
        onDismiss={close}
        onEdit={() => onSheetChange('rename')}
        onDelete={() => {
          logAnalytics(WATCHLIST_EVENTS.deleteWatchlistClick(name));
          onSheetChange('delete');
        }}
      />
      <CreateWatchlistModal
        isVisible={sheet === 'rename'}
        name={name}
        onDismiss={close}
        onRenameSuccess={onShowList}
      />
      <DeleteWatchlistConfirmModal
        isVisible={sheet === 'delete'}
        watchlistName={name}
        stocksCount={current.stocks.length}
        onProceed={handleDeleteWatchlist}
        onDismiss={() => {
          logAnalytics(WATCHLIST_EVENTS.deleteWatchlistCancelClick());
          close();
        }}
      />
    </>
  );
}
