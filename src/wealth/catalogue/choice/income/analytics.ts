import type { EventTable } from '@/services/analytics/eventTable';

const CLICKS = 'income_details_clicks';

export const analytics = {
  screenLoad: () => ['screen_load', 'income_details', [], 'Income details screen load'],
  onIncomePreserveClick: () => [CLICKS, 'income_preserve_click', [], 'Income preserve click'],
  onIncomeEnhancedClick: () => [CLICKS, 'income_enhance_click', [], 'Income enhance click'],
} satisfies EventTable<string>;
