import type { ValueOf } from '@/constants/valueOf';
import type { useTranslations } from '@/localisation/context';

export type AccreditedTexts = ReturnType<
  typeof useTranslations
>['brand_refresh']['accredited_screen'];

/** How an application stands. Only the server changes it. */
export const DOCUMENT_UPLOAD_STATUS = {
  IN_PROGRESS: 'IN_PROGRESS',
  DOCUMENTS_REQUIRED: 'DOCUMENTS_REQUIRED',
  DOCUMENTS_UNDER_VERIFICATION: 'DOCUMENTS_UNDER_VERIFICATION',
  DOCUMENT_APPROVED: 'APPROVED',
  DOCUMENT_REJECTED: 'REJECTED',
  PRE_QUALIFIED: 'PRE_QUALIFIED',
} as const;
export type DocumentUploadStatus = ValueOf<typeof DOCUMENT_UPLOAD_STATUS>;

const { IN_PROGRESS, DOCUMENTS_UNDER_VERIFICATION, DOCUMENT_APPROVED, DOCUMENT_REJECTED } =
  DOCUMENT_UPLOAD_STATUS;

const SCREEN_LOAD_LABELS = {
  [DOCUMENTS_UNDER_VERIFICATION]: 'under_review',
  [DOCUMENT_APPROVED]: 'qualified',
  [DOCUMENT_REJECTED]: 'action_required',
};

/** The application is with us, or decided: there is a status to show. */
export type SubmittedStatus = keyof typeof SCREEN_LOAD_LABELS;

export const isSubmitted = (status?: string): status is SubmittedStatus =>
  Object.hasOwn(SCREEN_LOAD_LABELS, status ?? '');

export function getScreenLoadLabel(status: string | undefined, isPreQualified: boolean) {
  if (isSubmitted(status)) return SCREEN_LOAD_LABELS[status];
  return isPreQualified ? 'pre-qualified' : 'document_required';
}

export interface StatusStep {
  title: string;
  description: string;
}

interface StatusCardConfig {
  badge?: string;
  description?: string;
  steps?: StatusStep[];
  showContact?: boolean;
  showAddFund?: boolean;
}

export function getStatusCardConfig(
  status: DocumentUploadStatus | undefined,
  texts: AccreditedTexts['status_page'],
): StatusCardConfig {
  if (status === DOCUMENTS_UNDER_VERIFICATION || status === IN_PROGRESS)
    return {
      badge: texts.doc_under_review,
      description: texts.doc_under_review_description,
      steps: [
        { title: texts.review_text, description: texts.review_description_text },
        { title: texts.qualification_text, description: texts.qualification_description_text },
      ],
      showContact: true,
    };
  if (status === DOCUMENT_APPROVED)
    return {
      badge: texts.doc_approved,
      description: texts.doc_approved_description,
      showContact: false,
      showAddFund: true,
    };
  if (status === DOCUMENT_REJECTED)
    return {
      badge: texts.doc_rejected,
      description: texts.doc_rejected_description,
      showContact: true,
    };
  return {};
}
