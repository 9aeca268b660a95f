import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';

/** Only the newer screen tells the flow type. */
export function getSelectionEvents(riskPreference: string, flowType?: string) {
  const flow = flowType === undefined ? [] : getUnifiedLabel(flowType);
  const load = (action: string, description: string) =>
    ['screen_load', action, flow, description, `${description} successfully`] as const;
  const click = (action: string) => (portfolioType: string) =>
    [
      'suitable_portfolio_page_clicks',
      action,
      [...numbered(portfolioType, riskPreference), ...flow],
      'Suitable portfolio selection',
      'Suitable portfolio selection successfully',
    ] as const;
  return {
    SELECTION_PAGE_SCREEN_LOAD: load(
      'suitable_portfolio_selection_page',
      'Suitable portfolio selection screen load',
    ),
    CHANGE_PORTFOLIO_SCREEN_LOAD: load(
      'change_portfolio_success_screen',
      'Change portfolio success screen load',
    ),
    VIEW_PORTFOLIO_CLICK: click('view_portfolio_click'),
    CONFIRM_PORTFOLIOS_CLICK: click('confirm_portfolio_click'),
  } satisfies EventTable<string>;
}
export type SelectionEvents = ReturnType<typeof getSelectionEvents>;
