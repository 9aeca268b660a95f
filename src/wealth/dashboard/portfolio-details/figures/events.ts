/*
 * Builds the analytics tuples for presses on the portfolio's figures. Each entry picks its labels
 * from the portfolio or the pressed option and passes them to click, which adds the parts that are
 * the same for all.
 */
import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

/**
 * The labels keep the order in which they are passed, so reordering them changes what is logged.
 */
const click = (
  action: string,
  outcome: string,
  ...labels: (string | number)[]
): AnalyticsEventTuple => [
  'portfolio_details_button_clicks',
  action,
  numbered(...labels),
  'Portfolio details screen clicks',
  `${outcome} clicked successfully`,
];

export const FIGURE_EVENTS = {
  FIT_BANNER_CLICK: ({ type, status }: Portfolio) =>
    click('fit_banner_click', 'Funds in transit banner', type, status),
  RETURNS_BUTTON_CLICK: (option: string) => click('returns_button_click', 'Return measure', option),
  INFORMATIVE_TEXT_CLICK: (name: string, { id, currency, type, status }: Portfolio) =>
    click('informative_text_click', 'Informative text', name, id, currency, type, status),
  FUTURE_VALUE_CLICK: ({ id, currency, type, status }: Portfolio) =>
    click('future_value_click', 'future value', 'success', id, currency, type, status),
};
