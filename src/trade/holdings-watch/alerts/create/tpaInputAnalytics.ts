import { type EventTable, named } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import { TARGET_PRICE_ALERT_MODAL_EVENTS as EVENTS } from '@/services/analytics/tradeAlerts';

const relabelled = (
  [event, action, , description]: AnalyticsEventTuple,
  labels: Record<string, string>,
): AnalyticsEventTuple => [event, action, named(labels), description];

export const tpaInputAnalytics = {
  ...EVENTS,
  screenLoad: (label1: string, label2: string) =>
    relabelled(EVENTS.screenLoad(label1), { label1, label2 }),
  alertCreatedModal: (label1: string, label2: string, label3: string) =>
    relabelled(EVENTS.alertCreatedModal(), { label1, label2, label3 }),
  viewAlertsClick: () => [
    'stockdetail_button_clicks',
    'tr_stock_details_view_alerts_clicks',
    [],
    'View your existing stock alerts',
  ],
  editAlertsClick: (label1: string) => [
    'stockdetail_button_clicks',
    'tr_stock_details_edit_alerts_icon',
    named({ label1 }),
    'Edit alerts button on Stock details screen is clicked.',
  ],
} satisfies EventTable<string>;
