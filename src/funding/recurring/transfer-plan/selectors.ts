import { SUMMARY_STATUS } from '@/constants/money';
import type { RootState } from '@/store/rootReducer';
import type { TransferPlanDetails } from '@/store/user/records';
import {
  getTransferSummaryInfo,
  getUserTransferPlanById,
  getUserTransferPlanId,
} from '@/store/user/selectors';
import { isSubmissionUnanswered } from '@/store/user/transferPlanThunks';

/** The customer has sent money under the plan, and it hasn't been booked yet. */
export function selectIsTransferUnderWay(state: RootState) {
  const { CONFIRMED_BY_USER = [], IDENTIFIED = [] } = getTransferSummaryInfo(state).summaryInfo;
  return CONFIRMED_BY_USER.length + IDENTIFIED.length > 0;
}

export const selectLatestSummary = (state: RootState) =>
  getTransferSummaryInfo(state).transferSummaries[0];

/** The latest was submitted, and the customer hasn't been told whether that has arrived. */
export function selectIsLatestUnanswered(state: RootState) {
  const { id, status } = selectLatestSummary(state) ?? {};
  if (!id || status === SUMMARY_STATUS.CANCELLED_BY_USER) return false;
  return isSubmissionUnanswered(state, getUserTransferPlanId(state), id);
}

const describe = ({ currency, totalAmount, amountAllocation }: Partial<TransferPlanDetails> = {}) =>
  JSON.stringify([currency, totalAmount, amountAllocation]);

/** Whoever announces what the plan says means the latest, unless the plan has changed since. */
export const selectIsRepeat = (state: RootState) =>
  selectIsLatestUnanswered(state) &&
  describe(selectLatestSummary(state)) === describe(getUserTransferPlanById(state));
