import { addPackage } from '@/ui/testIds';

export const emptyViewTestIDs = addPackage({
  CONTAINER: 'empty_view_container',
  EMPTY_VIEW_CTA: 'empty_view_cta',
  IMAGE: 'empty_view_image',
  TEXT: 'empty_view_text',
});
