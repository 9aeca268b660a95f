import { type EventTable, numbered } from '@/services/analytics/eventTable';

const CATEGORY = 'recurring_transfer';

export const placeOf = (isFromHome: boolean) => (isFromHome ? 'homepage' : 'portfolio details');

/** Of the recurring transfers on the home and on a portfolio's page. `place` comes from `placeOf`. */
export const RECURRING_TRANSFER_WIDGET_EVENTS = {
  setupNowClick: (place) => [
    CATEGORY,
    'setup_now',
    numbered(place),
    'Recurring transfer promo banner setup now click',
    'Recurring transfer promo banner setup now clicked successfully',
  ],
  editIconClick: (place) => [
    CATEGORY,
    'edit_icon',
    numbered(place),
    'Recurring transfer widget edit icon click',
    'Recurring transfer widget edit icon  clicked successfully',
  ],
  pauseClick: (place, wasPaused) => {
    const label = wasPaused ? 'unpause' : 'pause';
    return [
      CATEGORY,
      label,
      numbered(place),
      `Recurring transfer widget ${label} click`,
      `Recurring transfer widget ${label} clicked successfully`,
    ];
  },
  skipClick: (place) => [
    CATEGORY,
    'skip_next_transfer',
    numbered(place),
    'Recurring transfer widget Skip next transfer click',
    'Recurring transfer widget Skip next transfer clicks successfully',
  ],
  editClick: (place, instructionId) => [
    CATEGORY,
    'edit_instruction',
    numbered(place, String(instructionId)),
    'Recurring transfer widget Edit click',
    'Recurring transfer widget Edit clickd successfully',
  ],
  setupNewClick: (place) => [
    CATEGORY,
    'setup_new_transfer_click',
    numbered(place),
    'Setup new transfer clicks',
    'Setup new transfer clicked successfully',
  ],
} satisfies EventTable<string | boolean>;
