/*
 * Names the parts of the invitation page for tests. There are two sets because both have a
 * `LINK_CONTAINER`: the card's `ref_link_container` wraps the `link_container` of the link's own
 * row.
 */
import { addPackage } from '@/ui/testIds';

export const inviteTestIds = addPackage({
  REF_CONTAINER: 'ref_container',
  DIAMOND_ICON: 'diamond_icon',
  AMOUNT_TEXT: 'ref_amount_text',
  BG_IMAGE: 'backgroung_image',
  EARN_CAPTION: 'earn_caption',
  VIEW_TC_BUTTON: 'view_t&c_button',
  LINK_CONTAINER: 'ref_link_container',
  GUIDE_CONTAINER: 'ref_steps_contaner',
  SHARE_CTA: 'share_link_cta',
});

export const linkTestIds = addPackage({
  LINK_CONTAINER: 'link_container',
  LINK_TEXT: 'link_text',
  LINK_ICON: 'link_icon',
});
