import { apiAction, type Failure } from '@/app/request/apiAction';
import { apiCache } from '@/app/request/apiCache';
import { takeAnswer, takeRecords, wholeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import { API_CACHE_TIME } from '@/constants/limits';
import type { ExchangeEnum, MoverCategories } from '@/constants/trade';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { type Security, SECURITY_FIELDS, TICKER_FIELDS } from '@/trade/security/store/records';
import { assertAnswer } from '@/utils/assertAnswer';
import { sum } from '@/utils/decimal';

import { instanceOfDiscoverData } from './discoverContent';
import { selectDiscoverData, selectIsDiscoverRequestOpen } from './discoverSelectors';
import {
  type BasketMeta,
  type Collection,
  setBasketMetaData,
  setCashbackPercentage,
  setCollectionData,
  setDiscoverData,
  setDiscoverDataFailure,
  setDiscoverDataLoadingStatus,
  setMoversData,
  setSmartBasketsData,
  type SmartBasket,
} from './discoverSlice';

type OnFailure = (failure?: Failure, message?: string) => void;

export interface SmartBasketsAnswer {
  baskets: SmartBasket[];
  /** Percent, as a text */
  cashbackPercentage: string;
  /** By exchange */
  basketMetaData: Record<string, BasketMeta>;
}

/** A security with its share of a basket, in percent. */
export type BasketStock = Security & { percentage: number };

export interface SmartBasketDetails {
  basketDto: SmartBasket;
  securitiesInfo: BasketStock[];
  /** Percent, as a text */
  cashbackPercentage: string;
  /** The least that an order on the basket's exchange costs, a decimal text; null where there is no such floor. */
  feesForExchangeHavingFlatFeesForSmallOrderValue: string | null;
}

/** What the records of each list can't do without. */
const NEEDED = {
  topMovers: ['category'],
  collections: ['category'],
  customCollectionsList: ['id', 'name', 'logoTickers'],
  stocks: SECURITY_FIELDS,
  securitiesInfo: SECURITY_FIELDS,
  compositions: ['title', 'stocks'],
  baskets: ['basketIdentifier', 'exchange', 'currency', 'composition'],
  composition: ['ticker', 'percentage', 'returns'],
  logoTickers: TICKER_FIELDS,
  displayLogoTickers: TICKER_FIELDS,
  returns: ['investmentPeriodInYears', 'value'],
};

const loadDiscoverData =
  (exchange: ExchangeEnum, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction({
        url: ApiUrls.DISCOVER_DATA,
        service: 'zentik',
        interpolateValues: { exchange },
        onSuccess: (data) => {
          assertAnswer(instanceOfDiscoverData(data));
          dispatch(setDiscoverData({ exchange, data: takeAnswer(data, NEEDED) }));
          apiCache.updateCache(ApiUrls.DISCOVER_DATA, exchange);
        },
        onFailure,
      }),
    );
  };

export const fetchDiscoverData =
  (exchange: ExchangeEnum): AppThunk =>
  (dispatch) => {
    // A success leaves the last error in place.
    dispatch(setDiscoverDataFailure({ exchange }));
    dispatch(setDiscoverDataLoadingStatus({ exchange, status: true }));
    dispatch(
      loadDiscoverData(exchange, (failure) =>
        dispatch(setDiscoverDataFailure({ exchange, error: { message: failure?.message } })),
      ),
    );
  };

/** Sends nothing for a market that is fresh or on its way. An old one stays in view until the new one is there. */
export const fetchStaleDiscoverData =
  (exchange: ExchangeEnum): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (selectIsDiscoverRequestOpen(state, exchange)) return;
    if (!selectDiscoverData(state, exchange)) dispatch(fetchDiscoverData(exchange));
    else if (apiCache.hasExpired(ApiUrls.DISCOVER_DATA, API_CACHE_TIME, exchange))
      dispatch(loadDiscoverData(exchange));
  };

/**
 * An order buys what its composition names, each stock for its share of the amount. Where a broken record was left out,
 * that would be another basket, for less money. No share is smaller than a percent.
 */
const isComplete = (stocks: readonly BasketStock[]) =>
  sum(stocks.map(({ percentage }) => percentage)).gt(99);

export const fetchCollectionData =
  (collectionId: string): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<Collection>({
        url: ApiUrls.COLLECTION_DATA,
        service: 'zentik',
        interpolateValues: { collectionId },
        onSuccess: ({ news, ...answer }) => {
          assertAnswer(Array.isArray(answer.stocks));
          const collection = takeAnswer(answer, NEEDED);
          const data = {
            ...collection,
            compositions: collection.compositions?.filter(({ stocks }) => isComplete(stocks)),
            // The page can do without them.
            news: wholeRecords(news, 'title'),
          };
          dispatch(setCollectionData({ collectionId, data }));
        },
      }),
    );
  };

/** `onLoaded` tells the request cache that the lists are fresh. */
export const fetchMoversByCategory =
  (
    category: MoverCategories,
    exchanges: readonly ExchangeEnum[],
    onLoaded?: () => void,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<{ stocks: Security[] }>({
        url: ApiUrls.MOVERS_BY_CATEGORY,
        service: 'zentik',
        interpolateValues: { category, exchanges: exchanges.join() },
        onSuccess: ({ stocks }) => {
          dispatch(setMoversData({ category, stocks: takeRecords(stocks, ...SECURITY_FIELDS) }));
          onLoaded?.();
        },
      }),
    );
  };

/** The ready-made baskets and the customer's own bundles. Without a brokerage account nothing is sent. */
export const fetchSmartOrderBasketsV3 =
  (onSuccess?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId) return onFailure?.();
    dispatch(
      apiAction<SmartBasketsAnswer>({
        url: ApiUrls.SMART_BASKETS,
        service: 'tavrel',
        interpolateValues: { portfolioId },
        onSuccess: (answer) => {
          assertAnswer(Array.isArray(answer.baskets));
          const { baskets, cashbackPercentage, basketMetaData } = takeAnswer(answer, NEEDED);
          dispatch(setSmartBasketsData(baskets));
          dispatch(setCashbackPercentage(cashbackPercentage));
          dispatch(setBasketMetaData(basketMetaData));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** Sends nothing while the baskets are fresh. */
export const fetchStaleBaskets = (): AppThunk => (dispatch) =>
  apiCache.fetch((onLoaded) => dispatch(fetchSmartOrderBasketsV3(onLoaded)), {
    apiUrl: ApiUrls.SMART_BASKETS,
    timeToWait: API_CACHE_TIME,
  });

export const fetchSmartOrderBasketDetails =
  (
    basketIdentifier: string,
    onSuccess: (details: SmartBasketDetails) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<SmartBasketDetails>({
        url: ApiUrls.SMART_BASKET_DETAILS,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()), basketIdentifier },
        onSuccess: (details) => {
          assertAnswer(Array.isArray(details.securitiesInfo));
          onSuccess(takeAnswer(details, NEEDED));
        },
        onFailure,
      }),
    );
  };
