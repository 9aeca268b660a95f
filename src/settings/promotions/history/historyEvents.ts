/*
 * Holds the analytics events for viewing the promotions history and for its back button. Each
 * entry is a function, so every call builds a new list.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const PROMOTIONS_HISTORY_EVENTS = {
  screenLoad: () => [
    'screen_load',
    'promotions_history',
    numbered('success'),
    'Screen load',
    'promo history screen viewed successfully',
  ],
  backClick: () => [
    'promotions_clicks',
    'promo_history_back_click',
    numbered('success'),
    'Backbuttonclick',
    'back clicked on promo history screen',
  ],
} satisfies EventTable<string>;
