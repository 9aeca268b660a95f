import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { ProductEnum } from '@/constants/products';
import { setAtWithdrawalDefaultBank } from '@/store/trade-user/slice';
import type { AppThunk } from '@/store/types';
import type { BankAccount } from '@/store/user/records';
import {
  setMaturityWithdrawalBank,
  setUserBankDetails,
  setWithdrawalDefaultBank,
} from '@/store/user/slice';
import { assertAnswer } from '@/utils/assertAnswer';

type OnFailure = (failure: Failure, message?: string) => void;

export interface BankDetailRequest {
  accountName: string;
  accountNumber: string;
  bankAccountName: string | null;
  bsbCode: string | null;
  bankName: string;
  swiftCode: string | null;
  ibanNumber: string | null;
  fundSource: BankAccount['fundSource'];
}
/** An account is deleted by its mark. */
export type BankDetailChange = Partial<
  Omit<BankAccount, keyof BankDetailRequest> & BankDetailRequest
> & {
  deleted?: boolean;
  updateFormSignal?: boolean;
};

/** Calls back when the accounts are there, or can't be had: what was changed before stays changed. */
export const retrieveBankDetail =
  (onDone?: () => void): AppThunk =>
  (dispatch) => {
    dispatch(
      apiAction<BankAccount[]>({
        url: ApiUrls.BANK_DETAIL,
        onSuccess: (accounts) => {
          assertAnswer(Array.isArray(accounts));
          dispatch(setUserBankDetails(accounts));
        },
        onFinish: onDone,
      }),
    );
  };
export const fetchBankDetail = () => retrieveBankDetail();

/** A new account is offered for the next withdrawal, or nothing is: the customer chooses again. */
export const addBankDetail =
  (
    data: BankDetailRequest,
    onDone?: () => void,
    onFailure?: OnFailure,
    isDefault = false,
    isMaturityBank = false,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce<BankAccount>({
        url: ApiUrls.BANK_DETAIL,
        data,
        onSuccess: (account) => {
          dispatch(setAtWithdrawalDefaultBank(null));
          dispatch(setWithdrawalDefaultBank(isDefault ? account : null));
          if (isMaturityBank) dispatch(setMaturityWithdrawalBank(account.id));
          dispatch(retrieveBankDetail(onDone));
        },
        onFailure,
      }),
    );
  };

/** @public */
export const saveBankDetail =
  (
    product: ProductEnum,
    data: BankDetailRequest,
    onDone?: (account: BankAccount) => void,
    onFailure?: OnFailure,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce<BankAccount>({
        url: ApiUrls.BANK_DETAIL,
        data,
        onSuccess: (account) => {
          dispatch(fetchBankDetail());
          dispatch(
            product === ProductEnum.ACTIVE_TRADING
              ? setAtWithdrawalDefaultBank(null)
              : setWithdrawalDefaultBank(null),
          );
          onDone?.(account);
        },
        onFailure,
      }),
    );
  };

export const updateBankDetail =
  (data: BankDetailChange, id: number, onDone?: () => void, onFailure?: OnFailure): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce({
        method: 'PATCH',
        url: fillPath(`${ApiUrls.BANK_DETAIL}/{{id}}`, { id }),
        data,
        onSuccess: () => {
          dispatch(fetchBankDetail());
          onDone?.();
        },
        onFailure,
      }),
    );
  };

export const updateBankSwiftCode = (
  id: number,
  swiftCode: string,
  onSuccess?: () => void,
  onFailure?: OnFailure,
) => updateBankDetail({ swiftCode }, id, onSuccess, onFailure);
