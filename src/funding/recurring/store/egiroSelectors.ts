import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

import { MandateStatus } from './egiroStatuses';

const selectMandateBanks = (state: RootState) => state.egiroReducer.mandateBanks;

export const getEgiroBanks = (state: RootState) => selectMandateBanks(state).mandateEnabledBanks;
export const getEgiroLinkedBankAccounts = (state: RootState) =>
  selectMandateBanks(state).linkedBankAccounts;
export const getEgiroLinkingBankAccounts = (state: RootState) =>
  selectMandateBanks(state).linkingBankAccounts;
export const getEgiroLinkingAndLinkedBankAccounts = createSelector(
  [selectMandateBanks],
  ({ linkingBankAccounts, linkedBankAccounts }) => [
    ...(linkingBankAccounts ?? []),
    ...(linkedBankAccounts ?? []),
  ],
);
export const getIsEgiroBanksFetched = (state: RootState) =>
  state.egiroReducer.meta.isEgiroBanksFetched;
export const getHasUnverifiedEgiroBanks = (state: RootState) =>
  getEgiroLinkingAndLinkedBankAccounts(state).some(({ isVerified }) => !isVerified);
export const getHasLimitedEgiroBanks = (state: RootState) =>
  getEgiroLinkingAndLinkedBankAccounts(state).some(({ expiryMessage }) => Boolean(expiryMessage));
export const getHasPendingMandateBanks = (state: RootState) =>
  getEgiroLinkingAndLinkedBankAccounts(state).some(
    ({ status }) => status === MandateStatus.PENDING,
  );
