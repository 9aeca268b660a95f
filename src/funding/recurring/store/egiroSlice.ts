import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { EgiroExpiryStatus, MandateStatus } from './egiroStatuses';

/** A bank with which a mandate can be set up. */
interface EgiroMandateBank {
  bankCode: string;
  bankName: string;
  icon: string;
}

/** An account of the customer with a mandate. */
export interface EgiroBankAccount {
  mandateId: string;
  bankName: string;
  bankAccountNumber?: string;
  /** Key of the bank's logo in the start data */
  logoKey: string;
  /** False until a first deposit came from it. */
  isVerified?: boolean;
  status: MandateStatus;
  expiryStatus: EgiroExpiryStatus;
  expiryMessage: string;
  /** The most that one collection may take */
  maxAmountLimit?: number;
  /** Only on accounts whose mandate is being set up */
  isLinkingPending?: boolean;
}

export interface MandateBanks {
  mandateEnabledBanks: EgiroMandateBank[];
  linkedBankAccounts: EgiroBankAccount[];
  linkingBankAccounts: EgiroBankAccount[];
}

interface EgiroState {
  mandateBanks: MandateBanks;
  meta: { isEgiroBanksFetched: boolean };
}

const ID = 'egiroReducer';

const initialState: EgiroState = {
  mandateBanks: { mandateEnabledBanks: [], linkedBankAccounts: [], linkingBankAccounts: [] },
  meta: { isEgiroBanksFetched: false },
};

const slice = createSlice({
  name: ID,
  initialState,
  reducers: {
    setMandateBanks: (
      state,
      {
        payload,
      }: PayloadAction<
        Omit<MandateBanks, 'linkingBankAccounts'> &
          Partial<Pick<MandateBanks, 'linkingBankAccounts'>>
      >,
    ) => {
      state.mandateBanks = {
        ...payload,
        linkingBankAccounts: (payload.linkingBankAccounts ?? []).map((account) => ({
          ...account,
          isLinkingPending: true,
        })),
      };
      state.meta.isEgiroBanksFetched = true;
    },
  },
});

export const { setMandateBanks } = slice.actions;
export const egiroReducer = slice.reducer;
