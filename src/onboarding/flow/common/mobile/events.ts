import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

import { mobileAnalytics } from './analytics';

const withFlowType =
  ([category, action, labels, ...texts]: AnalyticsEventTuple) =>
  (flowType: string): AnalyticsEventTuple => [
    category,
    action,
    [...(labels ?? []), ...getUnifiedLabel(flowType)],
    ...texts,
  ];

export const MOBILE_EVENTS = {
  VERIFY_MOBILE_SCREEN_LOAD: withFlowType(mobileAnalytics.VERIFY_MOBILE_SCREEN_LOAD),
  EDIT_MOBILE_SCREEN_LOAD: withFlowType(mobileAnalytics.EDIT_MOBILE_SCREEN_LOAD),
  VERIFIED_PAGE_LOAD: withFlowType(mobileAnalytics.verifiedPageLoad),
  GENERATE_OTP: (result, flowType) => [
    'otp_source',
    'verify_mobile',
    [...numbered(result), ...getUnifiedLabel(flowType)],
    'Provide Mobile Number for OTP generation',
  ],
} satisfies EventTable<string>;
