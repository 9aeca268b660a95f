/*
 * Holds the test ids of the selected day's figures and of the settlement banner as two groups,
 * each passed through addPackage before components use its entries.
 */
import { addPackage } from '@/ui/testIds';

export const portfolioGraphDynamicPillTestIds = addPackage({
  PILL_CONTAINER: 'pill_container',
  VALUE: 'selected_value',
  CHANGE: 'selected_change',
  RETURN: 'selected_return',
  INVESTED: 'selected_invested',
  RETURN_PERCENTAGE: 'return_percentage',
  LAST_UPDATE_TEXT: 'last_update_text',
});

export const settlementDurationBannerTestIDs = addPackage({
  CONTAINER: 'settlement_banner_container',
  CAPTION_TEXT: 'settlement_banner_caption',
  DESCRIPTION_TEXT: 'settlement_banner_description',
});
