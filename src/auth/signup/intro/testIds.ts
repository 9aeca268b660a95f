import { addPackage } from '@/ui/testIds';

export const localeTestIds = addPackage({
  CONTAINER: 'locale_preferences',
  SELECTOR_CTA: 'locale_selector_cta',
  SELECTOR_CONTAINER: 'locale_selector',
  LANGUAGE_SELECTOR: 'language_selector',
  COUNTRY_SELECTOR: 'country_selector',
  CONFIRM_CTA: 'locale_confirm_cta',
  DISCLAIMER_CTA: 'locale_disclaimer_cta',
  DISCLAIMER_MODAL: 'locale_disclaimer',
});
