import { apiAction, type Failure } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { otpHeaderKey, otpModeHeaderKey } from '@/constants/headers';
import type { AppThunk } from '@/store/types';
import { setCsatPollVisibility } from '@/store/ui/slice';

import { fetchTotalCashBalance, fetchWithdrawableBalance } from './cashThunks';
import { selectPortfolioId } from './selectors';

// Not part of the start, unlike what tells the customer how much there is.

type OnFailure = (failure: Failure, message?: string) => void;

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
    /** What the customer typed, where `amount` follows from it and the rate. */
    typed: unknown = amount,
  ): AppThunk =>
  (dispatch, getState) => {
    const portfolioId = selectPortfolioId(getState());
    dispatch(
      sendOnce({
        url: ApiUrls.FOREX_CONVERT,
        service: 'tavrel',
        data: { portfolioId, fromCurrency, toCurrency, amount, rateId, rate },
        // After a lost answer the same exchange comes with another quote.
        identity: { portfolioId, fromCurrency, toCurrency, typed },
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
        // For another reason it is the same money.
        identity: { ...data, remarks: undefined },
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
