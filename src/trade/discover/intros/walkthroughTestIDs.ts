import { addPackage } from '@/ui/testIds';

export const walkthroughTestIDs = addPackage({
  CONTAINER: 'smart_basket_container',
  ITEM_CONTAINER: 'smart_basket_item_container',
  GET_STARTED_CTA: 'smart_order_get_started_cta',
  IMAGE: 'smart_basket_image',
  TITLE: 'smart_basket_title',
});
