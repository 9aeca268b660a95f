import { apiAction, dispatchApiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { apiCache } from '@/app/request/apiCache';
import { takeAnswer, wholeRecords } from '@/app/request/brokenRecords';
import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { ApiUrls } from '@/constants/endpoints';
import { API_CACHE_TIME } from '@/constants/limits';
import { ExchangeEnum, STATEMENT_TYPE, type StatementType } from '@/constants/trade';
import type { RootState } from '@/store/rootReducer';
import { fetchNewsIndexesData } from '@/store/trade-home/thunks';
import type { AppThunk } from '@/store/types';
import { getEnabledExchanges, getIsAtKycCompleted } from '@/store/user/selectors';
import { assertAnswer, assertFields } from '@/utils/assertAnswer';

import { inOneCurrency } from './inOneCurrency';
import { getPeerPicks, type PeerPicksAnswer } from './peerPicks';
import {
  selectMarketHours,
  selectMarketHoursFetchDateTime,
  selectPortfolioId,
  selectUcitsData,
} from './selectors';
import {
  fetchMarketHoursAction,
  fetchPDTdataAction,
  fetchPDTdataFailure,
  remainingFreeUSTrades,
  setMonthlyStatements,
  setMonthlyStatementsFailure,
  setPeerPicksData,
  setPeerPicksDataLoading,
  setTavrelConfig,
  setTavrelConfigFailure,
  setTradeConfirms,
  setTradeConfirmsFailure,
  setUcitsData,
  setUcitsDataFailure,
  type TavrelConfig,
  type UcitsList,
} from './slice';

type OnFailure = (failure: Failure, message?: string) => void;

// Markets

const now = () => `${new Date().toISOString().slice(0, 19)}Z`;

/**
 * Hours hold for a day in UTC, or until their session is over: Sydney opens again on the same one. Those of the funds
 * also name the day's one execution, and hold until the orders for it have been collected.
 */
export function areMarketHoursOver(state: RootState, exchange: ExchangeEnum) {
  const isOfToday =
    selectMarketHoursFetchDateTime(state, exchange)?.slice(0, 10) === now().slice(0, 10);
  const { endTimeUTC, exchangeMetadata } = selectMarketHours(state, exchange) ?? {};
  const hasPassed = (time?: string) => Boolean(time && time.slice(0, 19) < now().slice(0, 19));
  return !isOfToday || [endTimeUTC, exchangeMetadata?.orderScheduledTimeUTC].some(hasPassed);
}

/** Sends nothing while those that are held still count. */
export const fetchMarketHours =
  (exchange: ExchangeEnum = ExchangeEnum.US): AppThunk =>
  (dispatch, getState) => {
    if (selectMarketHours(getState(), exchange) && !areMarketHoursOver(getState(), exchange))
      return;
    const utcDateTime = now();
    dispatch(
      dispatchApiAction({
        type: fetchMarketHoursAction.type,
        url: ApiUrls.FETCH_MARKET_HOURS,
        service: 'tavrel',
        interpolateValues: { exchange, utcDateTime },
        metadata: { country: exchange, utcDateTime },
      }),
    );
  };

/** Sends nothing while a list is held that is fresh. */
export const fetchUcitsListData = (): AppThunk => (dispatch, getState) =>
  apiCache.fetch(
    (onLoaded) => {
      dispatch(
        apiAction<UcitsList>({
          url: ApiUrls.UCITS_LIST,
          service: 'zentik',
          onSuccess: (data) => {
            dispatch(setUcitsData({ data }));
            onLoaded();
          },
          onFailure: () => dispatch(setUcitsDataFailure()),
        }),
      );
    },
    {
      apiUrl: ApiUrls.UCITS_LIST,
      timeToWait: API_CACHE_TIME,
      forceFetch: !selectUcitsData(getState()),
    },
  );

/** What the records of each list can't do without. */
const PEER_PICKS_FIELDS = {
  holdingTickers: ['ticker', 'country'],
  tickerPeerPercentageDetails: ['ticker', 'peerPercentage'],
  insightCategoryDetails: ['name', 'tickers'],
  tickers: ['ticker', 'country'],
};

export const fetchPeerPicksData =
  (onSuccess?: () => void): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId) return;
    dispatch(
      apiAction<PeerPicksAnswer>({
        url: ApiUrls.PEER_PICKS,
        service: 'tavrel',
        interpolateValues: { portfolioId },
        onSuccess: (answer) => {
          const peerPicks = getPeerPicks(takeAnswer(answer, PEER_PICKS_FIELDS));
          onSuccess?.();
          dispatch(setPeerPicksDataLoading());
          dispatch(setPeerPicksData(peerPicks));
        },
      }),
    );
  };

/** The brokerage's own settings, and the indexes that they name. */
export const fetchTavrelConfig =
  ({ hasIndexes = true } = {}): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId) return;
    dispatch(
      apiAction<TavrelConfig>({
        url: ApiUrls.TAVREL_CONFIG,
        service: 'tavrel',
        interpolateValues: { portfolioId },
        onSuccess: inOneCurrency(getState, (config) => {
          assertFields(config, 'spreadPercentages');
          const marketBenchmarkIndices = wholeRecords(
            config.marketBenchmarkIndices ?? [],
            'trackingInstrumentTicker',
          );
          if (hasIndexes && marketBenchmarkIndices.length > 0)
            dispatch(fetchNewsIndexesData(marketBenchmarkIndices));
          dispatch(setTavrelConfig({ data: { ...config, marketBenchmarkIndices } }));
        }),
        onFailure: (error) => dispatch(setTavrelConfigFailure({ error })),
      }),
    );
  };

// Fees

type TradePricing = Partial<Record<ExchangeEnum, { platformFee: number; minimumFee: string }>>;

/** @public */
export const fetchPricing =
  (onSuccess?: (pricing: TradePricing) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<TradePricing>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.FETCH_PRICING,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        onSuccess,
        onFailure,
      }),
    );
  };

/** Commission and promotions of one market, as the server words them */
export interface MarketPricing {
  title: string;
  subTitle?: string;
  logoUrl: string;
  remainingFreeTrades: number | null;
  freeTradesNextTopUpDate?: string;
  footer?: string;
  promoData: {
    isActive: boolean;
    expiry?: string;
    promoFields?: { type?: string; text: string; link?: string }[];
  }[];
  optionFees?: {
    orderTypeToIndividualOrderBaseOvraFees: Record<string, number>;
    individualOrderMinimumOvraFees: number;
  };
}
/** By exchange, in the order shown */
export type CommissionData = Partial<Record<ExchangeEnum, MarketPricing>>;

export const fetchCommissionData =
  (onSuccess?: (commission: CommissionData) => void, onFailure?: OnFailure): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    if (!portfolioId && !onFailure) return;
    const exchanges = getEnabledExchanges(getState()).map(({ value }) => value);
    dispatch(
      apiAction<CommissionData>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.FETCH_COMMISSION_DATA,
        service: 'tavrel',
        interpolateValues: { portfolioId, exchanges: exchanges.join() },
        // Test environments refuse it to customers who may log in.
        shouldSetUnauthenticated: IS_BUILD_FOR_STORE,
        onSuccess: (commission) => {
          onSuccess?.(commission);
          dispatch(remainingFreeUSTrades(commission.US?.remainingFreeTrades ?? null));
        },
        onFailure,
      }),
    );
  };

// Statements and limits

export interface TaxStatement {
  id: string;
  type?: string;
  year: number;
}

export const fetchTaxStatements =
  (
    listOfStatements: StatementType,
    onSuccess?: (statements: TaxStatement[]) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    if (!getIsAtKycCompleted(getState())) {
      onSuccess?.([]);
      return;
    }
    dispatch(
      apiAction<TaxStatement[]>({
        url: ApiUrls.TAX_STATEMENTS,
        version: 2,
        interpolateValues: { portfolioId: selectPortfolioId(getState()), listOfStatements },
        onSuccess: (statements) => {
          assertAnswer(Array.isArray(statements));
          onSuccess?.(statements);
        },
        onFailure,
      }),
    );
  };

export const fetchTaxStatementLink =
  (
    { id, type, year }: TaxStatement,
    onSuccess?: (link: { url: string }) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<{ url: string }>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.DOWNLOAD_TAX_STATEMENT,
        version: 2,
        data: {
          id,
          type: type?.toUpperCase() || STATEMENT_TYPE.TAX_STATEMENT,
          portfolioId: selectPortfolioId(getState()),
          exchange: ExchangeEnum.US,
          year,
        },
        onSuccess,
        onFailure,
      }),
    );
  };

const fetchInto =
  (
    path: (typeof ApiUrls)['TRADE_CONFIRMS' | 'MONTHLY_STATEMENTS' | 'FETCH_PDT_DATA'],
    type: string,
    errorType: string,
  ) =>
  (): AppThunk =>
  (dispatch, getState) => {
    const url = fillPath(path, { portfolioId: selectPortfolioId(getState()) });
    dispatch(dispatchApiAction({ type, errorType, url, service: 'tavrel' }));
  };
export const fetchTradeConfirms = fetchInto(
  ApiUrls.TRADE_CONFIRMS,
  setTradeConfirms.type,
  setTradeConfirmsFailure.type,
);
export const fetchMonthlyStatements = fetchInto(
  ApiUrls.MONTHLY_STATEMENTS,
  setMonthlyStatements.type,
  setMonthlyStatementsFailure.type,
);
/** How often the customer bought and sold on the same day: too often, and the exchange blocks it. */
export const fetchPDTData = fetchInto(
  ApiUrls.FETCH_PDT_DATA,
  fetchPDTdataAction.type,
  fetchPDTdataFailure.type,
);
