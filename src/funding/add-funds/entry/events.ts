import { getUnifiedLabel } from '@/localisation/text';
import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const ENTRY_POINT = 'add_funds';

export const ADD_FUNDS_ENTRY_EVENTS = {
  screenLoadEventData: (value) => [
    'screen_load',
    'add_funds',
    [...numbered('success'), ...getUnifiedLabel(String(value))],
    'Add funds screen load',
    'Add funds screen loaded successfully',
  ],
  screenLoad: (label) => [
    'screen_load',
    'tr_add_funds_page',
    label ? numbered(label) : [],
    'Add funds page load',
  ],
  openAccountSuccess: () => ['open_account_success', '', []],
  skipTransferClick: () => ['onboarding_clicks', 'skip_transfer_click', [], 'Skip transfer click'],
} satisfies EventTable;
