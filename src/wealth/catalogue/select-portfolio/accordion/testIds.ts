import { addPackage } from '@/ui/testIds';

/** Both designs of the header have the same. */
export const testIds = addPackage({
  CONTAINER: 'accordionHeaderContainer',
  TITLE: 'accordionTitle',
  CAPTION: 'accordionCaption',
  CAPTION_DESCRIPTION_CONTAINER: 'accordionCaptionAndDescriptionContainer',
  DESCRIPTION: 'accordionDescription',
  META_KEY: 'accordionMetakey',
  META_CONTAINER: 'accordionMetaContainer',
  META_IMAGE: 'accordionMetaImage',
});

/** Of what an open section holds, with and without groups */
export const bodyTestIds = addPackage({ SUB_CONTAINER: 'SUB_CONTAINER', CONTAINER: 'CONTAINER' });
