import { memo, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { MAX_WATCHLISTS_LIMIT } from '@/constants/limits';
import { Plus } from '@/forms-charts/icons/Plus';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectWatchlists } from '@/trade/holdings-watch/store/selectors';
import {
  addStockToWatchlist,
  fetchWatchlists,
  removeStockFromWatchlist,
} from '@/trade/holdings-watch/store/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { showToast } from '@/ui/feedback/showToast';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { CreateWatchlistModal } from './CreateWatchlistModal';
import { holdsStock, WatchlistChoices } from './WatchlistChoices';
import { watchlistClick } from './watchlistEvents';
import { WatchlistLimitModal } from './WatchlistLimitModal';

const events = {
  proceedButtonClick: (name: string) =>
    watchlistClick('tr_watchlist_proceed_button', 'Add to watchlist proceed button click', name),
  selectWatchlistClick: (name: string) =>
    watchlistClick(
      'tr_select_a_watchlist_modal_click',
      'Select a watchlist modal select existing watchlist click',
      name,
    ),
  createNewWatchListClick: () =>
    watchlistClick(
      'tr_select_a_watchlist_modal_create_new_watchlist_click',
      'Select a watchlist modal Create watchlist click',
    ),
};

interface SelectWatchlistModalProps {
  isVisible: boolean;
  /** Also after the security has been added or removed. */
  onDismiss: () => void;
  onRemovePress?: () => void;
  stockId: string;
  testID?: string;
}

/** Adds a security to one of the customer's lists or to a new one, or takes it off one. */
export const SelectWatchlistModal = memo(function SelectWatchlistModal(
  props: SelectWatchlistModalProps,
) {
  // Every row of a long list has one, and nearly all of them stay closed.
  const [wasOpened, setOpened] = useState(false);
  if (props.isVisible && !wasOpened) setOpened(true);
  return wasOpened && <Sheets {...props} />;
});

function Sheets({
  isVisible,
  onDismiss,
  onRemovePress,
  stockId,
  testID,
}: SelectWatchlistModalProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { select_watchlist_modal: texts, stock_details_screen } = useActTranslations();
  const watchlists = useAppSelector(selectWatchlists);
  const load = useStoreLoad(fetchWatchlists(), { isEnabled: isVisible });
  const { submit, isSubmitting } = useSubmit();
  const [step, setStep] = useState<'choose' | 'create' | 'limit'>('choose');
  const [picked, setPicked] = useState<string>();

  // With one list left to add it to, that is what the customer came for.
  const lacking = watchlists.filter((list) => !holdsStock(list, stockId));
  const onlyOne = [lacking, watchlists].find(({ length }) => length === 1)?.[0];
  const chosen = watchlists.find(({ name }) => name === picked) ?? onlyOne;
  const isHeld = chosen !== undefined && holdsStock(chosen, stockId);

  const choose = (name: string) => {
    logAnalytics(events.selectWatchlistClick(name));
    setPicked(name);
  };
  const createNew = () => {
    logAnalytics(events.createNewWatchListClick());
    setStep(watchlists.length < MAX_WATCHLISTS_LIMIT ? 'create' : 'limit');
  };
  const close = () => {
    setPicked(undefined);
    onDismiss();
  };
  const add = (name: string) => {
    logAnalytics(events.proceedButtonClick(name));
    submit((done, failed) => dispatch(addStockToWatchlist(name, stockId, done, failed)), {
      lookAt: 'watchlists',
      onUnknown: close,
      onDone: () => {
        close();
        const text = stock_details_screen.watchlist_added_text;
        showToast(interpolate(text, { watchlistName: name }), { type: 'success' });
      },
    });
  };
  const remove = (name: string) => {
    onRemovePress?.();
    submit<string>(
      (done, failed) => dispatch(removeStockFromWatchlist(stockId, done, failed, name)),
      {
        lookAt: 'watchlists',
        onUnknown: close,
        onDone: (watchlistName) => {
          close();
          showToast(interpolate(stock_details_screen.watchlist_removed_text, { watchlistName }));
        },
      },
    );
  };
  const proceed = () => chosen && (isHeld ? remove : add)(chosen.name);
  const backToLists = () => setStep('choose');

  return (
    <>
      <ZUIBottomSheetModal
        isVisible={isVisible && step === 'choose'}
        title={stock_details_screen.choose_watchlist_caption}
        scrollable={false}
        testID={testID}
        onDismiss={close}
      >
        {load.isLoading && (
          <View style={styles.waiting}>
            <Loader />
          </View>
        )}
        {load.hasFailed && <LoadFailed compact onRetry={load.retry} />}
        {!load.isLoading && !load.hasFailed && (
          <>
            <ScrollView style={styles.lists}>
              <WatchlistChoices
                watchlists={watchlists}
                stockId={stockId}
                chosen={chosen?.name}
                onChoose={choose}
              />
            </ScrollView>
            <ZUITextButton icon={Plus} containerStyle={styles.create} onPress={createNew}>
              {texts.create_new_cta}
            </ZUITextButton>
            <ZUIButton
              uppercase
              disabled={chosen === undefined}
              showLoader={isSubmitting}
              onPress={proceed}
            >
              {isHeld ? stock_details_screen.remove_from_watchlist_cta : texts.proceed_cta}
            </ZUIButton>
          </>
        )}
      </ZUIBottomSheetModal>
      <CreateWatchlistModal
        isVisible={isVisible && step === 'create'}
        onDismiss={backToLists}
        onCreateSuccess={setPicked}
      />
      <WatchlistLimitModal isVisible={isVisible && step === 'limit'} onDismiss={backToLists} />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  waiting: { marginVertical: spacing.s16 },
  lists: { flexGrow: 0, flexShrink: 1 },
  create: { alignSelf: 'flex-start', marginVertical: spacing.s4 },
}));
