import type { Country, Language } from '@/constants/countries';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

/** The screens that the region can be changed on. */
const categories = { INTRO: 'intro_page_clicks', LOGIN: 'login_page_clicks' };
export type LocaleScreen = keyof typeof categories;

export const localeAnalytics = {
  REGION_LANGUAGE_CLICKS: (screen: LocaleScreen): AnalyticsEventTuple => [
    categories[screen],
    'select_region_and_language_click',
    [],
    'Select region and language',
    'Select region and language successfully',
  ],
  REGION_AND_LANGUAGE_CLICKS: (region: Country, language: Language): AnalyticsEventTuple => [
    'region_and_language_selected',
    '',
    [
      { name: 'Label1', desc: 'onboarding' },
      { name: 'Label2', desc: region },
      { name: 'Label3', desc: language },
    ],
    'region and language selected',
    'region and language selected successfully',
  ],
};
