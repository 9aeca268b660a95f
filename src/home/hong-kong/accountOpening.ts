import type { ValueOf } from '@/constants/valueOf';
import type { RootState } from '@/store/rootReducer';
import {
  getIsKycFlowCompleted,
  getPostKycFlowStatus,
  selectDocInfo,
  selectIsKycInProgress,
} from '@/store/user/onboardingSelectors';

/** How far the check of the customer's identity is. */
export const AccountOpeningStatus = {
  IN_PROGRESS: 'IN_PROGRESS',
  NOT_STARTED: 'NOT_STARTED',
  AMENDMENT_REQUIRED: 'AMENDMENT_REQUIRED',
  APPROVED: 'APPROVED',
} as const;
export type AccountOpeningStatus = ValueOf<typeof AccountOpeningStatus>;

export function selectAccountOpeningStatus(state: RootState): AccountOpeningStatus {
  const { showUploadDocuments, showEditDocuments, kycDocuments } =
    getPostKycFlowStatus(state) ?? {};
  const documents = selectDocInfo(state);
  const isRefused =
    showEditDocuments ||
    kycDocuments?.showUploadAgain ||
    documents?.postKycDocStatus?.residencyProofReUploadRequired;
  if (isRefused) return AccountOpeningStatus.AMENDMENT_REQUIRED;
  if (selectIsKycInProgress(state)) return AccountOpeningStatus.IN_PROGRESS;
  const isComplete = documents?.residencyProofUploaded !== false && !showUploadDocuments;
  return getIsKycFlowCompleted(state) && isComplete
    ? AccountOpeningStatus.APPROVED
    : AccountOpeningStatus.NOT_STARTED;
}
