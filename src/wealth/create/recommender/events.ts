/*
 * Builds the recommender's analytics events. Each function returns a group, a name, a list of
 * values and a description, which the screens hand to logAnalytics. The flags decide only the
 * values, through road and place, so the name of an event is the same in both flows.
 */
import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CLICKS = 'portfolio_recommender_clicks';

/**
 * A flag left out counts as onboarding.
 */
const road = (isDashboardFlow?: boolean) => (isDashboardFlow ? 'Dashboard' : 'Onboarding');
/**
 * For example, place(true, true) numbers 'Dashboard' and 'view_basket', while place() numbers
 * 'Onboarding' and 'recommendation'. The order matters, as the flow comes first.
 */
const place = (isDashboardFlow?: boolean, isViewBasket?: boolean) =>
  numbered(road(isDashboardFlow), isViewBasket ? 'view_basket' : 'recommendation');

/**
 * `satisfies` checks the table but keeps its exact keys, so a misspelt event name fails to
 * compile.
 */
export const RECOMMENDER_EVENTS = {
  FORK_ROAD_SCREEN_LOAD: () => [
    'screen_load',
    'recommender_fork_road_screen',
    [],
    'Land on the choice between recommendation and own selection',
  ],
  FORK_NEXT_CLICK: (isAISelected?: boolean) => [
    CLICKS,
    'recommender_fork_road_next_click',
    numbered(isAISelected ? 'portfolio_ai' : 'diy'),
    'Click on Next after choosing how to select a portfolio',
  ],
  TIME_HORIZON_SCREEN_LOAD: (isDashboardFlow?: boolean) => [
    'screen_load',
    'recommender_time_horizon_screen',
    numbered(road(isDashboardFlow)),
    'Land on the time horizon question',
  ],
  HISTORICAL_TOOLTIP_CLICK: () => [
    CLICKS,
    'recommender_historical_tooltip_click',
    [],
    'Click on the tooltip of the historical returns',
  ],
  EDIT_ALLOCATION_CLICK: (isDashboardFlow?: boolean, isViewBasket?: boolean) => [
    CLICKS,
    'recommender_edit_allocation_click',
    place(isDashboardFlow, isViewBasket),
    'Click on an allocation of the basket',
  ],
  ADD_THEMES_TOOLTIP_CLICK: (isDashboardFlow?: boolean, isViewBasket?: boolean) => [
    CLICKS,
    'recommender_add_themes_tooltip_click',
    place(isDashboardFlow, isViewBasket),
    'Click on the tooltip of the themes',
  ],
  RESULT_SELECT_OWN_CLICK: () => [
    CLICKS,
    'recommender_select_own_click',
    [],
    'Click on selecting a portfolio without the recommendation',
  ],
  VIEW_PORTFOLIO_REC_CLICK: () => [
    CLICKS,
    'recommender_view_recommendation_click',
    [],
    'Click on the banner of the recommended portfolios',
  ],
} satisfies EventTable<boolean>;
