import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple, AnalyticsLabel } from '@/services/analytics/logEvent';

/** `labels` stand at the end of each event. */
export const getStepEvents = (labels: AnalyticsLabel[], portfolioType: string | null) =>
  ({
    SCREEN_LOAD: [
      'screen_load',
      'regulatory_information_page',
      labels,
      'Regulatory information page',
    ],
    ON_SUBMIT: [
      'regulatory_information_page_clicks',
      'next_click',
      [...numbered(portfolioType), ...labels],
      'Regulatory information page clicks',
    ],
    SHOW_DISCLAIMER: [
      'screen_load',
      'will_contact_for_more_info',
      labels,
      'Contact for More Information Card Slide',
    ],
  }) satisfies EventTable;

export const finraTooltipClick: AnalyticsEventTuple = [
  'onboarding_clicks',
  'regulatory_info_finra_tooltip_click',
  [],
  'Regulatory information Broker-Dealer or FINRA tooltip click',
];

export const politicallyExposedTooltipClick: AnalyticsEventTuple = [
  'onboarding_clicks',
  'regulatory_info_politically_exposed_person_tooltip_click',
  [],
  'Regulatory information Politically Exposed Person tooltip click',
];
