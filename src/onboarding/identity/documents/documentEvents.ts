import { OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import {
  type AnalyticsEventTuple,
  type AnalyticsLabel,
  logAnalytics,
} from '@/services/analytics/logEvent';

const fieldEvents = (
  labels: AnalyticsLabel[],
  preview = 'preview_doc_click',
  select = 'select_file_click',
) =>
  ({
    PREVIEW_DOC: (field = '') => [
      'documents_click',
      preview,
      [...numbered(field), ...labels],
      'Preview Document prompt click',
    ],
    SELECT_FILE: (field = '') => [
      'documents_click',
      select,
      [...numbered(field), ...labels],
      'Browse to upload prompt click',
    ],
  }) satisfies EventTable<string>;

const UNIFIED = getUnifiedLabel(OnboardingFlowTypeVariants.UNIFIED);

/** By the form that the field stands in. */
export const DOC_FIELD_EVENTS = {
  older: fieldEvents([]),
  newer: fieldEvents(getUnifiedLabel(OnboardingFlowTypeVariants.DEFAULT)),
  identity: fieldEvents(UNIFIED),
  residency: fieldEvents(UNIFIED, 'preview_doc_click_residency', 'select_file_click_residency'),
};

/** The analytics hooks of one document field. */
export const logsOf = (form: keyof typeof DOC_FIELD_EVENTS, field: string) => ({
  onPreview: () => logAnalytics(DOC_FIELD_EVENTS[form].PREVIEW_DOC(field)),
  onSelectFile: () => logAnalytics(DOC_FIELD_EVENTS[form].SELECT_FILE(field)),
});

const SUBMIT_CLICK = 'KYC doc upload page - Upload manually button click';

const shareLater = (action: string, labels: AnalyticsLabel[] = []): AnalyticsEventTuple => [
  'kyc_clicks',
  action,
  [...numbered('success'), ...labels],
  'Share documents later',
  'Documents to be shared at a later stage',
];

export const UPLOAD_DOCUMENT_EVENTS = {
  screenLoad: ['screen_load', 'kyc_doc_upload', [], 'KYC doc upload page'],
  nextClick: ['onboarding_clicks', 'kyc_doc_submission_click', [], SUBMIT_CLICK],
  skipAndSendLaterClick: shareLater('documents_share_later_click'),
  wealthKycSubmitted: ['wl_onboarding_kyc_submitted', '', [], '', '', false],
  brokerageKycSubmitted: ['at_onboarding_kyc_submitted', '', [], '', '', false],
} satisfies EventTable;

/** Of the steps for one proof each, by the customer's flow type. */
export type ProofEvents = Record<
  'screenLoad' | 'listClick' | 'shareLater' | 'submitClick',
  (flow: string) => AnalyticsEventTuple
>;

export const IDENTITY_DOCUMENT_EVENTS: ProofEvents = {
  screenLoad: (flow) => [
    'screen_load',
    'kyc_doc_upload',
    getUnifiedLabel(flow),
    'KYC doc upload page',
  ],
  listClick: (flow) => [
    'onboarding_clicks',
    'list_of_applicable_documents_click',
    getUnifiedLabel(flow),
    'List of applicable documents click',
  ],
  shareLater: (flow) => shareLater('documents_share_later_click', getUnifiedLabel(flow)),
  submitClick: (flow) => [
    'onboarding_clicks',
    'kyc_doc_submission_click',
    getUnifiedLabel(flow),
    SUBMIT_CLICK,
  ],
};

export const RESIDENCY_DOCUMENT_EVENTS: ProofEvents = {
  screenLoad: (flow) => [
    'screen_load',
    'residency_doc_upload',
    getUnifiedLabel(flow),
    'Upload Residency Page',
  ],
  listClick: (flow) => [
    'onboarding_clicks',
    'list_of_applicable_documents_click_residency',
    getUnifiedLabel(flow),
    'List of applicable documents prompt click',
  ],
  shareLater: (flow) => shareLater('documents_share_later_click_residency', getUnifiedLabel(flow)),
  submitClick: (flow) => [
    'onboarding_clicks',
    'residency_doc_submission_click',
    getUnifiedLabel(flow),
    SUBMIT_CLICK,
  ],
};
