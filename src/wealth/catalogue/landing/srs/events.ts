/*
 * Names the analytics events of the SRS page in one table, which its components pass to
 * logAnalytics.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'srs_dedicated_screen_button_clicks';

export const SRS_SCREEN_EVENTS = {
  screenLoad: ['screen_load', 'srs_dedicated_screen', [], 'Land on the dedicated SRS landing page'],
  // A function, since the label is known only at the press; the other entries are fixed.
  portfolioClick: (label) => [
    CLICKS,
    'srs_dedicated_portfolio_card_click',
    numbered(label),
    'Click on a portfolio',
  ],
  calculatorExpand: [CLICKS, 'srs_dedicated_no_srs_click', [], `Click on "Don't have SRS yet"`],
  faqClick: [CLICKS, 'srs_dedicated_faq_click', [], 'Click on "FAQ"'],
  calculatorEdit: [
    CLICKS,
    'srs_dedicated_calculator_click',
    numbered('Tax savings with SRS'),
    'Edit Tax Savings Calculator',
  ],
} satisfies EventTable;
