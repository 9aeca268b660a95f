/*
 * Builds the analytics tuples of the contract step and sends those that mark a signed contract or
 * submitted KYC. CONTRACT_EVENTS holds functions that only return a tuple; a caller passes the
 * result to logAnalytics, while logContractSigned and logKycSubmitted do the sending themselves.
 */
import { getUnifiedLabel } from '@/localisation/text';
import { named, numbered } from '@/services/analytics/eventTable';
import {
  type AnalyticsEventTuple,
  logAnalytics,
  logEventMoEngage,
} from '@/services/analytics/logEvent';

/**
 * Without a flow type this is an empty list, so spreading it adds nothing to the labels.
 */
const flowLabel = (flowType?: string) => (flowType ? getUnifiedLabel(flowType) : []);

/**
 * Called in two steps: the table fixes action and description once, and each event then adds its
 * label. SIGN_PROCEED_CLICK('confirmation') thus ends in 'sign contract button click
 * successfully'. The label may be a boolean, as DocumentsBox sends its folded state.
 */
const click =
  (action: string, description: string) =>
  (label: string | boolean, flowType?: string): AnalyticsEventTuple => [
    'sign_contract_clicks',
    action,
    [...numbered(label), ...flowLabel(flowType)],
    description,
    `${description} successfully`,
  ];

const tooltip =
  (action: string, description: string) =>
  (flowType = ''): AnalyticsEventTuple => [
    'onboarding_clicks',
    action,
    getUnifiedLabel(flowType),
    description,
    `${description} successfully`,
  ];

export const CONTRACT_EVENTS = {
  ON_SCREEN_LOAD: (flowType?: string): AnalyticsEventTuple => [
    'screen_load',
    'accept_contract',
    [...numbered('success'), ...flowLabel(flowType)],
    'Accept Contract load',
    'Accept Contract screen loaded successfully',
  ],
  VIEW_CONTRACT_CLICK: click('view_contract_click', 'view contract button click'),
  COLLAPSE_ITEMS: click('contract_documents_click', 'contract documents click'),
  SIGN_PROCEED_CLICK: click('sign_and_proceed_click', 'sign contract button click'),
  // The outcome goes into the labels and into the closing text, so 'failure' ends in 'sign
  // contract submit failure'.
  ON_SUBMIT: (outcome: 'success' | 'failure', flowType?: string): AnalyticsEventTuple => [
    'sign_contract_clicks',
    'sign_contract_submit',
    [...numbered(outcome), ...flowLabel(flowType)],
    'sign contract submit',
    `sign contract submit ${outcome}`,
  ],
  ON_KYC_SUBMISSION: (flowType?: string): AnalyticsEventTuple => [
    'kyc_submission',
    'kyc_submitted',
    flowLabel(flowType),
    'KYC submitted',
    'KYC submitted successfully',
  ],
  // Only the name differs: true or no argument gives the 'ac_' event, false the 'wl_' one.
  CONTRACT_SIGNED_APPSFLYER_EVENT: (isTrade = true): AnalyticsEventTuple => [
    isTrade ? 'ac_onboarding_contract_signed' : 'wl_onboarding_contract_signed',
    '',
    [],
    '',
    '',
    false,
  ],
  PEP_TOOLTIP: tooltip(
    'regulatory_info_politically_exposed_person_tooltip_click',
    'regulatory info_politically exposed person tooltip click',
  ),
  US_INDICA_TOOLTIP: tooltip('tax_info_us_indicia_click', 'US indica tooltip click'),
};

/** What the dashboards call the documents, by view key. */
export const DOCUMENT_NAMES: Record<string, string> = {
  'W-8BEN': 'w8ben_form',
  ovraContract: 'client_agreement',
  FSGUrl: 'financial_services_guide',
};

/** Campaigns of both products count every contract. */
export function logContractSigned() {
  // The tests expect this order, 'ac_' before 'wl_'.
  logAnalytics(CONTRACT_EVENTS.CONTRACT_SIGNED_APPSFLYER_EVENT(true));
  logAnalytics(CONTRACT_EVENTS.CONTRACT_SIGNED_APPSFLYER_EVENT(false));
}

/**
 * The product only picks the event's name; the properties are the same for both, with approval
 * still false.
 */
export const logKycSubmitted = (isTrade: boolean) =>
  logEventMoEngage(
    isTrade ? 'at_kyc' : 'wl_kyc',
    named({ kyc_started: true, kyc_submitted: true, kyc_approved: false }),
  );
