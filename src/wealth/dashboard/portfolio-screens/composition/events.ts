import { numbered } from '@/services/analytics/eventTable';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';
import type { Portfolio } from '@/store/portfolio/records';

type Details = Partial<Pick<Portfolio, 'id' | 'currency' | 'type' | 'status'>>;

const compositionClick =
  (action: string, control: string) =>
  (label: string, { id, currency, type, status }: Details): AnalyticsEventTuple => [
    'portfolio_details_card_open_clicks',
    action,
    numbered(label, id ?? '', currency ?? '', type ?? '', status ?? ''),
    `${control} click`,
    `${control} clicked successfully`,
  ];

export const COMPOSITION_EVENTS = {
  tab: compositionClick('composition_tab_click', 'Current and original composition toggle'),
  edit: compositionClick('composition_edit_click', 'Edit composition in composition page button'),
  lock: compositionClick(
    'composition_edit_lock_tooltip_click',
    'Edit locked in composition page tooltip',
  ),
};

const CATEGORY = 'portfolio_details_button_clicks';
const DESCRIPTION = 'REIT portfolio preference change click';

// The reports tell the two answers apart by the first label only.
const confirmationClick = (...labels: (string | number)[]): AnalyticsEventTuple => [
  CATEGORY,
  'portfolio_preference_change_confirmation_click',
  numbered(...labels),
  DESCRIPTION,
  'Update REIT portfolio preference cancelled',
];

export const PREFERENCE_EVENTS = {
  change: ({ id, currency, type }: Portfolio): AnalyticsEventTuple => [
    CATEGORY,
    'portfolio_preference_change_click',
    numbered('success', type, id, currency, type),
    DESCRIPTION,
    'REIT portfolio preference change clicked successfull',
  ],
  cancel: ({ id, currency, type }: Portfolio) =>
    confirmationClick('cancel', 'Changes made :Nothing', id, currency, type),
  confirm: ({ id, currency, type }: Portfolio) => confirmationClick('confirm', type, id, currency),
};
