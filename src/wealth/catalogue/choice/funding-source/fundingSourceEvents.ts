/*
 * Builds the analytics tuples of the funding screen for one portfolio label, given up front. The
 * click events share a helper that takes action and description when the table is built, and the
 * funding source when the event is logged. The load event takes a flag instead.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/** Of the choice between cash and SRS. */
export function FUNDING_SOURCE_EVENTS(label1: string | undefined) {
  // Whatever isn't `'CASH'` counts as `srs`, null and undefined included: `optionClick('CASH')`
  // passes `bank` to `numbered`, `optionClick()` passes `srs`.
  const click =
    (action: string, description: string) =>
    (fundSource?: string | null): AnalyticsEventTuple => [
      'portfolio_funding_source_button_clicks',
      action,
      numbered(label1, fundSource === 'CASH' ? 'bank' : 'srs'),
      description,
    ];
  return {
    screenLoad: (srsSelectable: boolean): AnalyticsEventTuple => [
      'screen_load',
      'portfolio_funding_source_screen',
      numbered(label1, srsSelectable ? 'srs_selectable' : 'srs_unselectable'),
      'Land on the funding screen',
    ],
    optionClick: click(
      'portfolio_funding_source_click',
      'Select the funding soruce for the portfolio',
    ),
    srsLearnClick: click(
      'portfolio_funding_source_srs_learn_click',
      'Click on "Learn" option for SRS',
    ),
    disabledTooltipClick: click(
      'portfolio_funding_source_srs_disabled_tooltip_click',
      'Click on "Portfolio already exits"',
    ),
    fundPortfolioClick: click(
      'portfolio_funding_source_srs_disabled_tooltip_fund_click',
      'Click on "Fund portfolio"',
    ),
  };
}
