import { useEffect, useState } from 'react';

import { useLoader } from '@/app/product/useLoader';
import { useLoad } from '@/app/request/useLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { useActTranslations } from '@/localisation/context';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { fetchForexRate, type FxRateQuote } from '@/store/trade-account/transferThunks';
import { showActErrorBanner } from '@/store/ui/slice';

interface Answer {
  quote?: FxRateQuote;
  /** Why there is none. */
  message?: string;
}

/**
 * The quote for a pair of currencies: one unit of the first in the second. There is none while a new one is on its
 * way, nor after a failure, and an answer for an earlier pair doesn't count.
 */
export function useFxRate(from: string, to: string) {
  const dispatch = useAppDispatch();
  const { general } = useActTranslations();
  const { showLoader, hideLoader } = useLoader('convert-currency');
  const [round, setRound] = useState(0);
  const { data: answer, isLoading } = useLoad<Answer>(
    (done) =>
      dispatch(
        fetchForexRate(
          from,
          to,
          1,
          (quote) => done({ quote }),
          (_, message) => done({ message }),
        ),
      ),
    { key: [from, to, round], isEnabled: from !== to },
  );

  const [hasReceivedQuote, setReceivedQuote] = useState(false);
  if (answer?.quote && !hasReceivedQuote) setReceivedQuote(true);
  // The first quote comes with the screen.
  const isLoaderShown = isLoading && hasReceivedQuote;
  useEffect(() => {
    if (!isLoaderShown) return undefined;
    showLoader();
    return hideLoader;
  }, [isLoaderShown, showLoader, hideLoader]);

  useEffect(() => {
    if (!answer) return;
    endTransaction(SENTRY_TRANSACTIONS.TRADE_CONVERT_CURRENCY, Boolean(answer.quote));
    if (!answer.quote)
      dispatch(showActErrorBanner({ title: general.error_text, message: answer.message }));
  }, [answer, dispatch, general]);

  return {
    quote: answer?.quote,
    hasFailed: Boolean(answer) && !answer?.quote,
    /** A quote holds for a while and for one conversion. */
    fetchFxRate: () => setRound((last) => last + 1),
  };
}
