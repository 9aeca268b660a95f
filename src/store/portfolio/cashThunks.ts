import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { catchUp } from '@/app/request/catchUp';
import { isSilent } from '@/app/request/outcome';
import { sendOnce } from '@/app/request/sendOnce';
import { askedByWithdrawal } from '@/constants/askedBy';
import { ApiUrls } from '@/constants/endpoints';
import type { CashBalance } from '@/store/trade-account/slice';
import type { AppThunk } from '@/store/types';
import { setCsatPollVisibility } from '@/store/ui/slice';
import { virtualAccountsOf } from '@/store/user/accountThunks';
import { setVaNumbers } from '@/store/user/slice';

import type { DepositBankDetails, WithdrawalRequest } from './records';
import { type PortfolioId, setBankDetails } from './slice';
import { loadPortfolio } from './thunks';

type OnFailure = (failure: Failure, message?: string) => void;

/** Some refusals come with a status that says yes, and a code in `data` that doesn't. */
type WithdrawalAnswer = { data?: { code?: number | string; message?: string } } | null;

/** A withdrawal that the customer has confirmed with a code or with face or finger; the headers prove it. */
export const withdrawFundsWithAuth =
  (
    proof: Record<string, string>,
    portfolioId: PortfolioId,
    data: WithdrawalRequest,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        url: fillPath(`${ApiUrls.PORTFOLIO_URL}{{portfolioId}}${ApiUrls.WITHDRAW_URL}`, {
          portfolioId,
        }),
        version: 2,
        customHeaders: proof,
        data,
        identity: askedByWithdrawal(data),
        provenBy: (answer: WithdrawalAnswer) =>
          isSilent(answer) || Number(answer?.data?.code) === 200,
        onSuccess: () => {
          dispatch(setCsatPollVisibility(true));
          onSuccess?.();
        },
        onFailure,
      }),
    );
  };

/** How much of the brokerage's cash could go into a managed portfolio. */
export const fetchWlTotalCashBalance =
  (
    brokeragePortfolioId: string,
    currency: string,
    onSuccess: (balance: CashBalance) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<CashBalance>({
        url: ApiUrls.FETCH_TOTAL_CASH_BALANCE,
        service: 'tavrel',
        interpolateValues: { portfolioId: brokeragePortfolioId, currency },
        onSuccess,
        onFailure,
      }),
    );
  };

export interface TransferToPortfolioRequest {
  bankId: null;
  wealthPortfolioId: number;
  currency: string;
  amount: number;
  remarks: string;
  transferToWealth: true;
}

export const addCashFromBuyingPower =
  (
    brokeragePortfolioId: string,
    data: TransferToPortfolioRequest,
    onDone?: (answer: unknown) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        url: ApiUrls.WITHDRAW_FUND,
        interpolateValues: { portfolioId: brokeragePortfolioId },
        version: 2,
        data,
        // As the brokerage's own form asks for it: whoever tries there after a lost answer means the same money.
        identity: { ...data, amount: String(data.amount), remarks: undefined },
        onSuccess: (answer) => {
          dispatch(setCsatPollVisibility(true));
          // The money has moved: whatever becomes of the details, nobody may be asked to send it again.
          onDone?.(answer);
          dispatch(catchUp(loadPortfolio(data.wealthPortfolioId)));
        },
        onFailure,
      }),
    );
  };

/** Where deposits into a type of portfolio go. */
export const fetchDepositBankDetails =
  (
    portfolioType: string | undefined,
    onSuccess?: (details: DepositBankDetails) => void,
    onFailure?: OnFailure,
    showLoader = true,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<DepositBankDetails>({
        url: ApiUrls.BANK_DETAILS,
        interpolateValues: { portfolioType: portfolioType ?? '' },
        showLoader,
        onSuccess: (details) => {
          dispatch(setBankDetails(details));
          dispatch(setVaNumbers({ data: virtualAccountsOf(details) }));
          onSuccess?.(details);
        },
        onFailure,
      }),
    );
  };
