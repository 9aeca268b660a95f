/*
 * Registers the page's test ids through `addPackage`, so that its components refer to them by key
 * and the strings stand in one place.
 */
import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  SUBMIT_BUTTON: 'confirm_submit_button',
  LUMPSUM_FIELD: 'confirm_lumpsum_field',
  MONTHY_SUM_FIELD: 'confirm_monthly_deposit_field',
  CONTAINER: 'confirm_portfolio_native_container',
  PORTFOLIO_NAME: 'confirm_portfolio_name',
  ADVISORY_CTA: 'confirm_portfolio_native_advisory_cta',
  MIN_INVESTMENT: 'confirm_portfolio_native_min_investment',
  SUBSCRIPTION_DATE: 'confirm_portfolio_native_subscription_date',
});
