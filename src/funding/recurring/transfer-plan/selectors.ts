import type { RootState } from '@/store/rootReducer';
import { getTransferSummaryInfo } from '@/store/user/selectors';

/** The customer has sent money under the plan, and it hasn't been booked yet. */
export function selectIsTransferUnderWay(state: RootState) {
  const { CONFIRMED_BY_USER = [], IDENTIFIED = [] } = getTransferSummaryInfo(state).summaryInfo;
  return CONFIRMED_BY_USER.length + IDENTIFIED.length > 0;
}

export const selectLatestSummary = (state: RootState) =>
  getTransferSummaryInfo(state).transferSummaries[0];
