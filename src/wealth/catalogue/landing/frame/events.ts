import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/** The dashboards know every text letter for letter, odd spelling included. */
export const LANDING_EVENTS = {
  choosePortfolio: (type: string) => [
    'RA_step_1',
    'landing_page_choose_portfolio',
    numbered(type),
    'RA_step_1 loaded',
    'RA_step_1 loaded successfully',
  ],
  detailsLoad: (type: string) => [
    'screen_load',
    'landing_details',
    numbered('success', type),
    'Landing details screen load',
    'Landing details screen loaded successfully',
  ],
  suitableDetailsLoad: () => [
    'screen_load',
    'sutiable_portfolio_details_page',
    [],
    'Suitable portfolio details page screen load',
  ],
  sectionClick: (section: string, type: string, insideDashboard: boolean) => [
    'landing_page_clicks',
    `${section.toLowerCase().replaceAll(' ', '_')}_section_clicked`,
    numbered(type, insideDashboard ? 'Dashboard' : 'Onboarding'),
    'Landing page clicks',
    'Landing page section clicked successfully',
  ],
  methodologyClick: (type: string) => [
    'ovra_select_lp_clicks',
    'methadology_blog_click',
    numbered(type),
    'Click on methadology learn more',
    'Click on methadology learn more successfully',
  ],
} satisfies Record<string, (...given: never[]) => AnalyticsEventTuple>;
