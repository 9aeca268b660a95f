import type { PreWithdrawFundsParams } from '@/funding/withdrawals/managed/params';

export interface AddBankParams {
  /** The account is chosen for a portfolio's payouts or its money at maturity. */
  isSelectionMode?: boolean;
  /** That the account is for: one of the retirement scheme takes an account of its own kind. */
  portfolioId?: number | string;
  /** Where the added account isn't the one for payouts yet, the list takes this screen's place to choose it. */
  isReplaceRequired?: boolean;
  previousScreen?: string;
  /** An account of the retirement scheme, where no portfolio tells. */
  isSrsFlow?: boolean;
}

/** With a maturity instruction the account is for the money at maturity, and not for payouts. */
export type BankChoiceParams = Omit<AddBankParams, 'isSrsFlow'> &
  Pick<
    PreWithdrawFundsParams,
    'isMaturityInstruction' | 'maturityWithdrawalBankId' | 'onBankChosen'
  >;

export interface EditBankParams {
  bankId: number;
}

export interface NewBankListParams {
  showLinkBankBottomSheet?: boolean;
  /** From the end of linking an account. */
  mandateStatus?: string;
}
