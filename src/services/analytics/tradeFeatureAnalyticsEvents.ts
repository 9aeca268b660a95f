import { TARGET_PRICE_ALERT_MODAL_EVENTS } from './tradeAlerts';
import * as baskets from './tradeBaskets';
import * as discover from './tradeDiscover';
import { EDIT_ORDER_EVENTS, RECURRING_BUY_EVENTS } from './tradeRecurringBuys';
import * as security from './tradeSecurity';

/** The events of finding and watching securities, each table under its own name. */
export const tradeFeatureAnalyticsEvents = {
  ...discover,
  ...baskets,
  ...security,
  EDIT_ORDER_EVENTS,
  RECURRING_BUY_EVENTS,
  TARGET_PRICE_ALERT_MODAL_EVENTS,
};
