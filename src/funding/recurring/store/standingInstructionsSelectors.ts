import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/rootReducer';

import type { StandingInstruction } from './standingInstructionsSlice';

const NONE: StandingInstruction[] = [];

/** Paused ones too: the home's widget is where they are resumed. */
export const getActiveRecurringTransferList = (state: RootState) =>
  state.standingInstruction.data.standingInstructions ?? NONE;

/** A bank's account number could look like a portfolio's id. */
const isPaidBy = ({ fromPortfolio, deductionSource }: StandingInstruction, portfolioId: string) =>
  deductionSource === 'CASH' && String(fromPortfolio.id) === portfolioId;

/** Transfers into the portfolio and out of it */
export const getPrtfStandingInstructionList = createSelector(
  [
    getActiveRecurringTransferList,
    (_: RootState, portfolioId: string | number) => String(portfolioId),
  ],
  (instructions, portfolioId) =>
    instructions.filter(
      (one) => String(one.toPortfolio.id) === portfolioId || isPaidBy(one, portfolioId),
    ),
);

/** Those that would fail without its money. */
export const getInstructionsFromPortfolio = createSelector(
  [
    getActiveRecurringTransferList,
    (_: RootState, portfolioId: string | number) => String(portfolioId),
  ],
  (instructions, portfolioId) =>
    instructions.filter((one) => isPaidBy(one, portfolioId) && one.status.label === 'ACTIVE'),
);

/** Those that go on whatever becomes of the portfolio's money. */
export const getInstructionsToPortfolio = createSelector(
  [
    getActiveRecurringTransferList,
    (_: RootState, portfolioId: string | number) => String(portfolioId),
  ],
  (instructions, portfolioId) =>
    instructions.filter(
      ({ toPortfolio, status }) =>
        String(toPortfolio.id) === portfolioId && status.label === 'ACTIVE',
    ),
);

export const getInstructionsFromBank = createSelector(
  [getActiveRecurringTransferList, (_: RootState, accountNumber?: string) => accountNumber],
  (instructions, accountNumber) =>
    instructions.filter(
      ({ fromPortfolio, deductionSource }) =>
        deductionSource === 'BANK' && String(fromPortfolio.id) === accountNumber,
    ),
);

export const getRecurringTransferDetails = (
  state: RootState,
  instructionId: string | number | undefined,
) => getActiveRecurringTransferList(state).find(({ id }) => String(id) === String(instructionId));

export const getIsRecurringTransferViewedHome = (state: RootState) =>
  state.standingInstruction.recurringTransferViewed.onHomeScreen ?? false;
export const getIsRecurringTransferViewedPrtfDetails = (state: RootState) =>
  state.standingInstruction.recurringTransferViewed.onPortfolioDetailsScreen ?? false;
/** @public */
export const getsetupStandingInstructionCardStatus = (state: RootState) =>
  state.standingInstruction.isStandingInstructionsCardShow;

/** What was chosen in the calculator; null where nothing was. */
export const getCalculatorChoices = ({ standingInstruction }: RootState) => standingInstruction;
