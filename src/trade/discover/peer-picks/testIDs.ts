/*
 * Lists the test ids of the peer picks screen under short keys and exports what `addPackage` makes
 * of them, not the bare texts.
 */
import { addPackage } from '@/ui/testIds';

export const testIDs = addPackage({
  CONTAINER: 'peer-picks-container',
  BACK_BUTTON: 'peer-picks-back-button',
  HOW_THIS_WORKS_BUTTON: 'peer-picks-how-this-works-button',
  BUBBLE_VIEW: 'peer-picks-bubble-view',
  HOLDINGS_LABEL: 'peer-picks-holdings-label',
  CHECKBOX: 'peer-picks-checkbox',
  CHECKBOX_VISIBILITY: 'peer-picks-checkbox-visibility',
  MODAL: 'peer-picks-modal',
  CATEGORY_BUTTON: 'peer-picks-category-button',
});
