/*
 * Builds the analytics tuples for the intro and completion pages of an added product line. Intro
 * events are functions, as their labels depend on the product and flow type at hand; the
 * completion event is a constant without labels.
 */
import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const CLICKS = 'intro_page_clicks';

/**
 * The first call fixes what an event is, the second adds its labels. The last entry is derived:
 * "intro proceed click" becomes "intro proceed click successfully".
 */
const introEvent =
  (category: string, action: string, description: string) =>
  (desc: string, flowType: string): AnalyticsEventTuple => [
    category,
    action,
    [...numbered(desc), ...getUnifiedLabel(flowType)],
    description,
    `${description} successfully`,
  ];

export const LOG_EVENTS = {
  SCREEN_LOAD: introEvent('screen_load', 'extension_intro', 'extension intro loaded'),
  BENEFITS_CLICK: introEvent(CLICKS, 'intro_benefits', 'intro benefits click'),
  PROCEED_CLICK: introEvent(CLICKS, 'intro_proceed', 'intro proceed click'),
  EXPLORE_CLICK: introEvent(CLICKS, 'intro_explore', 'intro explore click'),
};

export const EXTENSION_COMPLETION_ANALYTICS = {
  screenLoad: ['screen_load', 'extension_completion_page', [], 'Extension completion page load'],
} satisfies EventTable;
