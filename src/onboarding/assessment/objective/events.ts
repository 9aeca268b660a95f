/*
 * Builds the analytics events for choosing an objective and for the form that follows. Each entry
 * is a function that puts its arguments among the labels, the third of four parts, and `satisfies`
 * checks that shape while keeping each entry's own parameters.
 */
import { getUnifiedLabel } from '@/localisation/text';
import type { InvestmentObjective } from '@/onboarding/assessment/store/options';
import { type EventTable, named, numbered } from '@/services/analytics/eventTable';

/**
 * The Record demands an action for each objective, so a new one without an action doesn't compile.
 */
export const eventActions: Readonly<Record<InvestmentObjective, string>> = {
  WEALTH: 'grow_wealth_click',
  HOME: 'buy_home_click',
  RETIREMENT: 'prepare_retirement_click',
  HOLIDAY: 'holiday_wedding_click',
  OTHER: 'something_else_click',
};

export const OBJECTIVE_EVENTS = {
  CHOOSER_LOAD: (origin, flowType) => [
    'screen_load',
    'investment_objective',
    [...named({ Label2: origin }), ...getUnifiedLabel(flowType)],
    'Investment objective screen load',
  ],
  OBJECTIVE_CLICK: (action, portfolioType, origin, flowType) => [
    'investment_objective_page_clicks',
    action,
    [...numbered(portfolioType, origin), ...getUnifiedLabel(flowType)],
    'Investment objective page clicks',
  ],
  FORM_LOAD: (origin) => [
    'screen_load',
    'target',
    named({ Label3: origin }),
    'Target screen load ',
  ],
  // The origin comes third among the labels here but second in OBJECTIVE_CLICK, as that one has no
  // objective.
  NEXT_CLICK: (portfolioType, objective, origin) => [
    'target_amount_page_clicks',
    'next_click',
    numbered(portfolioType, objective, origin),
    'Target page clicks',
  ],
} satisfies EventTable<string>;
