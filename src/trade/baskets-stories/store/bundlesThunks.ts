import { apiAction, type Failure } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { toTicker } from '@/constants/security';
import { ExchangeEnum, StockCurrencyEnum } from '@/constants/trade';
import { fetchUpcomingRecurringBuyData } from '@/store/trade-account/featureRequests';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import { setSmartBasketsData } from '@/trade/discover/store/discoverSlice';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';
import type { Ticker, YearReturn } from '@/trade/security/store/records';
import { assertAnswer } from '@/utils/assertAnswer';

import {
  getBundleName,
  getSecuritiesData,
  selectBundleIdentifier,
  selectHasEditedComposition,
} from './bundlesSelectors';
import { type BundleSecurities, setSecuritiesData } from './bundlesSlice';
import { splitPercentage } from './splitPercentage';

type OnFailure = (failure: Failure, message?: string) => void;

export interface SecurityFigures {
  ticker: Ticker;
  /** Percent, of the last twelve months */
  dividendYieldLtm: number | null;
  returns: YearReturn[];
}

export interface SavedBundle {
  basketIdentifier: string;
}

export const fetchSecuritiesData =
  (
    tickers: readonly Ticker[],
    onSuccess: (figures: SecurityFigures[]) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    if (tickers.length === 0) return onSuccess([]);
    dispatch(
      apiAction<SecurityFigures[]>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.SECURITIES_DATA,
        service: 'zentik',
        data: { tickers, dataTypes: ['DIVIDEND_YIELD_LTM', 'SECURITY_RETURNS'] },
        onSuccess: (figures) => {
          assertAnswer(Array.isArray(figures));
          onSuccess(figures);
        },
        onFailure,
      }),
    );
  };

/** Until the customer has chosen the shares, the securities get even ones. */
export const updateSecuritiesData =
  (securities: BundleSecurities): AppThunk =>
  (dispatch, getState) => {
    const isEdited = selectHasEditedComposition(getState());
    dispatch(setSecuritiesData(isEdited ? securities : shareEvenly(securities)));
  };

function shareEvenly(securities: BundleSecurities): BundleSecurities {
  const entries = Object.entries(securities);
  const shares = splitPercentage(entries.length);
  return Object.fromEntries(
    entries.map(([stockId, security], i) => [stockId, { ...security, percentage: shares[i] ?? 0 }]),
  );
}

/** Creates the bundle under construction, or changes the saved one that is being edited. */
export const saveBundle =
  (onSuccess?: (saved: SavedBundle) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const basketIdentifier = selectBundleIdentifier(state);
    const request = {
      service: 'tavrel',
      data: {
        portfolioId: selectPortfolioId(state),
        name: getBundleName(state).trim(),
        composition: Object.entries(getSecuritiesData(state)).map(([stockId, { percentage }]) => ({
          ticker: toTicker(stockId),
          percentage: Number(percentage),
        })),
        exchange: ExchangeEnum.US,
        currency: StockCurrencyEnum.USD,
      },
      provenBy: (saved: SavedBundle) => saved.basketIdentifier,
      onSuccess,
      onFailure,
    } as const;
    dispatch(
      basketIdentifier
        ? apiAction<SavedBundle>({
            ...request,
            method: 'PUT',
            url: ApiUrls.UPDATE_BUNDLE,
            interpolateValues: { basketIdentifier },
          })
        : sendOnce<SavedBundle>({ ...request, url: ApiUrls.CREATE_BUNDLE, isWantedOnce: true }),
    );
  };

/** `onSuccess` runs once the bundle has left the list, whether or not the list could be loaded anew. */
export const deleteBundle =
  (basketIdentifier: string, onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const dropFromList = () => {
      const left = selectSmartBasketsData(getState())?.filter(
        (basket) => basket.basketIdentifier !== basketIdentifier,
      );
      if (left) dispatch(setSmartBasketsData(left));
      onSuccess?.();
    };
    dispatch(
      sendOnce({
        method: 'DELETE',
        url: ApiUrls.DELETE_BUNDLE,
        service: 'tavrel',
        params: { portfolioId: selectPortfolioId(getState()) },
        interpolateValues: { basketIdentifier },
        onSuccess: () => {
          // Recurring buys of the bundle end with it.
          dispatch(catchUp(fetchUpcomingRecurringBuyData()));
          dispatch(fetchSmartOrderBasketsV3(onSuccess, dropFromList));
        },
        onFailure,
      }),
    );
  };
