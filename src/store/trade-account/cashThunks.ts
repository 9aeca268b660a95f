import { apiAction, dispatchApiAction, type Failure } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { otpHeaderKey, otpModeHeaderKey } from '@/constants/headers';
import { type AssetClass, EQUITY, SecurityTypeEnum } from '@/constants/trade';
import type { AppThunk } from '@/store/types';
import { setCsatPollVisibility } from '@/store/ui/slice';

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

// What there is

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

// Moving it

export interface FxRateQuote {
  /** Decimal text: one unit of the source currency in the target currency */
  rate: string;
  rateId: string;
}

export const fetchForexRate =
  (
    fromCurrency: string,
    toCurrency: string,
    amount: number | string,
    onSuccess?: (quote: FxRateQuote) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<FxRateQuote>({
        method: 'POST',
        onlyReads: true,
        url: ApiUrls.FETCH_FOREX_RATE,
        service: 'tavrel',
        data: { portfolioId: selectPortfolioId(getState()), fromCurrency, toCurrency, amount },
        onSuccess,
        onFailure,
      }),
    );
  };

export const forexConvert =
  (
    fromCurrency: string,
    toCurrency: string,
    amount: number | string,
    rateId: string,
    rate: string,
    onSuccess?: (answer: unknown) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    dispatch(
      sendOnce({
        url: ApiUrls.FOREX_CONVERT,
        service: 'tavrel',
        data: { portfolioId, fromCurrency, toCurrency, amount, rateId, rate },
        onSuccess: (answer) => {
          dispatch(catchUp(fetchWithdrawableBalance()));
          dispatch(catchUp(fetchTotalCashBalance()));
          onSuccess?.(answer);
        },
        onFailure,
      }),
    );
  };

export interface VirtualAccountNumber {
  accountNumber: string;
  currency: string;
}

/** The account into which the customer pays one currency. */
export const fetchVirtualAccountNumber =
  (
    currency: string,
    onSuccess?: (currency: string, answer: VirtualAccountNumber) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      apiAction<VirtualAccountNumber>({
        url: ApiUrls.FETCH_VIRTUAL_ACCOUNT_NUMBER,
        interpolateValues: { portfolioId: selectPortfolioId(getState()), currency },
        onSuccess: (answer) => onSuccess?.(currency, answer),
        onFailure,
      }),
    );
  };

export interface TradeWithdrawalRequest {
  /** null for a transfer into a managed portfolio */
  bankId: number | null;
  wealthPortfolioId: number | null;
  currency: string;
  amount: number | string;
  remarks: string;
  transferToWealth: boolean;
}

const withdraw =
  (
    data: TradeWithdrawalRequest,
    onSuccess?: (answer: unknown) => void,
    onFailure?: OnFailure,
    version?: number,
    customHeaders?: Record<string, string>,
  ): AppThunk =>
  (dispatch, getState) => {
    dispatch(
      sendOnce({
        url: ApiUrls.WITHDRAW_FUND,
        version,
        interpolateValues: { portfolioId: selectPortfolioId(getState()) },
        data,
        customHeaders,
        onSuccess: (answer) => {
          dispatch(setCsatPollVisibility(true));
          onSuccess?.(answer);
        },
        onFailure,
      }),
    );
  };

/** @public */
export const withdrawFunds = (
  data: TradeWithdrawalRequest,
  onSuccess?: (answer: unknown) => void,
  onFailure?: OnFailure,
) => withdraw(data, onSuccess, onFailure);

export const withdrawFundsV2 = (
  data: TradeWithdrawalRequest,
  onSuccess?: (answer: unknown) => void,
  onFailure?: OnFailure,
) => withdraw(data, onSuccess, onFailure, 2);

/** With a proof that it is the customer: a one-time code, or the headers of the phone's signature. */
export const withdrawFundsV3 = (
  data: TradeWithdrawalRequest,
  onSuccess?: (answer: unknown) => void,
  onFailure?: OnFailure,
  otpDetails?: { otp: string; otpMode: string } | null,
  customHeaders?: Record<string, string> | null,
) =>
  withdraw(
    data,
    onSuccess,
    onFailure,
    3,
    customHeaders ??
      (otpDetails
        ? { [otpHeaderKey]: otpDetails.otp, [otpModeHeaderKey]: otpDetails.otpMode }
        : undefined),
  );
