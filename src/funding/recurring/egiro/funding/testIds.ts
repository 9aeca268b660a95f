import { addPackage } from '@/ui/testIds';

export const currencySwitcherTestIds = addPackage({ CONTAINER: 'currency_switcher_container' });

export const egiroAddFundFooterTestIds = addPackage({
  ADD_FUND_FOOTER_CONTAINER: 'add_fund_footer_container',
  ADD_FUND_FOOTER_PRIMARY_BTN: 'add_fund_footer_primary_btn',
  ADD_FUND_FOOTER_SECONDARY_BTN: 'add_fund_footer_secondary_btn',
});
