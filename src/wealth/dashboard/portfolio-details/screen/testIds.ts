import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CONTAINER: 'portfolio_details_container',
  SKELETON: 'portfolio_details_skeleton',
  BACK_CTA: 'portfolio_details_back_cta',
  EDIT_CTA: 'portfolio_details_edit_cta',
  ADD_FUNDS_CTA: 'portfolio_details_add_funds_cta',
  WITHDRAW_CTA: 'portfolio_details_withdraw_cta',
});
