import { apiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { splitStockId } from '@/constants/security';
import { MAX_OPTION_DETAILS_RETRY_COUNT } from '@/constants/trade';
import { captureMessage } from '@/services/crashReporting';
import type { AppThunk } from '@/store/types';

import type { OptionChain, OptionDetail } from './records';

/** Without a date: the nearest. Once another date has been asked for, this one's outcome is dropped. */
export function fetchOptionsList(
  stockId: string,
  expiryDate: string | undefined,
  onSuccess: (chain: OptionChain) => void,
  onFailure?: (failure: Failure, message?: string) => void,
) {
  const { ticker, exchange: country } = splitStockId(stockId);
  return apiAction<OptionChain>({
    url: ApiUrls.OPTIONS_CHAIN,
    service: 'tavrel',
    params: { ticker, country, expiryDate },
    latest: `option chain ${stockId}`,
    onSuccess,
    onFailure,
  });
}

/**
 * The service may need time for a contract's figures, and then says when to ask again. Answers a function that ends
 * the asking and the callbacks: call it when another contract is chosen, or a late answer would pass for that one's.
 */
export const fetchOptionsDetails =
  (
    underlyingTicker: string,
    exchange: string,
    ticker: string,
    onSuccess: (details: OptionDetail) => void,
    onFailure?: (failure: Failure | { message: string }) => void,
  ): AppThunk<() => void> =>
  (dispatch) => {
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const ask = (attempt: number) =>
      dispatch(
        apiAction<{ derivativeDetail?: OptionDetail; retryAfterMilliseconds?: number | null }>({
          url: ApiUrls.OPTION_DETAILS,
          service: 'zentik',
          params: { underlyingTicker, exchange, ticker, assetClassSubType: 'OPTION' },
          onSuccess: ({ derivativeDetail, retryAfterMilliseconds }) => {
            if (!isWanted) return;
            if (derivativeDetail) onSuccess(derivativeDetail);
            else if (attempt >= MAX_OPTION_DETAILS_RETRY_COUNT) {
              captureMessage('ERROR: option details max retry count reached');
              onFailure?.({ message: 'Max retry count reached' });
            } else if (typeof retryAfterMilliseconds === 'number')
              timer = setTimeout(() => ask(attempt + 1), retryAfterMilliseconds);
            else onFailure?.({ message: 'The answer has no option details' });
          },
          onFailure: (failure) => {
            if (isWanted) onFailure?.(failure);
          },
        }),
      );
    ask(0);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  };
