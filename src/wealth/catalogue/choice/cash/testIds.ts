import { addPackage } from '@/ui/testIds';

export const testIds = addPackage({
  CATEGORY_CONTAINER: 'category_container',
  CATEGORY_HEADING: 'category_heading',
  CATEGORY_DESC: 'category_description',
  TAG_FREE: 'category_tag_free',
  TAG_POPULAR: 'category_tag_popular',
  TAG_ADVANCED: 'category_tag_advanced',
  TAG_NEW: 'category_tag_new',
  TAG_ADJUSTED: 'category_tag_adjusted',
});
