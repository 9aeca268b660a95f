import type { EventTable } from '@/services/analytics/eventTable';

const CLICKS = 'pre_summary_clicks';

export const PRE_SUMMARY_ANALYTICS = {
  screenLoad: ['screen_load', 'pre_summary_page', [], 'Pre summary page load'],
  backClick: [CLICKS, 'back_button_click', [], 'Pre summary page back button'],
  nextClick: [CLICKS, 'next_button_click', [], 'Pre summary page lets go button click'],
} satisfies EventTable;
