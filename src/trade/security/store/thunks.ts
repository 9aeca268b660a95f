import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { apiCache } from '@/app/request/apiCache';
import { takeRecords, wholeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import { MetaFlags } from '@/constants/flags';
import { API_CACHE_TIME } from '@/constants/limits';
import { splitStockId, toTicker } from '@/constants/security';
import { fetchHoldingPendingOrders } from '@/store/trade-account/orderLists';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { getEnabledExchanges, getUserId, selectAccountConfigFeature } from '@/store/user/selectors';
import { assertAnswer } from '@/utils/assertAnswer';

import { getGraphFilters, GraphFilterDurationEnum } from './graphFilters';
import {
  type AggregatedTicks,
  type Security,
  SECURITY_FIELDS,
  type Ticker,
  type TradableSecurity,
} from './records';
import {
  selectAnalysisData,
  selectGraphData,
  selectMetricData,
  selectPrePostTicksEnabled,
} from './selectors';
import {
  type RelatedCollection,
  type SecurityMeta,
  setFundamentalEstimateMetricData,
  setRelatedCollections,
  setSimilarStocks,
  setStockAnalystRating,
  setStockAnalystRatingGraphData,
  setStockDetailsOverview,
  setStockDetailsOverviewFailure,
  setStockEvents,
  setStockMetaData,
  setStockMetaDataFailure,
  setStockOneDayTicksData,
  setStockTargetPrice,
  setStockTicksData,
  setStockTicksDataFailure,
  setValueationAnalysisGraphData,
  type StockEvent,
  type YearMetrics,
} from './slice';
import { type SecurityDetailsAnswer, stockDataTransformer } from './stockDataTransformer';

type OnFailure = (failure: Failure, message?: string) => void;

/** One more than the overview shows, which tells it that there are more. */
const STORED_EVENTS = 5;

/** A security as the market-data service names it. */
function tickerOf(stockId: string) {
  const { ticker, exchange } = splitStockId(stockId);
  return { ticker, country: exchange };
}

/** The store takes plain data only. */
const describe = ({ message, response }: Failure) => ({ message, status: response?.status });

/** Securities like those that the customer holds and watches, of the markets that they may trade in. */
export const fetchSimilarStocks =
  (onLoaded?: () => void): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId) return;
    const exchanges = getEnabledExchanges(getState()).map(({ value }) => value);
    dispatch(
      apiAction<{ similarStocks: Security[] }>({
        url: ApiUrls.SIMILAR_STOCKS,
        interpolateValues: { portfolioId, exchanges: exchanges.join() },
        onSuccess: (data) => {
          const similarStocks = takeRecords(data.similarStocks, ...SECURITY_FIELDS);
          onLoaded?.();
          dispatch(setSimilarStocks({ data: { similarStocks } }));
        },
      }),
    );
  };

const fetchAnalysis = (
  stockId: string,
  url: (typeof ApiUrls)[`STOCK_${
    | 'ANALYST_RATING'
    | 'ANALYST_RATING_GRAPH'
    | 'TARGET_PRICE'
    | 'VALUATION_ANALYSIS'}`],
  { type }: { type: string },
) =>
  dispatchApiAction({
    type,
    url,
    service: 'zentik',
    interpolateValues: tickerOf(stockId),
    metadata: { stockId },
  });

export const fetchStockAnalysisData =
  (stockId: string): AppThunk =>
  (dispatch) => {
    dispatch(fetchAnalysis(stockId, ApiUrls.STOCK_ANALYST_RATING, setStockAnalystRating));
    dispatch(fetchAnalysis(stockId, ApiUrls.STOCK_TARGET_PRICE, setStockTargetPrice));
    dispatch(
      fetchAnalysis(stockId, ApiUrls.STOCK_VALUATION_ANALYSIS, setValueationAnalysisGraphData),
    );
  };

export const fetchAnalystRatingGraphData = (stockId: string) =>
  fetchAnalysis(stockId, ApiUrls.STOCK_ANALYST_RATING_GRAPH, setStockAnalystRatingGraphData);

const fetchTicks =
  (
    stockId: string,
    durations: readonly GraphFilterDurationEnum[],
    store: typeof setStockTicksData | typeof setStockOneDayTicksData,
    onLoaded?: () => void,
  ): AppThunk =>
  (dispatch, getState) => {
    const { symbol, country } = toTicker(stockId);
    const durationsList = selectPrePostTicksEnabled(getState(), country)
      ? [...durations, GraphFilterDurationEnum.ONE_DAY_PRE_POST]
      : durations;
    dispatch(
      apiAction<Partial<AggregatedTicks[number]>[]>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.AGGREGATED_TICKS,
        service: 'zentik',
        data: { tickersList: [{ symbol, country }], durationsList },
        onSuccess: ([answer]) => {
          onLoaded?.();
          const historicalPriceData = answer?.aggregatedTicksForDurations?.map((entry) => ({
            ...entry,
            ticks: entry.ticks.map((tick) => ({ ...tick, price: Number.parseFloat(tick.price) })),
          }));
          if (historicalPriceData) dispatch(store({ stockId, historicalPriceData }));
        },
        onFailure: (failure) =>
          dispatch(setStockTicksDataFailure({ stockId, error: describe(failure) })),
      }),
    );
  };

export const fetchAggregatedTicks = (stockId: string) =>
  fetchTicks(stockId, getGraphFilters(tickerOf(stockId).country), setStockTicksData, () =>
    apiCache.updateCache(ApiUrls.AGGREGATED_TICKS, stockId),
  );

export const fetchOneDayTicks = (stockId: string) =>
  fetchTicks(stockId, [GraphFilterDurationEnum.ONE_DAY], setStockOneDayTicksData);

/** Without a size: all of them. An account without the feature asks nothing and hears nothing. */
export const fetchStockEvents =
  (
    stockId: string,
    size?: number,
    onSuccess?: (events: StockEvent[]) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    if (!selectAccountConfigFeature(getState(), MetaFlags.STOCK_EVENTS)) return;
    const { symbol, country } = toTicker(stockId);
    dispatch(
      apiAction<{ majorEvents?: StockEvent[] | null }>({
        url: ApiUrls.STOCK_EVENTS,
        service: 'tavrel',
        params: { symbol, country, ...(size ? { size } : {}) },
        onSuccess: ({ majorEvents }) => {
          const events = takeRecords(majorEvents ?? [], 'eventDate');
          onSuccess?.(events);
          dispatch(setStockEvents({ stockId, data: events.slice(0, STORED_EVENTS) }));
        },
        onFailure,
      }),
    );
  };

export const fetchSecurityMetaData =
  (stockId: string): AppThunk =>
  (dispatch, getState) => {
    const { ticker: symbol, exchange } = splitStockId(stockId);
    dispatch(
      apiAction<SecurityMeta>({
        url: ApiUrls.SECURITY_META,
        service: 'tavrel',
        interpolateValues: { investorId: getUserId(getState()) ?? '' },
        params: { symbol, exchange },
        onSuccess: (data) => dispatch(setStockMetaData({ stockId, data })),
        onFailure: (failure) =>
          dispatch(setStockMetaDataFailure({ stockId, error: describe(failure) })),
      }),
    );
  };

export const fetchSecurityDetailsData =
  (stockId: string): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<SecurityDetailsAnswer>({
        url: ApiUrls.SECURITY_DETAILS,
        service: 'zentik',
        params: tickerOf(stockId),
        onSuccess: (answer) =>
          dispatch(setStockDetailsOverview({ stockId, data: stockDataTransformer(answer) })),
        onFailure: (failure) =>
          dispatch(setStockDetailsOverviewFailure({ stockId, error: describe(failure) })),
      }),
    );
  };

export const fetchRelatedCollections =
  (stockId: string): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<RelatedCollection[]>({
        url: ApiUrls.RELATED_COLLECTIONS,
        service: 'zentik',
        params: tickerOf(stockId),
        onSuccess: (data) =>
          dispatch(setRelatedCollections({ stockId, data: takeRecords(data, 'id', 'name') })),
      }),
    );
  };

const getStockMetricsData =
  (stockId: string): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<YearMetrics[]>({
        url: ApiUrls.SECURITY_METRICS,
        service: 'zentik',
        params: tickerOf(stockId),
        onSuccess: (answer) => {
          const data = takeRecords(answer, 'year', 'data').map((one) => ({
            ...one,
            data: wholeRecords(one.data, 'property', 'value'),
          }));
          dispatch(setFundamentalEstimateMetricData({ stockId, data }));
        },
      }),
    );
  };

/** Answers in the order asked; nothing is stored. */
export const fetchMinimalTickerDetails = (
  data: readonly Ticker[],
  onSuccess?: (securities: TradableSecurity[]) => void,
  onFailure?: OnFailure,
) =>
  apiAction<TradableSecurity[]>({
    method: 'POST',
    onlyReads: true,
    url: ApiUrls.FETCH_MINIMAL_SECURITY_DETAILS,
    service: 'tavrel',
    data,
    onSuccess: (securities) => {
      assertAnswer(Array.isArray(securities));
      onSuccess?.(securities);
    },
    onFailure,
  });

/** The app may stay open for days, and then last week isn't this one. */
export const isHistoryOld = (stockId: string) =>
  apiCache.hasExpired(ApiUrls.AGGREGATED_TICKS, API_CACHE_TIME, stockId);

/** What changes slowly: asked for again only once it is old, unless forced. */
export const fetchStaticInitialData =
  (stockId: string, force = false): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const isOld = force || isHistoryOld(stockId);
    if (isOld || !selectGraphData(state, stockId)) dispatch(fetchAggregatedTicks(stockId));
    else if (getGraphFilters(tickerOf(stockId).country).includes(GraphFilterDurationEnum.ONE_DAY))
      dispatch(fetchOneDayTicks(stockId));
    if (isOld || !selectAnalysisData(state, stockId)) dispatch(fetchStockAnalysisData(stockId));
    if (isOld || !selectMetricData(state, stockId)) dispatch(getStockMetricsData(stockId));
  };

/** What is asked for at every visit. */
export const fetchDynamicInitialData =
  (stockId: string): AppThunk =>
  (dispatch) => {
    dispatch(fetchSecurityMetaData(stockId));
    dispatch(fetchHoldingPendingOrders(stockId));
    dispatch(fetchSecurityDetailsData(stockId));
    dispatch(fetchStockEvents(stockId, STORED_EVENTS));
  };
