import { addPackage } from '@/ui/testIds';

export const bankListTestIDs = addPackage({
  EMPTY_VIEW: 'bank_list_empty_view',
  BANK_LIST_CONTAINER: 'bank_list_container',
  BANK_INFO_CARD: 'bank_list_info_card',
  ADD_NEW_BANK: 'add_new_bank',
  BANK_CARD: 'bank_card',
  SRS_BANK_CARD: 'srs_bank_card',
  LINK_ACCOUNT_BANNER: 'link_account_banner',
  ADD_SRS_ACCOUNT_BANNER: 'add_srs_account_banner',
  LEARN_ABOUT_EGIRO_CTA: 'learn_about_egiro_cta',
});

export const bankCardTestIDs = addPackage({
  CONTAINER: 'BANK_CARD_CONTAINER',
  COACHMARK_CONTAINER: 'BANK_CARD_COACHMARK_CONTAINER',
  COACHMARK_CLOSE_BUTTON: 'BANK_CARD_COACHMARK_CLOSE_BUTTON',
  BANK_LOGO: 'BANK_CARD_BANK_LOGO',
  BANK_NAME: 'BANK_CARD_BANK_NAME',
  BANK_ACC_NO_ENDING: 'BANK_ACC_NO_ENDING',
  BANK_ACC_EXPIRY: 'BANK_ACC_EXPIRY',
  BANK_VERIFIED_ICON: 'BANK_CARD_BANK_VERIFIED_ICON',
  ACCOUNT_NUMBER: 'BANK_CARD_ACCOUNT_NUMBER',
  BADGE_CONTAINER: 'BANK_CARD_BADGE_CONTAINER',
  BANK_BADGE: 'BANK_CARD_BADGE',
});
