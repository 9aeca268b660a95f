import { type EventTable, numbered } from '@/services/analytics/eventTable';

export const RECURRING_TRANSFER_FORM_EVENTS = {
  confirmSetupClick: (portfolioName, hasSource) => [
    'recurring_transfer',
    'confirm_setup',
    numbered(`User already has ${portfolioName} portfolio? ${hasSource ? 'Y' : 'N'}`),
    'Setup transfer confirmation clicks',
    'Setup transfer confirmation clicked successfully',
  ],
  deleteClick: [
    'recurring_transfer',
    'delete',
    numbered('success'),
    'Recurring transfer delete click',
    'Recurring transfer delete clicked successfully',
  ],
  createPortfolioClick: [
    'internal_transfer_button_clicks',
    'create_new_portfolio_click',
    numbered('success'),
    'Create new portfolio click',
    'Create new portfolio clicked successfully',
  ],
} satisfies EventTable<string | boolean | undefined>;
