import { addPackage } from '@/ui/testIds';

export const bankListingTestIds = addPackage({
  LINKED_BANK_CARD: 'linked_bank_card',
  LINKED_BANK_TITLE: 'linked_bank_title',
  VERIFIED_ICON: 'verified_icon',
  CHECKBOX: 'checkbox',
  PENDING_BANK_BANNER: 'pending_bank_banner',
  LINKED_BANKS_LIST: 'linked_banks_list',
  VERIFY_BANK_BANNER: 'verify_bank_banner',
  LINK_NEW_ACCOUNT_BUTTON: 'link_new_account_button',
});

export const paymentMethodSelectTestIds = addPackage({
  PAYMENT_METHOD_CARD: 'payment_method_card',
  PAYMENT_METHOD_TITLE: 'payment_method_title',
  PAYMENT_METHOD_CHECKBOX: 'payment_method_checkbox',
});

export const bankRedirectionPopupTestIDs = addPackage({
  CONTAINER: 'bank_redirection_container',
  BANK_ICON: 'bank_icon',
  SETUP_TEXT: 'setup_text',
  DISMISS_BUTTON: 'dismiss_button',
});

export const copyToastTestIDs = addPackage({ COPY_TOAST: 'copy_toast' });
