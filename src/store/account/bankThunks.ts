import { apiAction, type Failure, fillPath } from '@/app/request/apiAction';
import { takeRecords } from '@/app/request/brokenRecords';
import { catchUp } from '@/app/request/catchUp';
import { sendOnce } from '@/app/request/sendOnce';
import { ApiUrls } from '@/constants/endpoints';
import { ProductEnum } from '@/constants/products';
import { FundSource } from '@/store/portfolio/constants';
import { setAtWithdrawalDefaultBank } from '@/store/trade-user/slice';
import type { AppThunk } from '@/store/types';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails } from '@/store/user/selectors';
import { setUserBankDetails, setWithdrawalDefaultBank } from '@/store/user/slice';

type OnFailure = (failure: Failure, message?: string) => void;

/** Headers that prove who asks. A new account takes them, and one that becomes another. */
type Proof = Record<string, string>;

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
        onSuccess: (answer) => {
          const accounts = takeRecords(answer, 'id', 'accountNumber', 'bankName');
          // Only an account of the retirement scheme has to say what it is.
          const ofCash = { fundSource: FundSource.CASH };
          dispatch(
            setUserBankDetails(
              accounts.map((one) => (one.fundSource ? one : { ...one, ...ofCash })),
            ),
          );
        },
        onFinish: onDone,
      }),
    );
  };
export const fetchBankDetail = () => retrieveBankDetail();

/** Shows the accounts as a change has left them, whatever becomes of the list's reload. */
const keepBanks =
  (change: (accounts: readonly BankAccount[]) => BankAccount[]): AppThunk =>
  (dispatch, getState) => {
    const accounts = getUserBankDetails(getState());
    if (accounts) dispatch(setUserBankDetails(change(accounts)));
  };

/** After a lost answer the list may have it already. */
const keepNewBank = (account: BankAccount) =>
  keepBanks((accounts) => [...accounts.filter(({ id }) => id !== account.id), account]);

/** A new account is offered for the next withdrawal, or nothing is: the customer chooses again. */
export const addBankDetail =
  (
    data: BankDetailRequest,
    onDone?: () => void,
    onFailure?: OnFailure,
    isDefault = false,
    proof?: Proof,
  ): AppThunk =>
  (dispatch) => {
    dispatch(
      sendOnce<BankAccount>({
        url: ApiUrls.BANK_DETAIL,
        provenBy: ({ id }) => id,
        data,
        isWantedOnce: true,
        customHeaders: proof,
        onSuccess: (account) => {
          dispatch(setAtWithdrawalDefaultBank(null));
          dispatch(setWithdrawalDefaultBank(isDefault ? account : null));
          dispatch(keepNewBank(account));
          dispatch(catchUp(fetchBankDetail(), onDone));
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
        provenBy: ({ id }) => id,
        data,
        isWantedOnce: true,
        onSuccess: (account) => {
          dispatch(keepNewBank(account));
          dispatch(catchUp(fetchBankDetail()));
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
  (
    data: BankDetailChange,
    id: number,
    onDone?: () => void,
    onFailure?: OnFailure,
    proof?: Proof,
  ): AppThunk =>
  (dispatch) => {
    const request = {
      method: 'PATCH' as const,
      url: fillPath(`${ApiUrls.BANK_DETAIL}/{{id}}`, { id }),
      data,
      customHeaders: proof,
      onSuccess: () => {
        dispatch(keepBanks((accounts) => changeBank(accounts, id, data)));
        dispatch(catchUp(fetchBankDetail()));
        onDone?.();
      },
      onFailure,
    };
    dispatch(data.deleted ? sendOnce(request) : apiAction(request));
  };

function changeBank(accounts: readonly BankAccount[], id: number, change: BankDetailChange) {
  const { deleted, updateFormSignal: _, ...fields } = change;
  if (deleted) return accounts.filter((account) => account.id !== id);
  const changed = accounts.find((account) => account.id === id);
  return accounts.map((account) => {
    if (account === changed) return { ...account, ...fields } as BankAccount;
    // Of each kind of money one account gets the payouts.
    const isReplaced = fields.payoutDefault && account.fundSource === changed?.fundSource;
    return isReplaced ? { ...account, payoutDefault: false } : account;
  });
}

export const updateBankSwiftCode = (
  id: number,
  swiftCode: string,
  onSuccess?: () => void,
  onFailure?: OnFailure,
) => updateBankDetail({ swiftCode }, id, onSuccess, onFailure);
