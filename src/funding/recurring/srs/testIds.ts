import { addPackage } from '@/ui/testIds';

/** `OPTION` and `SELECTED_ICON` are followed by the option's portfolio type. */
export const selectFundSourceTestIDs = addPackage({
  CONTAINER: 'container',
  DESCRIPTION: 'description',
  OPTION: 'fund_option',
  OPTION_CAPTION: 'fund_option_caption',
  SELECTED_ICON: 'selected_icon',
  PORTFOLIO_EXISTS_MODAL: 'portfolio_exists_modal',
});

export const srsScreenTestIDs = addPackage({
  DESCRIPTION: 'description_text',
  PORTFOLIO_CARD: 'portfolio_card',
  CALCULATOR: 'srs_calculator',
});

export const srsTagTestIDs = addPackage({ SRS_TAG: 'srs_tag' });
