import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  NUDGE_VIEW: 'nudge_view',
  NUDGE_TITLE: 'nudge_title',
  NUDGE_DESCRIPTION: 'nudge_description',
  NUDGE_ACTION_BUTTON: 'nudge_action_button',
  BUYING_POWER: 'buying_power',
  ADD_FUNDS_CTA: 'add_funds_cta',
  PORTFOLIO_DETAILS_MODAL: 'portfolio_details_modal',
  CHEVRON_CTA: 'chevron_cta',
  PORTFOLIO_CURRENCY: 'portfolio_currency',
  CASH_BALANCE_TOOLTIP: 'cash_balance_tooltip',
});
