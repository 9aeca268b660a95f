import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { maskAmountForAnalytics } from '@/services/analytics/maskAmountForAnalytics';

type Flow = 'onboarding' | 'dashboard';

export const flowLabel = (isInOnboarding: boolean): Flow =>
  isInOnboarding ? 'onboarding' : 'dashboard';

export const SRS_ADD_FUNDS_EVENTS = (label1: Flow) => ({
  screenLoad: [
    'screen_load',
    'srs_onboarding_bank_screen',
    numbered(label1),
    'Land on SRS onboarding bank screen',
  ] satisfies AnalyticsEventTuple,
  onSaveClick: (amount: number): AnalyticsEventTuple => [
    'srs_onboarding_bank_screen_button_clicks',
    'srs_bank_save_proceed_click',
    numbered(label1, maskAmountForAnalytics(amount)),
    'Click on "Save and proceed" on SRS onboarding bank screen',
  ],
});

export function SRS_ADDITIONAL_EVENTS(label1: Flow) {
  const click = (action: string, description: string, ...more: string[]): AnalyticsEventTuple => [
    'srs_onboarding_details_screen_button_clicks',
    action,
    numbered(label1, ...more),
    description,
  ];
  return {
    screenLoad: [
      'screen_load',
      'srs_onboarding_details_screen',
      numbered(label1),
      'Land on SRS onboarding details screen',
    ] satisfies AnalyticsEventTuple,
    termsCheckboxClick: click('srs_terms_click', 'Click on "Terms" checkbox for SRS terms'),
    termsAgreeClick: click('srs_terms_agree_click', 'Click on "I Agree" for SRS terms'),
    confirmClick: click(
      'srs_details_confirm_click',
      'Click on "Confirm" on SRS onboarding details screen',
    ),
    documentsClick: (document: string) => click('srs_documents_click', 'View documents', document),
  };
}
