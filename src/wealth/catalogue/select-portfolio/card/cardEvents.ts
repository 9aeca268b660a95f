import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const CARD_EVENTS = {
  TOOLTIP_CLICK: (desc: string, unifiedLabel: string) => [
    'ra_intro_portfolio_tooltip_clicks',
    'portfolio_card_tooltip_click',
    [...numbered(desc), ...getUnifiedLabel(unifiedLabel)],
    'Portfolio selection',
    'Portfolio selection successfully',
  ],
} satisfies EventTable<string>;
