import { DetailsOption, OnboardingFlowTypeVariants } from '@/constants/onboarding';
import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

export const learnMoreClick = (labels: AnalyticsLabel[] = []): AnalyticsEventTuple => [
  'onboarding_clicks',
  'liquid_assets_learn_more_tooltip_click',
  labels,
  'Liquid Assets Learn more',
];

export const TOOLTIP_CLICK = learnMoreClick(getUnifiedLabel(OnboardingFlowTypeVariants.UNIFIED));

export const nextClick = (detailsOption?: string): AnalyticsEventTuple => [
  'personal_detail_clicks',
  'next_click',
  numbered(
    detailsOption === DetailsOption.MY_INFO ? 'Singpass' : 'Manual',
    `Redirected to ${detailsOption === DetailsOption.MANUAL ? 'Upload Document' : 'Tax Information'}`,
  ),
  'KYC myinfo next click',
  'KYC myinfo next click successfully',
];

export const EXTENSION_EMPLOYMENT_ANALYTICS = {
  screenLoad: ['screen_load', 'extension_employment_page', [], 'Extension employment page load'],
  nextClick: [
    'extension_employment_clicks',
    'next_button_click',
    [],
    'Extension employment page next button click',
  ],
} as const satisfies EventTable;
