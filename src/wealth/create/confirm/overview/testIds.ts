/*
 * Names the test IDs of the overview's elements and of its page, passed through `addPackage` so
 * that components and tests share one definition.
 */
import { addPackage } from '@/ui/testIds';

export const overviewTestIDs = addPackage({
  PORTFOLIO_ICON: 'portfolio_icon',
  ADD_FUNDS_CTA: 'add_funds_cta',
  ADVISORY_HELP: 'advisory_help',
  PORTFOLIO_NAME_INPUT: 'portfolio_name_input',
  INVESTMENT_AMOUNT_INPUT: 'investment_amount_input',
});

export const portfolioOverviewTestIDs = addPackage({ ONBOARDING_VIEW: 'onboarding_view' });
