import { type EventTable, numbered } from '@/services/analytics/eventTable';

const click = (action: string, label?: string) =>
  ['pricing_button_clicks', action, numbered(label)] as const;

export const PRICING_EVENTS = {
  exchangeTabClick: (exchange?: string) => click('tr_pricing_market_filter_tab_click', exchange),
  learnMoreClick: (link?: string) => click('tr_pricing_learn_more_button_click', link),
} satisfies EventTable<string>;
