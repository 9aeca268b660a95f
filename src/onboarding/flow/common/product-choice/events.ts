import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const CLICKS = 'product_selection_clicks';

/** Only for the attribution and engagement services. */
const campaign = (event: string): AnalyticsEventTuple => [event, '', [], '', '', false];

export const SELECT_PRODUCT_ANALYTICS = {
  tradeSignup: campaign('at_onboarding_signup'),
  tradeProductSelect: campaign('at_onboarding_product_select'),
  wealthSignup: campaign('wl_onboarding_signup'),
  wealthProductSelect: campaign('wl_onboarding_product_select'),
  selectProductScreenLoadOld: [
    'screen_load',
    'v2_wealth_or_trade_choice_page',
    [],
    'Wealth or Trade Choice page',
  ],
  selectProductScreenLoad: ['screen_load', 'select_product', [], 'Product selection page'],
  managedPortfolioScreenLoad: [
    'screen_load',
    'learn_more_managed_portfolios',
    [],
    'Learn more Managed Portfolios',
  ],
  brokerageScreenLoad: ['screen_load', 'learn_more_brokerage', [], 'Learn more Brokerage'],
  managedLearnMoreClick: [
    CLICKS,
    'managed_portfolio_learn_more_click',
    [],
    'Managed Portfolio learn more click',
  ],
  brokerageLearnMoreClick: [CLICKS, 'brokerage_learn_more_click', [], 'Brokerage learn more click'],
  managedClick: (desc) => [
    CLICKS,
    'managed_portfolio_click',
    numbered(desc),
    'Managed Portfolio cta click',
  ],
  brokerageClick: (desc) => [CLICKS, 'brokerage_click', numbered(desc), 'Brokerage cta click'],
} satisfies EventTable<string>;
