import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const UCITS_WALKTHROUGH_EVENTS = {
  screenLoad: [
    'screen_load',
    'tr_discover_intro_page',
    numbered('UCITS intro'),
    'Loading UCITS intro',
  ],
  getStartedClick: [
    'ucits_intro_page_button_clicks',
    'tr_discover_intro_ucits_get_started_click',
    [],
    'Get started CTA click',
  ],
  crossButtonClick: [
    'ucits_intro_page_button_clicks',
    'tr_discover_intro_ucits_cross_button_click',
    [],
    'Intro cross button click',
  ],
} satisfies EventTable;
