import { addPackage } from '@/ui/testIds';

export const actMarketingBannerTestIDs = addPackage({ BANNER: 'banner', IMAGE: 'image' });
export const ActMarketingBannerTestID = actMarketingBannerTestIDs.BANNER;

export const orderCardTestIDs = addPackage({ ORDER_TAG: 'order_tag' });
export const orderStatusTestIDs = addPackage({ ORDER_STATUS: 'order_status' });

export const actNavBarTestIDs = addPackage({
  CONTAINER: 'act_nav_bar',
  SEARCH_BAR: 'search_bar',
  NOTIFICATION_ICON: 'notification_icon',
  HAMBURGER_CTA: 'hamburger_cta',
});
export const actHeaderTestIDs = addPackage({ BACK_BUTTON: 'back_button', TITLE: 'title' });

export const cryptoEtfCardTestIDs = addPackage({
  CONTAINER: 'crypto_etf_card_container',
  NEW_TAG: 'crypto_etf_card_new_tag',
  TITLE: 'crypto_etf_card_title',
  CTA: 'crypto_etf_card_cta',
});
