/*
 * Maps onboarding routes to the analytics events of their help and back buttons. A caller builds
 * the table and looks up the current route in it. Help events share one action name and differ in
 * page, description and, for the target amount, an extra label.
 */
import { OnboardingRoutes, type RouteName } from '@/constants/routes';
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

import type { InvestmentObjective } from './options';

/**
 * Partial, so looking up a step that has no event gives undefined, and the caller has to deal with
 * that.
 */
type EventsByRoute = Partial<Record<RouteName, AnalyticsEventTuple>>;

/**
 * The record demands a label for each objective, so adding one to `INVESTMENT_OBJECTIVE` doesn't
 * compile until it is named here too.
 */
export const objectiveLabels: Readonly<Record<InvestmentObjective, string>> = {
  WEALTH: 'grow_wealth',
  HOME: 'buy_home',
  RETIREMENT: 'prepare_retirement',
  HOLIDAY: 'holiday_wedding',
  OTHER: 'something_else',
};

/** The help button of the onboarding in Singapore, by the step it was pressed on. */
export function getLogEvents(label: string, objective?: InvestmentObjective): EventsByRoute {
  // The labels come last as a parameter, so that they can be left out, but third in the tuple. `as
  // const` keeps the result a tuple of fixed positions; without it the type would widen to an
  // array and no longer fit the table.
  const help = (page: string, description: string, labels = numbered(label)) =>
    [page, 'help_button_click', labels, description] as const;
  // With the label "faq" and the objective `HOME`, the target amount step gets `numbered('faq',
  // 'buy_home')` and the other steps `numbered('faq')`. Without an objective the second argument
  // is undefined.
  return {
    [OnboardingRoutes.CHOOSE_INVESTMENT_OBJECTIVE]: help(
      'investment_objective_page_clicks',
      'Investment objective page clicks',
    ),
    [OnboardingRoutes.FINANCIAL_ASSESSMENT_OBJECTIVE]: help(
      'target_amount_page_clicks',
      'Target page clicks',
      numbered(label, objective && objectiveLabels[objective]),
    ),
    [OnboardingRoutes.INVESTMENT_KNOWLEDGE]: help(
      'investment_knowledge_page_clicks',
      'Investment knowledge page clicks',
    ),
    [OnboardingRoutes.REGULATORY_INFORMATION]: help(
      'regulatory_information_page_clicks',
      'Regulatory information page clicks',
    ),
    [OnboardingRoutes.RISK_PREFERENCE]: help(
      'risk_preference_page_clicks',
      'Risk preference page clicks',
    ),
    [OnboardingRoutes.PORTFOLIO_SUITABILITY]: help(
      'not_suitable_portfolio_page_clicks',
      'Not suitable portfolio page clicks',
    ),
    [OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO]: help(
      'suitable_portfolio_page_clicks',
      'Suitable portfolio selection clicks',
    ),
  };
}

/** The back button of the onboarding in Singapore. Steps that aren't here have a common event. */
export const LOG_EVENTS_BACK_PRESS = (): EventsByRoute => ({
  [OnboardingRoutes.CHOOSE_PORTFOLIO]: [
    'ra_intro_category_selection_clicks',
    'back_button_click',
    [],
    'Category selection clicks',
  ],
  [OnboardingRoutes.SELECT_PORTFOLIO]: [
    'ra_intro_select_portfolio_clicks',
    'back_button_click',
    [],
    'Select portfolio page clicks',
  ],
  [OnboardingRoutes.SIGN_UP]: [
    'onboarding_clicks',
    'back_button_click',
    numbered('create_account_page'),
    'Back Symbol click',
  ],
});
