import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { resetAppAction } from '@/store/actions';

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

export interface EgiroCollectionRequest {
  portfolioId: string;
  amount: number;
  method: 'EGIRO';
  mandateId: string;
  sessionTimestamp: number;
}

interface EgiroState {
  mandateBanks: MandateBanks;
  /** Sent, but the bank's answer never came: each may have been debited. */
  unansweredCollections: EgiroCollectionRequest[];
  meta: { isEgiroBanksFetched: boolean };
}

const ID = 'egiroReducer';

const initialState: EgiroState = {
  mandateBanks: { mandateEnabledBanks: [], linkedBankAccounts: [], linkingBankAccounts: [] },
  unansweredCollections: [],
  meta: { isEgiroBanksFetched: false },
};

type Collection = Omit<EgiroCollectionRequest, 'sessionTimestamp'>;

export const isSameCollection = (one: Collection, other: Collection) =>
  one.mandateId === other.mandateId &&
  one.portfolioId === other.portfolioId &&
  one.amount === other.amount;

const without = (all: EgiroCollectionRequest[], request: EgiroCollectionRequest) =>
  all.filter((one) => !isSameCollection(one, request));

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
    collectionSent: (state, { payload }: PayloadAction<EgiroCollectionRequest>) => {
      state.unansweredCollections = [...without(state.unansweredCollections, payload), payload];
    },
    collectionAnswered: (state, { payload }: PayloadAction<EgiroCollectionRequest>) => {
      state.unansweredCollections = without(state.unansweredCollections, payload);
    },
  },
  extraReducers: (builder) =>
    // Whoever closes the app while the bank is silent must not be debited twice afterwards.
    builder.addCase(resetAppAction, ({ unansweredCollections }) => ({
      ...initialState,
      unansweredCollections,
    })),
});

export const { collectionAnswered, collectionSent, setMandateBanks } = slice.actions;
export const egiroReducer = slice.reducer;
