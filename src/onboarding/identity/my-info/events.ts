/*
 * Builds the analytics tuples for the get-started step and for the review of Singpass details.
 * Small builders fill in the parts that events share, and the two exported tables hold either
 * finished tuples or functions that wait for a value known at the time of logging. Nothing is sent
 * from here: callers pick an entry, call it if it is a function, and pass the result to the
 * logger.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

type Labels = readonly AnalyticsLabel[];

const SINGPASS = 'Singpass';

/**
 * The last element is derived from the description: 'KYC get started load' also yields 'KYC get
 * started load successfully'. Events whose two texts differ in another way are written out as
 * plain tuples.
 */
const event = (
  name: string,
  action: string,
  labels: Labels,
  description: string,
): AnalyticsEventTuple => [name, action, labels, description, `${description} successfully`];
/**
 * Puts what in the middle of the description, so 'manual verify' becomes 'KYC get started manual
 * verify click'.
 */
const getStartedClick = (action: string, labels: Labels, what: string) =>
  event('kyc_get_started_button_clicks', action, labels, `KYC get started ${what} click`);

/** For the attribution service alone. */
const attribution = (name: string): AnalyticsEventTuple => [
  name,
  name,
  [],
  name,
  name,
  false,
  true,
  false,
];

/** `context` is the customer's flow type, as a label. */
export const REGISTRATION_EVENTS = {
  screenLoadData: event('screen_load', 'kyc_get_started_screen', [], 'KYC get started load'),
  // The flag is sent as the text 'true' or 'false' among the numbered labels, and the context
  // labels follow them. Left out, it counts as true.
  getNavigateToSingpassData: (context: Labels, myInfoExtraData = true) =>
    getStartedClick(
      'verify_click',
      [...numbered(SINGPASS, String(myInfoExtraData)), ...context],
      'myinfo verify',
    ),
  kycGetStartedClickData: (context: Labels) =>
    getStartedClick('verify_click', [...numbered('Manual'), ...context], 'manual verify'),
  kycMyInfoContinueClickData: getStartedClick(
    'continue_click',
    numbered(SINGPASS, 'Partial data'),
    'myinfo continue',
  ),
  // Shares its name with the event for a full retrieval below; the action and the description tell
  // the two apart.
  kycDataRetrieveFailureData: (context: Labels) =>
    event(
      'kyc_myinfo',
      'partial_details_retrieved',
      [...numbered(SINGPASS), ...context],
      'KYC myinfo partial details retrieved',
    ),
  myInfoRetrieveDetailsData: (context: Labels) =>
    event(
      'kyc_myinfo',
      'details_retrieved',
      [...numbered(SINGPASS), ...context],
      'KYC myinfo details retrieved',
    ),
  accountKycStartedAppsflyerEvent: attribution('account_kyc_started'),
  tradeKycStartedAppsflyerEvent: attribution('trade_kyc_started'),
  wealthKycStartedAppsflyerEvent: attribution('wealth_kyc_started'),
  atKycSubmittedAppsflyerEvent: attribution('trade_kyc_submitted'),
  wealthKycSubmittedAppsflyerEvent: attribution('wealth_kyc_submitted'),
};

const editFlow = numbered(SINGPASS, 'Myinfo edit flow');

/**
 * The satisfies check at the end tests the table against EventTable without widening it, so
 * callers still see which entries are tuples and which are functions.
 */
export const REVIEW_EVENTS = {
  screenLoad: [
    'screen_load',
    'personal_details_screen',
    numbered(SINGPASS, 'Section 1'),
    'KYC myinfo load',
    'KYC myinfo screen loaded successfully',
  ],
  editClick: event(
    'personal_detail_clicks',
    'edit_details_click',
    numbered(SINGPASS),
    'KYC myinfo edit details click',
  ),
  editSheetLoad: [
    'screen_load',
    'edit_singpass_details',
    numbered(SINGPASS),
    'KYC myinfo edit details bottom sheet',
    'KYC myinfo edit details loaded successfully',
  ],
  editCancelClick: getStartedClick('cancel_click', editFlow, 'myinfo cancel'),
  editConfirmationClick: getStartedClick('continue_click', editFlow, 'myinfo continue'),
  // The label names the section that comes next: true gives 'Redirected to Section 2', false gives
  // 'Redirected to Section 3'.
  continueSuccess: (hasExtraData: boolean) =>
    event(
      'personal_detail_clicks',
      'next_click',
      numbered(SINGPASS, `Redirected to Section ${hasExtraData ? 2 : 3}`),
      'KYC myinfo next click',
    ),
} satisfies EventTable<boolean>;
