import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CONTAINER: 'collection_container',
  LOADER: 'collection_loader',
  BUNDLE_FOOTER: 'bundle_footer',
  STOCK_CARD: 'stock_card',
});
