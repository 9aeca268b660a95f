/*
 * Builds and logs the analytics events for presses on the portfolio information page. Each
 * exported tracker picks an entry of LOG_EVENTS, which has click make the full tuple, and passes
 * that to logAnalytics.
 */
import { numbered } from '@/services/analytics/eventTable';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';

type Value = string | undefined;

/**
 * The order of the values matters, as numbered labels them by position: an accordion press with
 * 'CORE_GROWTH' and 'When?' is recorded as Label1 and Label2.
 */
const click = (action: string, text: string, ...values: Value[]): AnalyticsEventTuple => [
  'ra_intro_portfolio_view_portfolio_clicks',
  action,
  numbered(...values),
  `${text} clicked on portfolio information page`,
  `${text} clicked on portfolio information page successful`,
];

/** Presses on the page about a portfolio. */
const LOG_EVENTS = {
  SCHEDULE_CALL_CLICK: (label: Value) =>
    click('connect_to_advisor_click', 'connect to advisory cta', label),
  ACCORDION_EXPAND_CLICK: (portfolioType: Value, label: Value) =>
    click('view_faq_click', 'faq', portfolioType, label),
  DOCUMENT_VIEW_CLICK: (portfolioType: Value, url: Value) =>
    click('view_document_click', 'document', portfolioType, url),
};

export const trackScheduleCallClick = (label: string) =>
  logAnalytics(LOG_EVENTS.SCHEDULE_CALL_CLICK(label));
export const trackAccordionExpandClick = (portfolioType: Value, label: Value) =>
  logAnalytics(LOG_EVENTS.ACCORDION_EXPAND_CLICK(portfolioType, label));
export const trackDocumentViewClick = (portfolioType: Value, url: Value) =>
  logAnalytics(LOG_EVENTS.DOCUMENT_VIEW_CLICK(portfolioType, url));
