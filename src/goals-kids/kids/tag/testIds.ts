export const testIDs = {
  CONTAINER: 'container',
  MODAL: 'modal',
  MORE_DETAILS_CTA: 'more_details_cta',
  SAVE_CTA: 'save_cta',
  REASON_ITEM: 'reason_item',
  UNTAG_CTA: 'untag_cta',
  MODAL_TEXT: 'modal_text',
};
