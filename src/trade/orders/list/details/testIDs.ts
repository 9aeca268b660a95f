import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CANCEL_ORDER_CTA: 'cancel_order_cta',
  UCITS_FAQ_LINK: 'ucits_faq_link',
  BACK_CTA: 'back_cta',
  CONFIRM_CTA: 'confirm_cta',
});
