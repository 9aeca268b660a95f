import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { ApiUrls } from '@/constants/endpoints';
import { type AssetClass, EQUITY, SecurityTypeEnum } from '@/constants/trade';
import type { AppThunk } from '@/store/types';

import { selectPortfolioId, selectReportingCurrency } from './selectors';
import {
  type BuyingPower,
  fetchBuyingPowerAction,
  fetchConversionHistoryAction,
  fetchConversionHistoryFailure,
  fetchTotalCashBalanceAction,
  fetchTransferHistoryAction,
  fetchTransferHistoryFailure,
  fetchWithdrawableBalanceAction,
  fetchWithdrawableBalanceFailure,
  setInterestIncomeTransactionsData,
  setInterestIncomeTransactionsDataFailure,
  setMonthlyInterestEarningData,
  setMonthlyInterestEarningDataFailure,
  type ReceivedTransfer,
} from './slice';

type OnFailure = (failure: Failure, message?: string) => void;

export const fetchBuyingPower =
  (
    exchange: string,
    givenCurrency?: string,
    securityType: SecurityTypeEnum = SecurityTypeEnum.INDIVIDUAL,
    assetClass: AssetClass = EQUITY,
    onSuccess?: (buyingPower: BuyingPower) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    const currency = givenCurrency ?? selectReportingCurrency(getState());
    dispatch(
      apiAction<BuyingPower>({
        url: ApiUrls.FETCH_BUYING_POWER,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()), exchange, currency },
        params: { groupingType: securityType, assetClass },
        onSuccess: (data) => {
          dispatch(fetchBuyingPowerAction({ data, currency, exchange, securityType }));
          onSuccess?.(data);
        },
        onFailure,
      }),
    );
  };

export const fetchTotalCashBalance =
  (givenCurrency?: string): AppThunk =>
  (dispatch, getState) => {
    const currency = givenCurrency ?? selectReportingCurrency(getState());
    dispatch(
      dispatchApiAction({
        type: fetchTotalCashBalanceAction.type,
        url: ApiUrls.FETCH_TOTAL_CASH_BALANCE,
        service: 'tavrel',
        interpolateValues: { portfolioId: selectPortfolioId(getState()), currency },
        metadata: { currency },
      }),
    );
  };

export const fetchWithdrawableBalance = (): AppThunk => (dispatch, getState) => {
  dispatch(
    dispatchApiAction({
      type: fetchWithdrawableBalanceAction.type,
      errorType: fetchWithdrawableBalanceFailure.type,
      url: ApiUrls.FETCH_WITHDRAWABLE_BALANCE,
      service: 'tavrel',
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
    }),
  );
};

// What has moved

export const fetchTransferHistory =
  (onSuccess?: () => void, onFailure?: () => void): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<Record<string, ReceivedTransfer[]>>({
        url: ApiUrls.TRANSFER_HISTORY,
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        onSuccess: (data) => {
          dispatch(fetchTransferHistoryAction({ data }));
          onSuccess?.();
        },
        onFailure: (error) => {
          dispatch(fetchTransferHistoryFailure({ error }));
          onFailure?.();
        },
      }),
    );
  };

export const fetchConversionHistory = (): AppThunk => (dispatch, getState) => {
  dispatch(
    dispatchApiAction({
      type: fetchConversionHistoryAction.type,
      errorType: fetchConversionHistoryFailure.type,
      url: ApiUrls.CONVERSION_HISTORY,
      interpolateValues: { portfolioId: selectPortfolioId(getState()) },
    }),
  );
};

/** @public */
export const fetchInterestIncomeTransactions = (): AppThunk => (dispatch, getState) => {
  const portfolioId = selectPortfolioId(getState());
  if (!portfolioId) return;
  dispatch(
    dispatchApiAction({
      type: setInterestIncomeTransactionsData.type,
      errorType: setInterestIncomeTransactionsDataFailure.type,
      url: ApiUrls.INTEREST_INCOME_TRANSACTIONS,
      service: 'tavrel',
      interpolateValues: { portfolioId },
      params: { transactionType: 'INTEREST_INCOME' },
    }),
  );
};

export const fetchMonthlyInterestEarningData = (): AppThunk => (dispatch, getState) => {
  const portfolioId = selectPortfolioId(getState());
  if (!portfolioId) return;
  dispatch(
    dispatchApiAction({
      type: setMonthlyInterestEarningData.type,
      errorType: setMonthlyInterestEarningDataFailure.type,
      url: ApiUrls.FETCH_MONTHLY_INTEREST_EARNING,
      service: 'tavrel',
      interpolateValues: { portfolioId },
    }),
  );
};
