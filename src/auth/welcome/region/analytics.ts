import type { Country, Language } from '@/constants/countries';
import { Routes } from '@/constants/routes';
import type { AnalyticsEventTuple } from '@/services/analytics/logEvent';

const CATEGORY = 'region_and_language_clicks';

const placeOf = (routeName?: string) => ({
  name: 'Label1',
  desc: routeName === Routes.APP_INTRO ? 'onboarding' : 'login',
});

export const COUNTRY_SWITCH_EVENTS = {
  changeRegionClick: (routeName?: string): AnalyticsEventTuple => [
    CATEGORY,
    'change_region_and_language_click',
    [placeOf(routeName)],
    'Region/ language dropdown click',
  ],
  saveRegionClick: (
    routeName: string | undefined,
    country: Country,
    language: Language,
  ): AnalyticsEventTuple => [
    CATEGORY,
    'save_region_and_language_click',
    [placeOf(routeName), { name: 'Label2', desc: country }, { name: 'Label3', desc: language }],
    'Region/ language saved',
  ],
};
