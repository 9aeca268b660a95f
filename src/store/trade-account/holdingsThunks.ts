import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { takeRecords, wholeRecords } from '@/app/request/brokenRecords';
import { ApiUrls } from '@/constants/endpoints';
import { AllFilterEnum, type OptionStatusEnum } from '@/constants/trade';
import { getNow } from '@/localisation/dates';
import type { AppThunk } from '@/store/types';
import { assertAnswer } from '@/utils/assertAnswer';

import { holdingsDataV2Transformer, type ReceivedHolding } from './holdingsDataV2Transformer';
import { inOneCurrency } from './inOneCurrency';
import {
  selectPortfolioId,
  selectReportingCurrency,
  selectThreeMonthsHistoricalNavs,
} from './selectors';
import {
  type Dividend,
  fetchHoldingsAction,
  fetchHoldingsFailure,
  fetchTopCardDataAction,
  type Holding,
  type NavPoint,
  type RealizedPnl,
  setDividendsData,
  setHoldingsInitialisedStatus,
  setRealizedPnlData,
  setThreeMonthsHistoricalNavs,
  type TopCardData,
} from './slice';

type OnFailure = (failure: Failure, message?: string) => void;

export const fetchHoldings = (): AppThunk => (dispatch, getState) => {
  const portfolioId = selectPortfolioId(getState());
  if (!portfolioId) return;
  dispatch(setHoldingsInitialisedStatus());
  dispatch(
    dispatchApiAction({
      type: fetchHoldingsAction.type,
      errorType: fetchHoldingsFailure.type,
      url: ApiUrls.FETCH_HOLDINGS,
      interpolateValues: { portfolioId },
    }),
  );
};

export interface PortfolioHoldingsAnswer {
  activeHoldings: ReceivedHolding[];
  realizedPnL: RealizedPnl[];
}

/** The holdings, and what was earned with those that are sold. */
export const fetchPortfolioHoldings =
  ({ onFailure }: { onFailure?: OnFailure } = {}): AppThunk =>
  (dispatch, getState) => {
    dispatch(setHoldingsInitialisedStatus());
    dispatch(
      apiAction<PortfolioHoldingsAnswer>({
        url: ApiUrls.FETCH_PORTFOLIO_HOLDINGS_V2,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        onSuccess: ({ activeHoldings, realizedPnL }) => {
          const holdings = activeHoldings.map(holdingsDataV2Transformer);
          dispatch(fetchHoldingsAction({ data: { holdings } }));
          dispatch(
            setRealizedPnlData(
              wholeRecords(realizedPnL, 'ticker', 'exchange', 'profit', 'currency'),
            ),
          );
        },
        onFailure: (failure, message) => {
          dispatch(fetchHoldingsFailure());
          onFailure?.(failure, message);
        },
      }),
    );
  };

export const fetchDividends = (): AppThunk => (dispatch, getState) => {
  dispatch(
    apiAction<Dividend[]>({
      url: ApiUrls.FETCH_DIVIDENDS,
      service: 'tavrel',
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
      onSuccess: (dividends) => {
        const data = takeRecords(dividends, 'ticker', 'exchange', 'value', 'currency');
        dispatch(setDividendsData({ data }));
      },
    }),
  );
};

/** `createdAt` of a page's last one is the cursor for the next page. */
export type OptionHolding = Holding & { createdAt: string };

export const fetchDerivatives =
  (
    filterBy: OptionStatusEnum | AllFilterEnum,
    ascending: boolean,
    createdAt?: string,
    onSuccess?: (options: OptionHolding[]) => void,
    size = 100,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<OptionHolding[]>({
        url: ApiUrls.DERIVATIVES,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        params: {
          createdAt,
          filterBy: filterBy === AllFilterEnum.ALL ? undefined : filterBy,
          sortOrder: ascending ? 'ASCENDING' : 'DESCENDING',
          size,
        },
        onSuccess: (options) =>
          onSuccess?.(takeRecords(options, 'ticker', 'createdAt', 'units', 'optionSecurityMeta')),
        onFailure,
      }),
    );
  };

export const fetchTopData =
  (onSuccess?: () => void, onFinish?: () => void): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<TopCardData>({
        url: ApiUrls.HOME_TOP_CARD_DATA,
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        onSuccess: inOneCurrency(getState, (data) => {
          assertAnswer(data.currentValue !== undefined);
          const historicalNavs = wholeRecords(data.historicalNavs, 'date', 'value');
          dispatch(fetchTopCardDataAction({ data: { ...data, historicalNavs } }));
          onSuccess?.();
        }),
        onFinish,
      }),
    );
  };

export interface PortfolioSummaries {
  summaryTypeToSummaryDtosMap: { HISTORICAL_NAVS: { historicalNav: NavPoint }[] };
}

const fetchLowGranularityHistoricalNavs =
  (startDate: string, endDate: string, reportingCurrency: string): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<PortfolioSummaries>({
        url: ApiUrls.HISTORICAL_NAVS,
        service: 'tavrel',
        params: {
          portfolioIds: selectPortfolioId(getState()),
          startDate,
          endDate,
          summaryTypes: 'HISTORICAL_NAVS',
          reportingCurrency,
        },
        onSuccess: inOneCurrency(getState, ({ summaryTypeToSummaryDtosMap }) => {
          const data = takeRecords(
            summaryTypeToSummaryDtosMap.HISTORICAL_NAVS,
            'historicalNav',
          ).map((one) => one.historicalNav);
          dispatch(setThreeMonthsHistoricalNavs({ data }));
        }),
      }),
    );
  };

/** The value of each day, for the short periods of the portfolio's graph. */
export const fetchThreeMonthsHistoricalNavs = (reportingCurrency: string) => {
  const today = getNow();
  return fetchLowGranularityHistoricalNavs(
    today.subtract(3, 'month').format('YYYY-MM-DD'),
    today.format('YYYY-MM-DD'),
    reportingCurrency,
  );
};

/** The graph asks for them itself. Those from before a deposit would make that a return. */
export const renewThreeMonthsHistoricalNavs: AppThunk = (dispatch, getState) => {
  if (selectThreeMonthsHistoricalNavs(getState()).length > 0)
    dispatch(fetchThreeMonthsHistoricalNavs(selectReportingCurrency(getState())));
};
